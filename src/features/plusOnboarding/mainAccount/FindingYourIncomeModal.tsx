/*
 * Shows a dialog while the user's income is being looked for and offers two ways on: to wait,
 * which just closes it, or to go on to the eligibility check at once. The second way hands the
 * closing over to identify and shows its progress on the button. Whether the dialog is open is the
 * parent's to keep, through isVisible and onClose.
 */
import { Modal } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { plusScreensCopy } from '@/features/subscription/copy/plusScreensCopy';
import { useAppDispatch } from '@/state/hooks';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { noteEntryPoint } from '../eligibilityCheck';
import { IncomeCard } from '../IncomeCard';
import { useIdentifyMainAccount } from './useIdentifyMainAccount';

const copy = plusScreensCopy.FindingYourIncomeModal;
const logTapped = logActionEvent(AnalyticsEventAction.TAPPED);
const picture = { name: ImageName.COIN_RIGHT_TILT, width: 120, height: 140 };

type Props = { isVisible: boolean; onClose: () => void };

/** A bank is still being read: whoever waits may be lent more. */
export function FindingYourIncomeModal({ isVisible, onClose }: Props) {
  const dispatch = useAppDispatch();
  const { identify, isIdentifying } = useIdentifyMainAccount();
  const wait = () => {
    logTapped('FindingYourIncomeModal_Ill_wait');
    onClose();
  };
  // The entry point is noted before identify starts, so it is already in place for whatever
  // follows. onClose is passed on and not called here, which keeps the dialog and its spinner up
  // in the meantime.
  const goOn = () => {
    dispatch(noteEntryPoint());
    logTapped('FindingYourIncomeModal_button_continue_anyways');
    identify(onClose);
  };
  // onRequestClose does nothing, so the Android back button can't dismiss the dialog; one of the
  // two buttons has to be chosen.
  return (
    <Modal
      transparent
      statusBarTranslucent
      visible={isVisible}
      animationType="fade"
      onRequestClose={() => {}}
    >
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
    </Modal>
  );
}
