import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { addMetadata, SessionRecordingEventName } from '@/analytics/sessionRecording';
import { EligibilityFailureScreenButtonType } from '@/features/advances/salaryAdvance/salaryAdvanceEnums';
import { useStackNavigation } from '@/navigation/navigationHooks';
import type { ImageName } from '@/ui/pictures/generated/pictureTable';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { useOnOpen } from '@/utils/hooks';
import type { FailureCopy } from '../eligibilityCopy';
import { ErrorScreenTemplate, errorScreenStyles } from './ErrorScreenTemplate';

const { PRIMARY, SECONDARY, CLOSE } = EligibilityFailureScreenButtonType;

type Press = {
  /** Whose name the logs know, or what logs the press. */
  event: string | (() => void);
  /** Closes the page where it is left out. It may have the page closed later, as if by its cross. */
  act?: (close: () => void) => void;
};

type Props = {
  /** By which the logs know the page. */
  name: string;
  /** Stands between the page's name and the button's in the recordings. */
  separator?: string;
  copy: FailureCopy;
  imageName: ImageName;
  testId?: string;
  /** What the logs are told with every press. */
  details: Record<string, unknown>;
  /** What they are told as it opens. None, where it tells nothing. */
  shown?: { event?: string; extra?: object } | null;
  primary: Press;
  secondary?: Press;
  close?: Press;
  buttonComponents?: ComponentType[];
  /** The second button stands alone, below `buttonComponents`. */
  isSecondaryOnly?: boolean;
};

/** One reason why there is no advance, with its way on. Each press is recorded, logged and then done. */
export function FailureScreen({
  name,
  separator = '_',
  copy,
  imageName,
  testId,
  details,
  shown = {},
  primary,
  secondary,
  close = { event: AnalyticEvents.ERROR_SCREEN_CLOSE_X_PRESS },
  buttonComponents,
  isSecondaryOnly,
}: Props) {
  const navigation = useStackNavigation();
  useOnOpen(() => {
    if (!shown) return;
    logEventDeprecated(shown.event ?? AnalyticEvents.ERROR_SCREEN_VARIANT_LOAD, {
      variant: name,
      ...shown.extra,
    });
  });

  const pressing =
    (
      type: EligibilityFailureScreenButtonType,
      { event, act = () => navigation.pop() }: Press,
    ): (() => void) =>
    () => {
      addMetadata(SessionRecordingEventName.ELIGIBILITY_FAILURE_SCREEN_BUTTON_PRESS, {
        component: `${name}${separator}${type}`,
      });
      if (typeof event === 'string') logEventDeprecated(event, details);
      else event();
      act(pressing(CLOSE, close));
    };
  const looks = isSecondaryOnly
    ? [{ style: styles.afterComponents, textStyle: styles.afterComponentsText }]
    : [
        { style: errorScreenStyles.primaryButton, textStyle: errorScreenStyles.primaryButtonText },
        { style: errorScreenStyles.secondaryButton, textStyle: errorScreenStyles.secondaryButtonText },
      ];
  const buttons = [
    ...(isSecondaryOnly ? [] : [{ label: copy.PRIMARY_BUTTON, onPress: pressing(PRIMARY, primary) }]),
    ...(secondary ? [{ label: copy.SECONDARY_BUTTON, onPress: pressing(SECONDARY, secondary) }] : []),
  ];
  return (
    <ErrorScreenTemplate
      testId={testId}
      imageName={imageName}
      headingLines={copy.HEADING}
      chatFlow={copy.MESSAGES}
      onClosePress={pressing(CLOSE, close)}
      buttons={buttons.map((button, index) => ({ ...button, ...looks[index] }))}
      buttonComponents={buttonComponents}
    />
  );
}

const styles = StyleSheet.create({
  afterComponents: { marginTop: Spacing.XXS, backgroundColor: rebrandColors.white },
  afterComponentsText: { color: rebrandColors.blue },
});
