import { buildConfig } from '@/config/buildConfig';
import { sessionRecorder } from '@/platform/sessionRecorder';
import { quietly } from '@/utils/quietly';

export const SessionRecordingEventName = {
  INSIGHT_TILE_PRESSED: 'insight_tile_pressed',
  ROUNDUP_TILE_PRESSED: 'roundup_tile_pressed',
  STANDARD_BUTTON_PRESS: 'standard_button_press',
  ELIGIBILITY_FAILURE_SCREEN_BUTTON_PRESS: 'eligibility_failure_screen_button_press',
  SA_PAYOUT_TYPE_SELECTION: 'sa_payout_type_selection',
  SA_REPAYMENT_DATE_SELECTION: 'sa_repayment_date_selection',
  PLUS_ONBOARDING_CHECKLIST_ITEM_PRESS: 'plus_onboarding_checklist_item_press',
} as const;
export type SessionRecordingEventName =
  (typeof SessionRecordingEventName)[keyof typeof SessionRecordingEventName];

const isRecording = () => buildConfig.SMART_LOOK_KEY !== 'false';

/** Marks a moment in the recording of this session. */
export const addMetadata = (eventName: SessionRecordingEventName, props?: Record<string, unknown>) => {
  if (isRecording()) quietly(() => sessionRecorder.trackEvent(eventName, props));
};

const findLink = async (ask: () => Promise<string>) => {
  if (!isRecording()) return '';
  try {
    return await ask();
  } catch {
    return '';
  }
};

/** Where staff can watch this session. The empty text when it is not recorded. */
export const getSessionUrl = (option?: unknown) =>
  findLink(() => sessionRecorder.dashboardSessionUrl(option));

/** Where staff can watch all sessions of this visitor. */
export const getVisitorUrl = () => findLink(() => sessionRecorder.dashboardVisitorUrl());
