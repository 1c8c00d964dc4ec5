/*
 * Builds the page on which quick cover is switched on or off, its threshold changed and its card
 * linked. The page, ThresholdCard and CardSection pass each other no props: each reads what it
 * needs from the store. Opening the page requests the payment methods; the switch goes through
 * useQuickCoverSwitch, while a new threshold or another card is left to drawers reached by
 * navigation. Two loading flags are kept apart: the salary advance one puts a spinner in place of
 * the threshold, the payment methods one in place of the card.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { useLogRendered } from '@/analytics/useLogRendered';
import { getPaymentMethods } from '@/features/advances/payments/paymentActions';
import { CardLinkingIntent, CardLinkPurpose } from '@/features/advances/payments/paymentEnums';
import {
  selectActiveSalaryAdvanceCardDetails,
  selectPaymentMethodsLoading,
} from '@/features/advances/payments/paymentsSlice';
import { Question } from '@/features/advances/salaryAdvance/Question';
import { QuickCoverInvalidReasons } from '@/features/advances/salaryAdvance/salaryAdvanceEnums';
import {
  selectQuickCoverInactiveReason,
  selectQuickCoverSettings,
  selectSalaryAdvanceIsLoading,
} from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { selectUserCurrencySymbol } from '@/features/profile/user/userSlice';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { externalURL } from '@/notices/externalLinks';
import { Snackbars } from '@/notices/Snackbars';
import { openWebviewURL } from '@/notices/webview';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { Touchable } from '@/ui/buttons/Touchable';
import { InfoCard } from '@/ui/cards/InfoCard';
import { Toggler } from '@/ui/choices/Toggler';
import { LineIcon, LineIconMargin } from '@/ui/icons/LineIcon';
import { LineIconName } from '@/ui/icons/LineIconName';
import { LoadingSpinner } from '@/ui/spinners/LoadingSpinner';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colorRoles, rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { useOnOpen } from '@/utils/hooks';
import { AdvanceCard } from './AdvanceCard';
import { getQuickCoverInactiveHintString, quickCoverCopy } from './quickCoverCopy';
import { useAddAdvanceCard } from './useAddAdvanceCard';
import { useQuickCoverSwitch } from './useQuickCoverSwitch';

const route = Routes.ManageQuickCoverScreen;
/**
 * The route name is also the key of this page's texts, so the copy table must keep its entry under
 * the same route constant.
 */
const copy = quickCoverCopy[route];
/**
 * Action and route are bound once here; callers add the name of the component and, where useful,
 * extra data.
 */
const logTapped = logActionEvent(AnalyticsEventAction.TAPPED, route);

