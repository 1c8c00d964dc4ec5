/*
 * Leads the user through the setup in one drawer whose title, picture, body and main button follow
 * a single stage key. The stages table names the body and the key that comes next, so control runs
 * one way: INFO, CARD, BALANCE_THRESHOLD, OPT_IN_TERMS, SUCCESS. The answers are held here; a
 * stage reads them from choice and hands changes back through onChange. They go out together in
 * one request from OPT_IN_TERMS, and the callback sent with it moves the drawer on to SUCCESS.
 */
import { type ComponentType, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction, RenderEvents } from '@/analytics/analyticsEnums';
import { logActionEvent, logEvent } from '@/analytics/analyticsLogging';
import { getPaymentMethods } from '@/features/advances/payments/paymentActions';
import {
  selectActiveSalaryAdvanceCardDetails,
  selectPaymentMethodsLoading,
} from '@/features/advances/payments/paymentsSlice';
import { submitQuickCoverSettings } from '@/features/advances/salaryAdvance/salaryAdvanceActions';
import { selectSalaryAdvanceIsLoading } from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { Snackbars } from '@/notices/Snackbars';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import { BottomDrawer } from '@/ui/drawers/BottomDrawer';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { Bubble } from '@/ui/pictures/Bubble';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { useOnChange, useOnOpen } from '@/utils/hooks';
import { quickCoverCopy } from '../quickCoverCopy';
import { isAcceptable, readThreshold } from '../threshold';
import { useAddAdvanceCard } from '../useAddAdvanceCard';
import {
  QuickCoverSetupCardStage,
  QuickCoverSetupInfoStage,
  QuickCoverSetupSuccessStage,
} from './explanations';
import { QuickCoverSetupBalanceThresholdStage } from './QuickCoverSetupBalanceThresholdStage';
import { QuickCoverSetupOptInTermsStage } from './QuickCoverSetupOptInTermsStage';
import { emptyChoice, QuickCoverSetupDrawerStage, type StageProps } from './stage';

const { INFO, CARD, BALANCE_THRESHOLD, OPT_IN_TERMS, SUCCESS } = QuickCoverSetupDrawerStage;
const route = Routes.QuickCoverSetupDrawer;
/**
 * In milliseconds, counted from the moment the finish callback runs.
 */
const PAUSE_BEFORE_BORROW_TAB = 250;

/**
 * One title and one main button serve the whole flow, so these ids are found at every stage, not
 * at INFO alone.
 */
const testIDs = { QC_INFO_TITLE: 'qc_info_title', QC_INFO_PRIMARY_BUTTON: 'qc_info_primary_button' };

type Stage = {
  ContentComponent: ComponentType<StageProps>;
  headerImage?: ImageName;
  /**
   * Left out for the last stage, which makes next do nothing there.
   */
  nextStageKey?: QuickCoverSetupDrawerStage;
};

/**
 * Keyed by the full set of stages, so a stage added to the type without an entry here fails to
 * compile. The order of the flow lies in nextStageKey, not in the order of the entries.
 */
const stages: Record<QuickCoverSetupDrawerStage, Stage> = {
  [INFO]: {
    ContentComponent: QuickCoverSetupInfoStage,
    headerImage: ImageName.MONEY_BAG_SPEED,
    nextStageKey: CARD,
  },
  [CARD]: { ContentComponent: QuickCoverSetupCardStage, nextStageKey: BALANCE_THRESHOLD },
  [BALANCE_THRESHOLD]: {
    ContentComponent: QuickCoverSetupBalanceThresholdStage,
    nextStageKey: OPT_IN_TERMS,
  },
  [OPT_IN_TERMS]: { ContentComponent: QuickCoverSetupOptInTermsStage, nextStageKey: SUCCESS },
  [SUCCESS]: { ContentComponent: QuickCoverSetupSuccessStage, headerImage: ImageName.THUMBS_UP },
};

/**
 * Explains the advance that comes by itself, and sets it up. The choice is the drawer's own until the backend has
 * accepted it: whoever leaves before is as they were.
 */
