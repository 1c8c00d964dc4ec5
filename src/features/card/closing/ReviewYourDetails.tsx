/*
 * Shows what closing entails and where the money goes, and sends the request that closes the
 * account. Balance, chosen account and request status come from the store; with earlier steps
 * undone, nothing is drawn. The button only dispatches: going on to the success screen and telling
 * of a failure happen outside this component, which merely shows the button as loading meanwhile.
 * Going back also cancels the request.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { RequestState } from '@/config/enumerations';
import { getCreditBuilderCardDetails } from '@/features/card/state/cardActions';
import {
  selectCreditBuilderCardBalance,
  selectOffboardingPlaidAccountId,
} from '@/features/card/state/cardSelectors';
import { selectDirectDepositsCloseAccountRequestStatus } from '@/features/directDeposits/state/directDepositSelectors';
import { closeAccount } from '@/features/directDeposits/state/directDepositsActions';
import { selectAccount } from '@/features/money/accounts/accountSelectors';
import { useBackAs, useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { Snackbars } from '@/notices/Snackbars';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { SimpleDetailsTableList, TableText } from '@/ui/lists/SimpleDetailsTableList';
import TransactionIcon from '@/ui/pictures/TransactionIcon';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { useOnOpen } from '@/utils/hooks';
import { creditBuilderCardOffboardingCopy } from './creditBuilderCardOffboardingCopy';
import { useStepsBefore } from './useStepsBefore';

const route = Routes.CreditBuilderCardOffboardingReviewScreen;
const copy = creditBuilderCardOffboardingCopy[route];
const { AMOUNT, BANK, PAYMENT } = copy.REFUND_INFO;
const logTap = logActionEvent(AnalyticsEventAction.TAPPED, route);

/** What closing the card means, and the button that does it. */
export default function ReviewYourDetails() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  // False when somebody gets here without the earlier steps, by a link for instance; the checklist
  // then takes this screen's place.
  const areStepsDone = useStepsBefore();
  const accountId = useAppSelector(selectOffboardingPlaidAccountId);
  // Can be undefined although an id is stored, when that id no longer matches an account. The
  // table then shows no bank name.
  const account = useAppSelector(state => selectAccount(state, accountId));
  // Undefined means not loaded yet and is shown as a dash. A loaded balance of 25 is put behind
  // the user_currency mark, which the rich text turns into $25.
  const balance = useAppSelector(selectCreditBuilderCardBalance);
  // Read from the store and not kept locally, so the button is free again as soon as the status
  // leaves PROCESSING, be it after a refusal or after waiting in vain.
  const isClosing = useAppSelector(selectDirectDepositsCloseAccountRequestStatus) === RequestState.PROCESSING;
  useOnOpen(() => {
    // Compares with undefined and not for falsiness: a balance of zero is a real answer and isn't
    // fetched again.
    if (balance === undefined) dispatch(getCreditBuilderCardDetails.request());
  });

  const leave = (component: string) => () => {
    if (!navigation.isFocused()) return;
    // Pops to whatever lies beneath and leaves the checklist alone, so the completed steps survive
    // a look back.
    navigation.pop();
    logTap(component);
    // Gives up waiting for a request that may still be under way. A later visit can then send a
    // new one, with another account if the choice has changed.
    dispatch(closeAccount.cancel());
  };
  useBackAs(leave('back_btn'));
  // Comes after the hooks, which have to run on each render, and before close, so there is no
  // button to press while steps are missing.
  if (!areStepsDone) return null;

  // Sends the id of the account that was found, not the stored one, so an id that no longer
  // matches anything isn't passed on.
  const close = () => {
    // Whoever has hidden the account since gets the money into their main one.
    dispatch(closeAccount.request(account?.id ?? ''));
    logTap('primary_cta');
  };
  return (
    <ScreenTemplate
      hasBackButton
      onBack={leave('back_btn')}
      hasCloseButton
      onClose={leave('close_btn')}
      contentContainerStyle={styles.content}
      fixedFooterShadow
      FixedFooter={
        <Snackbars>
          <Button label={copy.CTA} isLoading={isClosing} onPress={close} />
        </Snackbars>
      }
    >
      <View>
        <Header centered uppercase size={TextSize.LARGE_TITLE} lineHeight={40} weight={HeaderWeight.BOLD}>
          {copy.HEADER}
        </Header>
        <Text centered>{copy.SUB_HEADER}</Text>
      </View>
      <SectionHeading>{copy.WHAT_HAPPENS_NOW}</SectionHeading>
      <View style={styles.terms}>
        {copy.CANCELLATION_DETAILS.map(text => (
          <View key={text} style={styles.term}>
            <Text aria-hidden lineHeight={20}>
              •
            </Text>
            <Text lineHeight={20} style={styles.words}>
              {text}
            </Text>
          </View>
        ))}
      </View>
      <View style={styles.refund}>
        <SectionHeading>{copy.REFUND_INFO_HEADER}</SectionHeading>
        <Text lineHeight={20}>{copy.REFUND_INFO_LEDE}</Text>
      </View>
      <SimpleDetailsTableList
        detailsStyles={styles.details}
        listItems={[
          {
            label: AMOUNT.TITLE,
            Details: (
              <TableText hasRichText>{balance === undefined ? '-' : `<user_currency>${balance}`}</TableText>
            ),
          },
          {
            label: BANK.TITLE,
            Details: (
              <>
                <TransactionIcon primarySrc={account?.bankIcon} />
                <TableText style={styles.right}>{account?.name ?? ''}</TableText>
                <Small>{BANK.EXTRA_INFO}</Small>
              </>
            ),
          },
          {
            label: PAYMENT.TITLE,
            Details: (
              <>
                <TableText>{PAYMENT.VALUE}</TableText>
                <Small>{PAYMENT.EXTRA_INFO}</Small>
              </>
            ),
          },
        ]}
      />
    </ScreenTemplate>
  );
}

/**
 * The header role lets screen readers announce these as headings, which plain text wouldn't be.
 * Standing below its first use is fine, since the screen renders only after the whole module has
 * been evaluated.
 */
const SectionHeading = ({ children }: { children: string }) => (
  <Text accessibilityRole="header" size={TextSize.SMALL_TITLE} weight={TextWeight.BOLD}>
    {children}
  </Text>
);

/**
 * Aligns its own text to the right: alignItems on the details places the box, but not the lines
 * inside it once the text wraps.
 */
const Small = ({ children }: { children: string }) => (
  <Text size={TextSize.FOOTNOTE} lineHeight={16} weight={TextWeight.MEDIUM} style={styles.right}>
    {children}
  </Text>
);

/**
 * The flex on words gives the text the width left beside the bullet, so that a long term wraps
 * there instead of running past the edge.
 */
const styles = StyleSheet.create({
  content: { gap: Spacing.S, padding: Spacing.S },
  terms: {
    gap: Spacing.XS,
    padding: Spacing.S,
    borderRadius: Radii.XL,
    backgroundColor: rebrandColors.trustyBlue,
  },
  term: { flexDirection: 'row', gap: Spacing.XXS },
  words: { flex: 1 },
  refund: { gap: Spacing.XXXS, marginTop: Spacing.XXS },
  details: { alignItems: 'flex-end' },
  right: { textAlign: 'right' },
});
