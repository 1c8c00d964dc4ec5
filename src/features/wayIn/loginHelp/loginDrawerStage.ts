import { createContext, useContext } from 'react';

/** In the order in which they slide in. */
export const LoginDrawerStage = {
  IS_THIS_YOU: 'is_this_you',
  CS_INFO: 'cs_info',
  TROUBLESHOOTING_TIPS: 'troubleshooting_tips',
} as const;
export type LoginDrawerStage = (typeof LoginDrawerStage)[keyof typeof LoginDrawerStage];

type LoginDrawerActions = {
  /** Does something, and takes the drawer away. */
  finish: (action?: () => void) => void;
  goToStage: (stageKey: LoginDrawerStage) => void;
};

export const LoginDrawerContext = createContext<LoginDrawerActions>({
  finish: () => {},
  goToStage: () => {},
});

export const useLoginDrawerActions = () => useContext(LoginDrawerContext);