/** The advance that comes by itself: whether it does, from which balance on, and to which card. */
export default function ManageQuickCoverScreen() {
  const dispatch = useAppDispatch();
  const settings = useAppSelector(selectQuickCoverSettings);
  const quickCoverInactiveReason = useAppSelector(selectQuickCoverInactiveReason);
  const activeSalaryAdvanceCard = useAppSelector(selectActiveSalaryAdvanceCardDetails);
  const isLoading = useAppSelector(selectSalaryAdvanceIsLoading);
  // The switch shows this isOn, while the threshold card further down depends on optedIn in the
  // settings.
  const { isOn, toggle } = useQuickCoverSwitch();
  useLogRendered({
    component: route,
    extra: { settings, quickCoverInactiveReason, activeSalaryAdvanceCard },
  });
  // CardSection shows the active advance card from the store, so the methods are requested on
  // opening, and its spinner stands in while they load.
  useOnOpen(() => {
    dispatch(getPaymentMethods.request());
  });

  // The notice is left out both without a reason and for OPTED_OUT, so a user who has switched the
  // cover off is not told that it is paused. Any other reason gets a sentence, since the hint
  // function has a default. Below the switch, loading wins over the threshold card, which
  // otherwise needs optedIn to be true; absent settings therefore show nothing there. The
  // snackbars stand outside the template and lie over the bottom of the page, so they take no room
  // in its layout.
  return (
    <View style={styles.page}>
      <ScreenTemplate hasBackButton contentContainerStyle={styles.content}>
        <View style={styles.heading}>
          <Header centered weight={HeaderWeight.BLACK} size={TextSize.LARGE_TITLE}>
            {copy.TITLE}
          </Header>
          <Text centered color={colorRoles.content.tertiary}>
            {copy.SUBTITLE}
          </Text>
        </View>
        {quickCoverInactiveReason && quickCoverInactiveReason !== QuickCoverInvalidReasons.OPTED_OUT && (
          <InfoCard
            Icon={<LineIcon name={LineIconName.EXCLAMATION_MARK} margin={LineIconMargin.NONE} />}
            backgroundColor={rebrandColors.purpleTint2}
          >
            <Text size={TextSize.FOOTNOTE} lineHeight={18}>
              {getQuickCoverInactiveHintString(quickCoverInactiveReason)}
            </Text>
          </InfoCard>
        )}
        <View style={styles.group}>
          <Toggler
            label={copy.OPT_IN.HEADING}
            subtitle={copy.OPT_IN.SUBHEADING}
            value={isOn}
            disabled={isLoading}
            onValueChange={() => {
              // The value handed over by the toggler is not used. Logging negates isOn because it
              // runs before the toggle: with the switch on, optedIn is logged as false.
              logTapped('quick_cover_toggle_switch', { optedIn: !isOn });
              toggle();
            }}
          />
          <Text size={TextSize.FOOTNOTE} lineHeight={18} color={colorRoles.content.tertiary}>
            {copy.OPT_IN.DISCLAIMER}
            <Text
              accessibilityRole="link"
              size={TextSize.FOOTNOTE}
              color={rebrandColors.blue}
              onPress={() => dispatch(openWebviewURL({ url: externalURL.ADVANCE_TERMS }))}
            >
              {copy.OPT_IN.DISCLAIMER_CTA}
            </Text>
          </Text>
        </View>
        {isLoading ? <LoadingSpinner style={styles.spinner} /> : settings?.optedIn && <ThresholdCard />}
        <CardSection />
        <View style={styles.group}>
          <Text size={TextSize.HEADLINE} weight={TextWeight.SEMIBOLD}>
            {copy.FAQ_HEADING}
          </Text>
          <View>
            {copy.FAQS.map(({ QUESTION, ANSWER }) => (
              <Question
                key={QUESTION}
                question={QUESTION}
                answer={ANSWER}
                onPress={() => logTapped('quick_cover_faq_accordion')}
              />
            ))}
          </View>
        </View>
      </ScreenTemplate>
      <View style={styles.snackbars}>
        <Snackbars />
      </View>
    </View>
  );
}

/**
 * Shows the current threshold and opens the drawer that changes it. The page renders it only while
 * nothing is loading and the settings say opted in.
 */
function ThresholdCard() {
  const navigation = useStackNavigation();
  // Settings or threshold may be absent, and the label then falls back to the bare currency symbol
  // instead of printing 'undefined'. With '$' and 50 it reads '$50'.
  const balanceThreshold = useAppSelector(selectQuickCoverSettings)?.balanceThreshold;
  const symbol = useAppSelector(selectUserCurrencySymbol);
  // The same drawer constant is logged and navigated to, so the log cannot name another target
  // than the one opened.
  const [disclaimer, drawer] = [
    copy.BALANCE_THRESHOLD.DISCLAIMER,
    Routes.ManageQuickCoverBalanceThresholdDrawer,
  ];
  return (
    <View style={styles.group}>
      <Touchable
        accessibilityRole="button"
        style={[styles.card, styles.row]}
        onPress={() => {
          logTapped('manage_quick_cover_balance_threshold_card', { balanceThreshold, onPressGoTo: drawer });
          navigation.navigate(drawer);
        }}
      >
        <View style={styles.texts}>
          <Text weight={TextWeight.SEMIBOLD}>{copy.BALANCE_THRESHOLD.HEADING}</Text>
          <Text size={TextSize.FOOTNOTE} lineHeight={18} color={rebrandColors.textSubdued}>
            {copy.BALANCE_THRESHOLD.SUBHEADING}
          </Text>
        </View>
        <Text size={TextSize.HEADLINE} weight={TextWeight.SEMIBOLD} color={rebrandColors.blue}>
          {`${symbol}${balanceThreshold ?? ''}`}
        </Text>
      </Touchable>
      <Text size={TextSize.FOOTNOTE} lineHeight={18} color={rebrandColors.textSubdued}>
        {disclaimer}
      </Text>
    </View>
  );
}