export default function QuickCoverSetupDrawer() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const finish = useFinishDrawer();
  const addCard = useAddAdvanceCard();
  const hasCard = Boolean(useAppSelector(selectActiveSalaryAdvanceCardDetails));
  const areMethodsLoading = useAppSelector(selectPaymentMethodsLoading);
  const isSending = useAppSelector(selectSalaryAdvanceIsLoading);
  const [currentStageKey, setCurrentStageKey] = useState<QuickCoverSetupDrawerStage>(INFO);
  // Changes are spread over the latest choice, so a stage sends just what it altered: {
  // balanceThreshold: '50' } leaves optedIn and termsAndConditionsAccepted untouched.
  const [choice, setChoice] = useState(emptyChoice);
  // Read anew from the typed text on each render, so the check and the request use the same
  // number. It is undefined when the text gives no amount.
  const balanceThreshold = readThreshold(choice.balanceThreshold);
  const { ContentComponent, headerImage, nextStageKey } = stages[currentStageKey];
  const copy = quickCoverCopy.SETUP[currentStageKey];

  // Asked for as the drawer opens, a stage ahead of the one that shows the card, so the answer may
  // be there by the time the user reaches it.
  useOnOpen(() => {
    dispatch(getPaymentMethods.request());
  });
  useOnChange(() => {
    logEvent({
      route,
      component: 'drawer',
      renderEvent: RenderEvents.RENDERED,
      extra: { currentStageKey },
    });
  }, [currentStageKey]);

  // Two stages can hold the user back. A threshold read as 9 or 151 disables the button, while 10
  // and 150 pass; the terms stage needs both the switch and the checkbox. INFO, CARD and SUCCESS
  // let the user go on at once.
  const canGoOn =
    (currentStageKey !== BALANCE_THRESHOLD || isAcceptable(balanceThreshold)) &&
    (currentStageKey !== OPT_IN_TERMS || (choice.optedIn && choice.termsAndConditionsAccepted));
  const goOn = () => {
    logActionEvent(AnalyticsEventAction.TAPPED, route)('primary_cta', { currentStageKey });
    // Keeps the nextStageKey of the render in which the button was tapped, so a late call from
    // OPT_IN_TERMS still leads to SUCCESS.
    const next = () => nextStageKey && setCurrentStageKey(nextStageKey);
    if (currentStageKey === OPT_IN_TERMS) {
      const { optedIn, termsAndConditionsAccepted } = choice;
      // The threshold isn't checked again here: BALANCE_THRESHOLD can't be left without an
      // acceptable one, there is no way back to it, and the terms stage changes just the other two
      // fields.
      const settings = { optedIn, balanceThreshold, termsAndConditionsAccepted };
      // Dispatching doesn't change the stage by itself. Calling next here directly would show the
      // success text before the request had an outcome.
      dispatch(submitQuickCoverSettings.request({ ...settings, onSuccessCallback: next }));
    } else if (currentStageKey === SUCCESS) {
      // Navigation is started from the callback given to finish, and then waits for the timer.
      finish(() => setTimeout(() => navigation.navigate(Routes.BorrowScreen), PAUSE_BEFORE_BORROW_TAB));
    } else {
      next();
    }
  };
  const onClose = () => {
    logActionEvent(AnalyticsEventAction.CLOSED, route)('drawer', { currentStageKey });
  };

  return (
    <BottomDrawer
      onClose={onClose}
      header={
        <View style={styles.header}>
          {headerImage && (
            <Bubble size={120} color={rebrandColors.purpleTint2}>
              <Image name={headerImage} width={120} height={120} />
            </Bubble>
          )}
          <Header
            centered
            uppercase
            testID={testIDs.QC_INFO_TITLE}
            weight={HeaderWeight.BOLD}
            size={TextSize.SMALL_TITLE}
          >
            {copy.HEADER}
          </Header>
        </View>
      }
      footer={
        <Snackbars>
          <View style={styles.buttons}>
            <Button
              testID={testIDs.QC_INFO_PRIMARY_BUTTON}
              label={copy.CTA}
              disabled={!canGoOn}
              isLoading={currentStageKey === OPT_IN_TERMS && isSending}
              onPress={goOn}
            />
            {currentStageKey === CARD && !hasCard && !areMethodsLoading && (
              <SecondaryButton label="Add a card" onPress={addCard} />
            )}
          </View>
        </Snackbars>
      }
    >
      <ContentComponent
        choice={choice}
        onChange={changes => setChoice(current => ({ ...current, ...changes }))}
      />
    </BottomDrawer>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: Spacing.S },
  buttons: { gap: Spacing.XS },
});
