/*
 * Covers the page with a choice while a bank is still connecting. Waiting only closes it, whereas
 * going on starts the same search as the automatic button and closes it when the account has been
 * found. The parent owns the visibility, and nothing is drawn while it is false.
 */
import { StyleSheet } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { useBlockedBack } from '@/navigation/navigationHooks';
import { useAppDispatch } from '@/state/hooks';
import { Moving } from '@/ui/animation/Moving';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { AnimationDurations } from '@/ui/tokens/durations';
import { noteEntryPoint } from '../eligibilityCheck';
import { IncomeCard } from '../IncomeCard';
import { plusOnboardingCopy } from '../plusOnboardingCopy';
import { useIdentifyMainAccount } from './useIdentifyMainAccount';

const copy = plusOnboardingCopy.FindingYourIncomeModal;
const logTapped = logActionEvent(AnalyticsEventAction.TAPPED);
const picture = { name: ImageName.COIN_RIGHT_TILT, width: 120, height: 140 };

type Props = { isVisible: boolean; onClose: () => void };

/** A bank is still being read: whoever waits may be lent more. */
export function FindingYourIncomeModal({ isVisible, onClose }: Props) {
  const dispatch = useAppDispatch();
  const { identify, isIdentifying } = useIdentifyMainAccount();
  // Stands above the early return because hooks must run in the same order on every render. The
  // flag ties the block to the time the card is visible.
  useBlockedBack(isVisible);
  if (!isVisible) return null;

  const wait = () => {
    logTapped('FindingYourIncomeModal_Ill_wait');
    onClose();
  };
  const goOn = () => {
    dispatch(noteEntryPoint());
    logTapped('FindingYourIncomeModal_button_continue_anyways');
    // Closing is handed on as the callback and runs just before the navigation, so the card stays
    // up with its button loading during the search.
    identify(onClose);
  };
  return (
    // Part of the page, and no window of its own: a message about what went wrong shows over it.
    <Moving motion="fadeIn" duration={AnimationDurations.short} style={StyleSheet.absoluteFill}>
      <IncomeCard
        picture={picture}
        header={copy.HEADER}
        text={copy.TEXT}
        buttons={
          <>
            <Button trackEvent label={copy.BUTTON_WAIT} onPress={wait} />
            <SecondaryButton
              trackEvent
              label={copy.BUTTON_CHECK_ELIGIBILITY}
              isLoading={isIdentifying}
              onPress={goOn}
            />
          </>
        }
      />
    </Moving>
  );
}