/**
 * Shows one of three things: a spinner, the linked card as a button, or an invitation to add one.
 * Changing a card navigates to the link drawer from here, whereas adding the first one goes
 * through useAddAdvanceCard.
 */
function CardSection() {
  const navigation = useStackNavigation();
  const activeAdvanceCard = useAppSelector(selectActiveSalaryAdvanceCardDetails);
  const areMethodsLoading = useAppSelector(selectPaymentMethodsLoading);
  const addCard = useAddAdvanceCard();
  const { HEADING, EDIT, NO_CASH_ADVANCE_CARD } = copy.ADVANCE_CARD;
  // Editing does not alter the present card's record. It opens the link drawer with the intent to
  // add a new card, for the salary advance purpose alone, and passes along how to navigate once
  // that has succeeded.
  const editCard = () => {
    logTapped('edit_cash_advance_card_cta', { activeAdvanceCard, onPressGoTo: Routes.CardLinkDrawer });
    navigation.navigate(Routes.CardLinkDrawer, {
      cardLinkPurpose: [CardLinkPurpose.SALARY_ADVANCE],
      cardLinkingIntent: CardLinkingIntent.ADD_NEW,
      onSuccessNavigation: { pop: true, goBack: false },
    });
  };

  // Called as a plain function, not rendered as a component, so it must not use hooks. Those stay
  // above, where they run on each render whichever branch is taken.
  const section = () => {
    // Loading has to be checked before the card. In the other order a card already in the store
    // would stay visible and tappable while the methods are being fetched again.
    if (areMethodsLoading) return <LoadingSpinner style={styles.spinner} />;
    // The whole card is the press target; the edit label is plain text inside it and has no
    // handler of its own.
    if (activeAdvanceCard) {
      return (
        <Touchable accessibilityRole="button" style={styles.card} onPress={editCard}>
          <AdvanceCard card={activeAdvanceCard}>
            <Text weight={TextWeight.MEDIUM} color={rebrandColors.blue}>
              {EDIT}
            </Text>
          </AdvanceCard>
        </Touchable>
      );
    }
    // Reached whenever loading is over and the store has no active advance card, whatever the
    // cause.
    return (
      <>
        <Text>{NO_CASH_ADVANCE_CARD.SUBHEADING}</Text>
        <Button label={NO_CASH_ADVANCE_CARD.CTA} onPress={addCard} />
      </>
    );
  };
  return (
    <View style={styles.group}>
      <Text size={TextSize.HEADLINE} weight={TextWeight.SEMIBOLD}>
        {HEADING}
      </Text>
      {section()}
    </View>
  );
}

/**
 * The snackbars layer is placed absolutely within the page view. That view needs its flex of 1 to
 * fill the screen, or 'bottom: 0' would mean the end of the content instead.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { padding: Spacing.S, paddingBottom: Spacing.XL, gap: Spacing.M },
  heading: { gap: Spacing.XXS },
  group: { gap: Spacing.XS },
  card: {
    padding: Spacing.S,
    borderWidth: 1,
    borderRadius: Radii.M,
    borderColor: rebrandColors.border,
    backgroundColor: rebrandColors.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.S },
  texts: { flex: 1, gap: Spacing.XXS },
  spinner: { width: 100, height: 100, alignSelf: 'center' },
  snackbars: { position: 'absolute', bottom: 0, left: 0, right: 0 },
});
