/*
 * Takes one announced payment through its payout. Opening the page asks for the list, the latest
 * payment goes onto the card, and dropping or tapping that sends getPaidEarly. From then on the
 * request's status in the store decides what is seen: a locked card with a spinner, an error with
 * the card still there, or the success card with confetti. Leaving clears a finished request, so
 * that the next visit begins anew, but lets a running one go on.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logEvent } from '@/analytics/analyticsLogging';
import { RequestState } from '@/config/enumerations';
import { directDepositScreensCopy } from '@/features/directDeposits/state/directDepositScreensCopy';
import {
  selectCanUseDirectDepositsFeature,
  selectDirectDepositsAdvanceablePaymentsRequestStatus,
  selectGetPaidEarlyRequestStatus,
  selectLatestAdvanceablePayment,
} from '@/features/directDeposits/state/directDepositSelectors';
import { getAdvanceablePayments, getPaidEarly } from '@/features/directDeposits/state/directDepositsActions';
import { selectUserChosenName } from '@/features/profile/user/userSlice';
import { type ScreenProps, useOnLeave } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { Snackbars } from '@/notices/Snackbars';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { setShouldFireConfetti } from '@/state/shared/actions';
import { selectIsPaying } from '@/state/shared/selectors';
import { SVGName } from '@/ui/icons/SVGName';
import { ErrorBlock } from '@/ui/notices/ErrorBlock';
import { SnackBar } from '@/ui/notices/SnackBar';
import { LoadingSpinner } from '@/ui/spinners/LoadingSpinner';
import { NAV_BAR_HEIGHT } from '@/ui/templates/measures';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { rebrandColors } from '@/ui/tokens/colors';
import { SafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';
import { heightOf } from '@/utils/heightOf';
import { useOnOpen } from '@/utils/hooks';
import { trimmedCentsToDollarsString } from '@/utils/money';
import { CollectionHand } from './CollectionHand';
import { EarlyPayHeading } from './EarlyPayHeading';
import { GetPaidEarlyDragAndDrop } from './GetPaidEarlyDragAndDrop';
import { SuccessCard } from './SuccessCard';

const route = Routes.DirectDepositGetPaidEarlyScreen;
/**
 * Looked up by the route's own name, so the copy has to keep a key that matches it.
 */
const copy = directDepositScreensCopy[route];
const { PROCESSING, SUCCESSFUL, FAILURE } = RequestState;
const logTap = (component: string, extra?: Record<string, unknown>) =>
  logEvent({ route, component, action: AnalyticsEventAction.TAPPED, extra });

