/*
 * Hosts the stages of login help in one drawer and switches between them without leaving the
 * route. The route's parameter picks the first stage; after that the current key lives in state,
 * and stages change it through the context. Each change is logged and sets the drawer's height to
 * that of the new stage.
 */
import { useMemo, useState } from 'react';
import { RenderEvents } from '@/analytics/analyticsEnums';
import { logEvent } from '@/analytics/analyticsLogging';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { DrawerWrapper } from '@/ui/drawers/DrawerWrapper';
import { StageSwitcher } from '@/ui/drawers/StageSwitcher';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { useOnChange } from '@/utils/hooks';
import { GetHelp } from './GetHelp';
import { IsThisYou } from './IsThisYou';
import { LoginDrawerContext, LoginDrawerStage } from './loginDrawerStage';
import { TroubleshootingTips } from './TroubleshootingTips';

/**
 * Adds this drawer's parameters to the shared route types, which is what types route.params below.
 */
declare module '@/navigation/routes' {
  interface RouteParams {
    LoginDrawer: { stageKey?: LoginDrawerStage };
  }
}

const { IS_THIS_YOU, CS_INFO, TROUBLESHOOTING_TIPS } = LoginDrawerStage;

/**
 * The position matters: stageOf falls back on the third entry, so a reordering would change the
 * fallback.
 */
const stages = [
  { stageKey: IS_THIS_YOU, Component: IsThisYou, height: 405, canBeClosed: true },
  { stageKey: CS_INFO, Component: GetHelp, height: 345, canBeClosed: false },
  { stageKey: TROUBLESHOOTING_TIPS, Component: TroubleshootingTips, height: 565, canBeClosed: true },
];
/**
 * Merely the height at the start. A stage may go below it, as CS_INFO does with 345.
 */
const MIN_DRAWER_HEIGHT = 400;

/**
 * An unknown key yields the troubleshooting stage, so callers need no check for undefined.
 */
const stageOf = (key: LoginDrawerStage) => stages.find(({ stageKey }) => stageKey === key) ?? stages[2]!;

function useLoginDrawer(stageKey: LoginDrawerStage) {
  const [currentStageKey, setCurrentStageKey] = useState(stageKey);
  const [drawerHeight, setDrawerHeight] = useState(MIN_DRAWER_HEIGHT);
  return { currentStageKey, setCurrentStageKey, drawerHeight, setDrawerHeight };
}

/** Helps somebody in who can't get in by the e-mailed link. */
export default function LoginDrawer({ route }: ScreenProps<'LoginDrawer'>) {
  // The key is looked up and read back, so that an unknown one from the route never gets into the
  // state.
  const { currentStageKey, setCurrentStageKey, drawerHeight, setDrawerHeight } = useLoginDrawer(
    stageOf(route.params?.stageKey ?? TROUBLESHOOTING_TIPS).stageKey,
  );
  const { height, canBeClosed } = stageOf(currentStageKey);
  const finish = useFinishDrawer();
  // Memoised so that a new drawer height alone does not hand the context's readers a new object.
  const actions = useMemo(() => ({ finish, goToStage: setCurrentStageKey }), [finish, setCurrentStageKey]);

  useOnChange(() => {
    logEvent({
      component: 'LoginDrawer',
      renderEvent: RenderEvents.RENDERED,
      extra: { currentStageKey },
    });
    setDrawerHeight(height);
  }, [currentStageKey]);

  // The handle is disabled on the stage that can't be closed. Calling finish without arguments
  // keeps whatever onClose passes from being taken for an action.
  return (
    <DrawerWrapper maxHeight={drawerHeight} onClose={() => finish()} disableHandle={!canBeClosed}>
      <LoginDrawerContext value={actions}>
        <StageSwitcher stages={stages} activeStageKey={currentStageKey} />
      </LoginDrawerContext>
    </DrawerWrapper>
  );
}
