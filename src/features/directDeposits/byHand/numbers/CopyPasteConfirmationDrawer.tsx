/*
 * Asks the user to confirm that the numbers were shared and then requests the completion of the
 * set-up by copy and paste. The drawer keeps no state of its own: the status of the completion
 * request in the store makes the main button busy, disables the way back and brings up the message
 * on failure. Confirming just dispatches, and the drawer doesn't navigate by itself afterwards.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { RequestState } from '@/config/enumerations';
import { directDepositScreensCopy } from '@/features/directDeposits/state/directDepositScreensCopy';
import { selectCompleteDirectDepositRequestStatus } from '@/features/directDeposits/state/directDepositSelectors';
import { completeDirectDepositsSetup } from '@/features/directDeposits/state/directDepositsActions';
import { DirectDepositCompletionMethod } from '@/features/directDeposits/state/directDepositsEnums';
import { Routes } from '@/navigation/routes';
import { Snackbars } from '@/notices/Snackbars';
import { useSnackbarsOfPage } from '@/notices/useSnackbarsOfPage';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button, PrimaryInvertedButton } from '@/ui/buttons/Button';
import { BottomDrawer } from '@/ui/drawers/BottomDrawer';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { TextSize } from '@/ui/text/Text';
import { colorRoles, rebrandColors } from '@/ui/tokens/colors';
import { hexToRgba } from '@/ui/tokens/colorUtils';
import { scaleSmallDevice } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { useFailureSnackbar } from '../useFailureSnackbar';

const route = Routes.DirectDepositCopyPasteManualFallbackConfirmationDrawer;
const copy = directDepositScreensCopy[route];
/**
 * Tied to this drawer's route, so that its taps are told apart from those of the screen beneath,
 * which logs a `confirm_btn` as well.
 */
const logTap = logActionEvent(AnalyticsEventAction.TAPPED, route);

/** On narrow phones the heading needs the room. */
const SHRINK = scaleSmallDevice(0.7, 1);

/** Does the employer have the numbers? Then the set-up is complete. */
export default function CopyPasteConfirmationDrawer() {
  const dispatch = useAppDispatch();
  const leave = useFinishDrawer();
  // This status lies in the store and is the same one that the form screen reads, so it isn't tied
  // to a press in this drawer.
  const state = useAppSelector(selectCompleteDirectDepositRequestStatus);
  const isCompleting = state === RequestState.PROCESSING;
  useSnackbarsOfPage();
  // The fixed id marks the message as the drawer's own, apart from the request error of the form
  // screen.
  useFailureSnackbar(state === RequestState.FAILURE, {
    id: 'direct-deposit-copy-paste-manual-fallback-drawer-error',
    text: copy.ERROR_MESSAGE,
  });

  // Logs the tap before dispatching, so the tap is recorded whatever becomes of the request. The
  // completion method is what sets this way apart from a mailed form.
  const complete = () => {
    logTap('confirm_btn');
    dispatch(completeDirectDepositsSetup.request(DirectDepositCompletionMethod.MANUAL_COPY_PASTE));
  };
  // The picture measures 150 by 140, or 105 by 98 where `SHRINK` is 0.7. Going back is disabled
  // during the request, so the user can't leave by that button while the outcome is open.
  return (
    <BottomDrawer
      enableHandle={false}
      backgroundStyle={styles.ground}
      topFloatingIllustration={
        <Snackbars>
          <View style={styles.picture}>
            <Image name={ImageName.THUMBS_UP} width={150 * SHRINK} height={140 * SHRINK} />
          </View>
        </Snackbars>
      }
      header={
        <Header
          uppercase
          size={TextSize.MEDIUM_TITLE}
          weight={HeaderWeight.BOLD}
          color={colorRoles.content.inversePrimary}
        >
          {copy.HEADER}
        </Header>
      }
      footer={
        <View style={styles.buttons}>
          <PrimaryInvertedButton label={copy.PRIMARY_CTA} isLoading={isCompleting} onPress={complete} />
          <Button
            label={copy.SECONDARY_CTA}
            disabled={isCompleting}
            onPress={() => leave(() => logTap('go_back_btn'))}
            style={styles.translucent}
          />
        </View>
      }
    />
  );
}

/**
 * The negative margins pull the picture over the drawer's top edge and the heading up towards it.
 * On small devices the bottom margin is -10 and the heading stays below the picture; elsewhere -60
 * lets the two stand side by side.
 */
const styles = StyleSheet.create({
  ground: { backgroundColor: colorRoles.background.accent },
  // It stands on the drawer's edge: beside the heading, or above it where that takes the whole width.
  picture: {
    alignItems: 'flex-end',
    marginTop: scaleSmallDevice(-88, -70),
    marginBottom: scaleSmallDevice(-10, -60),
    paddingRight: Spacing.S,
  },
  buttons: { gap: Spacing.XS },
  translucent: { backgroundColor: hexToRgba(rebrandColors.white, 0.2) },
});
