/*
 * Shows the income account and a card, and leads on to the drawer that confirms this card or links
 * another. It all hangs on whether the salary advance card in the registration stage has an income
 * account: if so, the drawer confirms that card for the subscription, otherwise a new card is
 * linked for both purposes. The stage, the accounts and the subscription card come from separate
 * parts of the store, and each may still be missing when the page first renders. Opening it asks
 * for the registration flow if the stage is not there yet.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { providerImages } from '@/config/appConstants';
import type { PaymentCardProvider } from '@/config/enumerations';
import { requestCopy } from '@/features/advances/request/requestCopy';
import { selectAccounts } from '@/features/money/accounts/accountSelectors';
import { SelectAccountRow } from '@/features/money/accounts/selector/SelectAccountRow';
import { exitPlusFlow } from '@/features/plus/subscription/subscriptionActions';
import { RegistrationFlowId, RegistrationFlowStageName } from '@/features/profile/stages/registrationFlowIds';
import {
  getRegistrationFlow,
  selectRegistrationFlowStage,
} from '@/features/profile/stages/registrationFlowSlice';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { CheckBox, CheckBoxIconType, CheckBoxLabelSide } from '@/ui/choices/CheckBox';
import { Fetched } from '@/ui/notices/Fetched';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colorRoles } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { useOnChange, useOnOpen } from '@/utils/hooks';
import { capitalizeFirstLetterOfWord } from '@/utils/text';
import { SecurityAndPrivacyFooter } from '../cardInput/SecurityAndPrivacyFooter';
import { getPaymentMethods } from '../paymentActions';
import { CardLinkingIntent, CardLinkPurpose } from '../paymentEnums';
import type { CardDetails } from '../paymentRecords';
import { selectActiveSubscriptionCardDetails } from '../paymentsSlice';

const copy = requestCopy[Routes.LinkDebitCardScreen];
const registrationFlowId = RegistrationFlowId.SALARY_ADVANCE_HIGHER_ELIGIBILITY;
/**
 * One array for all renders, by which Fetched follows the request for the cards.
 */
const paymentMethods = [getPaymentMethods.request()];

type ShownCard = Pick<CardDetails, 'provider' | 'last4Digits' | 'expiryMonth' | 'expiryYear'>;
/**
 * Both inputs are optional, and the card may be null as well as absent, so it is read with ?. and
 * ?? below.
 */
type StageInputs = {
  salaryAdvanceCard?: (ShownCard & { incomeAccountId?: string }) | null;
  incomeAccountIds?: string[];
};

