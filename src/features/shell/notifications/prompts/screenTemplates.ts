/*
 * Holds the words that prompt pages and their workers share: kinds of buttons, the steps they may
 * trigger, and the events that are logged. The pages describe a button as a CtaItem, and the
 * actions declared here carry it to the sagas, which do the work.
 */
import type { SliceModule } from '@/navigation/feature';
import type { RouteName } from '@/navigation/routes';
import { action } from '@/state/actions';

/**
 * CtaItem keeps its type as a plain string, so a value outside this list can arrive; the worker's
 * switch then does nothing.
 */
export const CtaType = { ACTION: 'action', APP_ROUTE: 'app_route', URL: 'url' } as const;
export const DispatchAction = {
  REQUEST_NOTIFICATION_PERMISSION: 'request_notification_permission',
  CLOSE_MODAL: 'close_modal',
} as const;
/**
 * Derived from the object above, so a new entry there widens the type by itself.
 */
export type DispatchAction = (typeof DispatchAction)[keyof typeof DispatchAction];
export const OnCloseAction = {
  UPDATE_SUBSCRIPTION_STATE: 'update_subscription_state',
  UPDATE_REPAYMENT_STATUS: 'update_repayment_status',
} as const;
export type OnCloseAction = (typeof OnCloseAction)[keyof typeof OnCloseAction];
export const LogScreenTemplateEvent = {
  RENDERED: 'rendered',
  PRIMARY_CTA_TAPPED: 'primary_cta_tapped',
  SECONDARY_CTA_TAPPED: 'secondary_cta_tapped',
  DISMISSED: 'dismissed',
} as const;
export type LogScreenTemplateEvent = (typeof LogScreenTemplateEvent)[keyof typeof LogScreenTemplateEvent];

/** A button that the backend has chosen, and what it does. */
export type CtaItem = {
  /**
   * Decides which other fields are read: 'app_route' uses appRoute and routeParams, 'action' uses
   * the action list, and 'url' uses url, title and onClose.
   */
  type: string;
  text: string;
  appRoute?: RouteName | null;
  routeParams?: object | null;
  action?: DispatchAction[] | null;
  url?: string | null;
  title?: string | null;
  /** What may have changed on the page. */
  onClose?: OnCloseAction | null;
  backgroundColor?: string | null;
  fontColor?: string | null;
  borderColor?: string | null;
};

declare module '@/state/rootState' {
  interface RootState {
    screenTemplates: object;
  }
}

/**
 * The id becomes part of the address to which the event is posted.
 */
export const logScreenTemplateEvent = action<{ id: string | number; event: LogScreenTemplateEvent }>()(
  'LOG_SCREEN_TEMPLATE_EVENT',
);
export const handleScreenTemplateCTA = action<CtaItem | undefined>()('HANDLE_SCREEN_TEMPLATE_CTA');
export const handleScreenTemplateWebViewClose = action<OnCloseAction | undefined>()(
  'HANDLE_SCREEN_TEMPLATE_WEB_VIEW_CLOSE',
);
export const handleScreenTemplateActionButton = action<DispatchAction>()(
  'HANDLE_SCREEN_TEMPLATE_ACTION_BUTTON',
);

/** Keeps nothing: a prompt lives with its screen. */
export const screenTemplatesSlice = {
  reducer: (state: object = {}) => state,
  initialState: {},
} satisfies SliceModule<object>;
