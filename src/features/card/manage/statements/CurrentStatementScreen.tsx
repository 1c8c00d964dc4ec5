/*
 * Shows what is owed for the current statement and sends the payment for it. The statement, the
 * top-up card and both busy flags come from the store; only the choice between deposit and card is
 * kept here. On opening, a statement already in the store is asked for again, and without one the
 * user is led to the manage screen. The footer button is enabled only while the state is DUE, and
 * shows as loading during the payment or the refresh.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PaymentCardProvider } from '@/config/enumerations';
import { PageHeading } from '@/features/card/addMoney/PageHeading';
import { PageSection } from '@/features/card/addMoney/PageSection';
import { ProviderLogo } from '@/features/card/addMoney/ProviderLogo';
import { PaymentOption } from '@/features/card/onSpend/drawers/PaymentOption';
import {
  getCreditBuilderCardCurrentStatement,
  payCreditBuilderCardStatement,
} from '@/features/card/state/cardActions';
import { CreditBuilderCardCurrentStatementState } from '@/features/card/state/cardEnums';
import {
  selectCreditBuilderCardCurrentStatement,
  selectCreditBuilderCardTopupCard,
  selectIsLoadingStatement,
  selectIsPayingStatement,
} from '@/features/card/state/cardSelectors';
import { creditBuilderCardCopy } from '@/features/card/state/creditBuilderCardCopy';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { findOpenRoute } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { fittingSize } from '@/ui/text/fittingSize';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { formatDate, MONTH_DAY_YEAR_FORMAT } from '@/utils/dates';
import { useOnOpen } from '@/utils/hooks';
import { statementsCopy as copy } from './statementsCopy';

const { CARD_TITLE } = creditBuilderCardCopy.templates;

/** Pays what the month has come to, from the deposit or by debit card. */
export default function CurrentStatementScreen() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const { width } = useWindowDimensions();
  const statement = useAppSelector(selectCreditBuilderCardCurrentStatement);
  // May be missing. The second payment option is then left out, and the deposit stays the starting
  // choice.
  const topupCard = useAppSelector(selectCreditBuilderCardTopupCard);
  const isPaying = useAppSelector(selectIsPayingStatement);
  // It may have been paid by itself since it was last looked at.
  const isChecking = useAppSelector(selectIsLoadingStatement);
  // False pays from the security deposit, true from the top-up card. The flag goes into the
  // payment request as it is, and both options read it, so they are never marked together.
  const [useCard, setUseCard] = useState(false);

  useOnOpen(() => {
    const { CreditBuilderCardManageScreen } = Routes;
    // The button depends on the state of the statement, so a copy already in the store is fetched
    // anew and not relied on.
    if (statement) dispatch(getCreditBuilderCardCurrentStatement.request());
    else if (findOpenRoute(({ name }) => name === CreditBuilderCardManageScreen)) {
      // This is for a manage screen that is already open. Otherwise replace puts one where this
      // screen was, so that going back does not end on a page with nothing to draw.
      navigation.navigate(CreditBuilderCardManageScreen);
    } else navigation.replace(CreditBuilderCardManageScreen);
  });
  // This has to come after the hooks, which React needs in the same order on each render. Nothing
  // is drawn while the callback above leads away, nor if the statement leaves the store later.
  if (!statement) return null;

  // The defaults stand in for fields that are undefined, not for null. A missing amountDue is
  // shown as 0.
  const { id, amountDue = 0, dueDate = '', dateFrom = '', dateTo = '', state } = statement;
  const amount = copy.templates.AMOUNT(amountDue);
  // The text on show begins with a user_currency tag, whose letters would spoil the measuring, so
  // a plain dollar sign takes its place here. For an amountDue of 25.5, '$25.5' is measured
  // against the window less the padding on both sides.
  const amountSize = fittingSize(`$${amountDue}`, 94, width - 2 * Spacing.S);
  return (
    <ScreenTemplate
      hasCloseButton
      contentContainerStyle={styles.content}
      FixedFooter={
        <Button
          hasRichText
          label={copy.templates.MAKE_PAYMENT(amountDue)}
          disabled={state !== CreditBuilderCardCurrentStatementState.DUE}
          isLoading={isPaying || isChecking}
          onPress={() => dispatch(payCreditBuilderCardStatement.request({ statementId: id, useCard }))}
        />
      }
    >
      <PageHeading title={copy.PAY_STATEMENT} text={copy.PICK_ACCOUNT} />
      <Header hasRichText centered size={amountSize} lineHeight={amountSize} weight={HeaderWeight.BOLD}>
        {amount}
      </Header>
      <View style={styles.due}>
        <Text size={TextSize.BODY}>{copy.PAYMENT_DUE}</Text>
        <Text size={TextSize.BODY}>{formatDate(dueDate, MONTH_DAY_YEAR_FORMAT)}</Text>
      </View>
      <Text centered color={rebrandColors.grey}>
        {copy.templates.SPENDING_DONE(formatDate(dateFrom), formatDate(dateTo, MONTH_DAY_YEAR_FORMAT))}
      </Text>
      <PageSection title={copy.PAY_NOW_FROM}>
        <PaymentOption
          picture={<ProviderLogo provider={PaymentCardProvider.CREDIT_BUILDER} width={50} height={32} />}
          title={copy.MONEY_YOUVE}
          isChosen={!useCard}
          onPress={() => setUseCard(false)}
        />
        {topupCard && (
          <PaymentOption
            picture={<ProviderLogo provider={topupCard.provider} width={50} height={32} />}
            title={CARD_TITLE(topupCard.provider ?? '', topupCard.last4Digits ?? '')}
            isChosen={useCard}
            onPress={() => setUseCard(true)}
          />
        )}
      </PageSection>
    </ScreenTemplate>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacing.S, padding: Spacing.S },
  due: { flexDirection: 'row', justifyContent: 'space-between' },
});