/** The income account, and the card that is to belong to it: with one card for everything, more can be lent. */
export default function LinkDebitCardScreen() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const stage = useAppSelector(state =>
    selectRegistrationFlowStage(
      state,
      registrationFlowId,
      RegistrationFlowStageName.INCOME_ACCOUNT_SUBSCRIPTION_CARD_LINKED,
    ),
  );
  // Until the stage has arrived, this reads an empty object, and the page looks as it does for
  // someone without a linked card.
  const { salaryAdvanceCard, incomeAccountIds = [] }: StageInputs = stage?.inputs ?? {};
  const incomeAccountId = salaryAdvanceCard?.incomeAccountId;
  // It takes an income account on the card, not just a card. The label, the checkbox, the drawer's
  // intent and its purposes all follow this flag.
  const hasLinkedSynapseCard = Boolean(incomeAccountId);

  const accounts = useAppSelector(selectAccounts);
  // The card's own account goes first, and the first listed income account is the fallback. With a
  // card on account "b" and the ids "a" and "b", "b" is shown; without a card it is "a". If
  // neither is among the accounts, the row is left out.
  const incomeAccount =
    accounts.find(({ id }) => id === incomeAccountId) ??
    accounts.find(({ id }) => id === incomeAccountIds[0]);
  const subscriptionCard = useAppSelector(selectActiveSubscriptionCardDetails);
  // A null card falls through to the subscription card, just as a missing one does. A card can
  // thus be shown that is not linked to the income account, which is why LinkedCard is told
  // separately.
  const card: ShownCard | undefined = salaryAdvanceCard ?? subscriptionCard;

  // Anew for each card that turns up.
  useOnChange(() => {
    // Tied to the account id and not to the card object, so a new object with the same account
    // does not fetch and log once more.
    dispatch(getPaymentMethods.request());
    logEventDeprecated(AnalyticEvents.LINK_DEBIT_CARD_SCREEN_LOADED, {
      userHasIncomeAccountIdLinkedWithSynapseCard: hasLinkedSynapseCard,
    });
  }, [incomeAccountId]);
  // Links lead here, too, where nobody has asked for it yet.
  useOnOpen(() => {
    if (!stage) dispatch(getRegistrationFlow.request({ registrationFlowId }));
  });

  // Intent, digits and purposes must agree, so all three follow the same flag. The subscription
  // card shown as a fallback plays no part: without a linked card the drawer is opened for a new
  // one.
  const goOn = () => {
    // Just the card to be confirmed passes on its digits; for a new card, or where they are
    // missing, this is an empty text and never undefined.
    const last4Digits = (hasLinkedSynapseCard && salaryAdvanceCard?.last4Digits) || '';
    const cardLinkingIntent = hasLinkedSynapseCard
      ? CardLinkingIntent.CONFIRM_EXISTING
      : CardLinkingIntent.ADD_NEW;
    // Whether digits are known is reported for a linked card alone. Otherwise false is spread,
    // which adds no key.
    logEventDeprecated(AnalyticEvents.LINK_DEBIT_CARD_SCREEN_CTA_PRESS, {
      cardLinkingIntent,
      hasLinkedSynapseCard,
      ...(hasLinkedSynapseCard && { hasLast4Digits: Boolean(last4Digits) }),
    });
    // A linked card came in as the salary advance card, so the subscription is the one purpose
    // left to add. A new card has to serve both.
    navigation.navigate(Routes.CardLinkDrawer, {
      cardLinkingIntent,
      last4Digits,
      onSuccessGoToRoute: Routes.EligibilityChecklistJourneySuccessScreen,
      cardLinkPurpose: hasLinkedSynapseCard
        ? [CardLinkPurpose.SUBSCRIPTION]
        : [CardLinkPurpose.SUBSCRIPTION, CardLinkPurpose.SALARY_ADVANCE],
    });
  };

  // Closing dispatches the exit from the whole flow instead of stepping back one page. Without a
  // card, Fetched gets no child, and the hint passed as empty is there for that case.
  return (
    <ScreenTemplate
      hasBackButton
      hasCloseButton
      onClose={() => dispatch(exitPlusFlow())}
      contentContainerStyle={styles.content}
      footerStyle={styles.footer}
      FixedFooter={
        <>
          <SecurityAndPrivacyFooter screenReference={Routes.LinkDebitCardScreen} />
          <View style={styles.gap} />
          <Button
            trackEvent
            testID="primary_button"
            label={copy.BUTTON(hasLinkedSynapseCard)}
            onPress={goOn}
          />
        </>
      }
    >
      <Header centered weight={HeaderWeight.BOLD} size={52} lineHeight={52}>
        {copy.HEADER}
      </Header>
      <Text centered lineHeight={20} style={styles.subheader}>
        {copy.SUBHEADER}
      </Text>

      <Text weight={TextWeight.BOLD} style={styles.heading}>
        {copy.INCOME_ACCOUNT}
      </Text>
      {incomeAccount && <SelectAccountRow nonSelectableAccounts isSelected={false} {...incomeAccount} />}

      <Text weight={TextWeight.BOLD} style={styles.heading}>
        {copy.LINKED_CARD}
      </Text>
      <Fetched
        requests={paymentMethods}
        empty={<Text color={colorRoles.content.secondary}>{copy.LINKED_CARD_MISSING_HINT}</Text>}
      >
        {card && <LinkedCard card={card} isLinked={hasLinkedSynapseCard} />}
      </Fetched>
    </ScreenTemplate>
  );
}

/**
 * The provider is lowered once for two uses: "VISA" becomes "visa", which is the key of the
 * picture and the start of the label. A provider without a picture leaves imageUri undefined. The
 * checkbox gets no handler, so it displays the link and does not change it.
 */
function LinkedCard({ card, isLinked }: { card: ShownCard; isLinked: boolean }) {
  const provider = card.provider.toLowerCase();
  return (
    <>
      <CheckBox
        isBoxed
        isChecked={isLinked}
        isDisabled={!isLinked}
        iconType={CheckBoxIconType.DOT}
        labelSide={CheckBoxLabelSide.LEFT}
        label={capitalizeFirstLetterOfWord(provider) + copy.ASTERISK + card.last4Digits}
        // Its stars are no markup.
        labelProps={{ hasRichText: false }}
        subLabel={copy.CARD_EXPIRY(card.expiryMonth, card.expiryYear)}
        imageUri={providerImages[provider as PaymentCardProvider]}
      />
      {!isLinked && (
        <Text size={TextSize.FOOTNOTE} color={colorRoles.content.secondary}>
          {copy.LINKED_CARD_HINT}
        </Text>
      )}
    </>
  );
}

/**
 * The footer lets a tenth of what lies behind it show through.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: Spacing.S, paddingBottom: Spacing.M },
  subheader: { marginTop: Spacing.XXS },
  heading: { marginTop: Spacing.L, marginBottom: Spacing.XS },
  footer: { backgroundColor: 'rgba(255, 255, 255, 0.9)' },
  gap: { height: 20 },
});