/** Pay before payday, for whoever drops it into the hand. */
export default function GetPaidEarlyScreen({ navigation }: ScreenProps) {
  const dispatch = useAppDispatch();
  const { height } = useWindowDimensions();
  const name = useAppSelector(selectUserChosenName);
  const canUse = useAppSelector(selectCanUseDirectDepositsFeature);
  const latest = useAppSelector(selectLatestAdvanceablePayment);
  const status = useAppSelector(selectGetPaidEarlyRequestStatus);
  const listStatus = useAppSelector(selectDirectDepositsAdvanceablePaymentsRequestStatus);
  const isLeft = useAppSelector(state => selectIsPaying(state, 'earlyPayout'));
  // Either source is enough to lock the card: the request's own status, or the shared paying state
  // for 'earlyPayout', which also counts for someone who comes back to the page.
  const isPaying = status === PROCESSING || isLeft;
  const hasSucceeded = status === SUCCESSFUL;

  // The list moves on as soon as it has been paid out.
  const [dropped, setDropped] = useState(latest);
  // While paying and after success the remembered payment is shown. If $123.45 was dropped and the
  // list then brings $999, the page still congratulates on $123.45.
  const payment = isPaying || hasSucceeded ? dropped : latest;
  const value = payment?.topUpAmountCents ?? 0;
  // Waits for a list that has arrived, so that loading or a failure isn't taken for an empty one.
  const isNothingOnItsWay = !payment && canUse && listStatus === SUCCESSFUL;
  // Undefined while the list is loading or has failed, which leaves the heading without a text.
  const task = payment ? copy.SUBHEADER : isNothingOnItsWay ? copy.NOTHING : undefined;
  // Zero, null and undefined all hide the deduction notice; 2550 shows it as $25.50. After success
  // it is no longer needed.
  const repaid = hasSucceeded ? 0 : payment?.loanRepaymentAmountCents;

  // What stands at the bottom leaves the box and the hand in sight.
  const [footerHeight, setFooterHeight] = useState(0);

  useOnOpen(() => {
    dispatch(getAdvanceablePayments.request());
  });
  // Sends false as well as true, so the confetti flag follows the status back while the page is
  // mounted.
  useEffect(() => {
    dispatch(setShouldFireConfetti(hasSucceeded));
  }, [hasSucceeded, dispatch]);
  // After a success the list is fetched again, because the paid one is out of date; otherwise a
  // fetch that is still running is dropped. Cancelling getPaidEarly clears an old success or
  // failure, which would otherwise greet the next visit.
  useOnLeave(() => {
    dispatch(hasSucceeded ? getAdvanceablePayments.request() : getAdvanceablePayments.cancel());
    // What is under way goes on, and can't be sent once more.
    if (status !== PROCESSING) dispatch(getPaidEarly.cancel());
  });

  const drop = () => {
    logTap('draggable_btn');
    // Has to be remembered here: once the status turns to PROCESSING, payment is read from dropped
    // and no longer from latest.
    setDropped(latest);
    // The request names the payment by its externalId, not by its id.
    dispatch(getPaidEarly.request(latest?.externalId ?? ''));
  };
  // Both ways out, the close button and the success card, end at the same screen and differ only
  // in what is logged.
  const leave = (component: string, extra?: Record<string, unknown>) => {
    logTap(component, extra);
    navigation.navigate(Routes.SpendScreen);
  };

  // The drag and drop stays mounted through paying and failure, so the card keeps its place in the
  // box. Otherwise one flexible space pushes the hand to the bottom, and a second one below it
  // centres the hand when nothing is on its way. The footer's margin is added only once the footer
  // has a height, so an empty one takes no room.
  return (
    <ScreenTemplate
      templateType={TemplateTypes.FULLSCREEN}
      hasCloseButton
      onClose={() => leave('close_btn', { getPaidEarlyStatus: status })}
      closeButtonSvgStyle={{ backgroundColor: rebrandColors.white }}
      style={styles.page}
      FixedFooter={
        <Snackbars>
          <View onLayout={heightOf(setFooterHeight)}>
            {(status === FAILURE || listStatus === FAILURE || !canUse) && (
              <ErrorBlock hideRightChevron msg={copy.ERROR} style={styles.error} />
            )}
            {Boolean(repaid) && (
              <SnackBar
                testId="deduction-snackbar"
                icon={SVGName.BANG_ICON}
                message={copy.PAYMENT_DEDUCTION(trimmedCentsToDollarsString(repaid!))}
                style={styles.deduction}
              />
            )}
          </View>
        </Snackbars>
      }
    >
      <SafeArea
        edges={['top']}
        style={[styles.content, { marginBottom: footerHeight && footerHeight + Spacing.M }]}
      >
        <EarlyPayHeading hasSucceeded={hasSucceeded} name={name} text={hasSucceeded ? undefined : task} />
        {payment && !hasSucceeded ? (
          <GetPaidEarlyDragAndDrop value={value} isLocked={isPaying} onReleaseInDropZone={drop} />
        ) : (
          <>
            {hasSucceeded && <SuccessCard value={value} onPress={() => leave('success_card')} />}
            <View style={styles.room} />
            <CollectionHand showDollars={hasSucceeded} />
            {isNothingOnItsWay && !hasSucceeded && <View style={styles.room} />}
          </>
        )}
      </SafeArea>
      {(isPaying || listStatus === PROCESSING) && !hasSucceeded && (
        <View style={[styles.spinner, { bottom: height / 2 }]}>
          <LoadingSpinner isAlternate style={styles.wheel} />
        </View>
      )}
    </ScreenTemplate>
  );
}

/**
 * The spinner lies over the page, and without pointerEvents 'none' its full-width strip would
 * catch touches meant for what is below.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: rebrandColors.softCream, overflow: 'hidden' },
  content: { flex: 1, marginTop: NAV_BAR_HEIGHT },
  room: { flex: 1 },
  spinner: { position: 'absolute', left: 0, right: 0, alignItems: 'center', pointerEvents: 'none' },
  wheel: { width: 54, height: 54 },
  error: { marginBottom: 14 },
  deduction: { opacity: 0.8 },
});
