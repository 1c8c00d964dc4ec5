/*
 * Lets the user enter an amount, by typing or with a slider, and sends it as a single top-up from
 * a card or a bank. The entry lives in useTopup, which derives the amount taken, the amount
 * arriving and the limits; the arriving amount then feeds useAdvanceIncentive, so that hook has to
 * come second. Typing and sliding both write the same text, and heading, button and offers follow
 * from it. On submit the store gets the request together with the success route to open.
 */
import { useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import {
  getCreditBuilderCardDetails,
  getCreditBuilderCardTopupSources,
  topupCreditBuilderCard,
} from '@/features/card/state/cardActions';
import { CreditBuilderCardTopupSource } from '@/features/card/state/cardEnums';
import { CardEvents } from '@/features/card/state/cardEvents';
import { selectIsToppingUp } from '@/features/card/state/cardSelectors';
import { creditBuilderCardCopy } from '@/features/card/state/creditBuilderCardCopy';
import { selectUserCurrencySymbol } from '@/features/profile/user/userSlice';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { TopupAmountInput } from '@/ui/fields/TopupAmountInput';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { useCoveredHeight } from '@/ui/tokens/useCoveredHeight';
import { useOnOpen } from '@/utils/hooks';
import { FeeLine } from '../FeeLine';
import { PageHeading } from '../PageHeading';
import { TransferEnds } from '../TransferEnds';
import { topupStyles } from '../topupStyles';
import { useLeaveWithBlockedCard } from '../useLeaveWithBlockedCard';
import { AdvanceIncentiveTopupControls } from './AdvanceIncentiveTopupControls';
import { MissingLimits } from './MissingLimits';
import { TopupError } from './TopupError';
import { topupCopy as copy } from './topupCopy';
import { useAdvanceIncentive } from './useAdvanceIncentive';
import { useChangeCardOnWeb } from './useChangeCardOnWeb';
import { useTopup } from './useTopup';

declare module '@/navigation/routes' {
  interface RouteParams {
    CreditBuilderCardAddMoneyScreen: {
      /**
       * Only a literal true chooses the bank. Without the param, or without params at all, the
       * money comes from the card.
       */
      isBankTransfer?: boolean;
      /** The last try has failed, and why. */
      error?: boolean;
      errorCodes?: readonly string[];
    };
  }
}

const { ACH, CARD } = CreditBuilderCardTopupSource;

/** Puts money on the card, once. It also clears what a blocked card owes. */
export default function AddMoneyScreen({
  route: { params },
}: ScreenProps<'CreditBuilderCardAddMoneyScreen'>) {
  useLeaveWithBlockedCard();
  const dispatch = useAppDispatch();
  const symbol = useAppSelector(selectUserCurrencySymbol);
  const isLoading = useAppSelector(selectIsToppingUp);
  const source = params?.isBankTransfer === true ? ACH : CARD;
  const topup = useTopup(source);
  // The offers are reckoned with what reaches the card, not with what is taken, so a fee does not
  // count towards an offer.
  const incentive = useAdvanceIncentive(topup.arriving);
  const changeCard = useChangeCardOnWeb();
  const coveredHeight = useCoveredHeight();
  const [isSliding, setIsSliding] = useState(false);
  // A ref is enough, as nothing on the screen depends on it: it keeps the slider event to one per
  // mount, however often the user slides.
  const hasSlid = useRef(false);
  const input = useRef<TextInput>(null);

  // The limits and the payment sources are asked for again on each opening. Users in the test get
  // no focus on the entry, even where the offers are switched off, because isInTest is checked
  // here and not isShown.
  useOnOpen(() => {
    dispatch(getCreditBuilderCardTopupSources.request());
    dispatch(getCreditBuilderCardDetails.request());
    if (!incentive.isInTest) input.current?.focus();
  });
  // Scrolling is off from here until onSliderEnd, so that a drag on the slider does not move the
  // page as well.
  const slide = () => {
    if (!hasSlid.current) logEventDeprecated(CardEvents.CREDIT_BUILDER_CARD_ADD_MONEY_INCENTIVE_SLIDER);
    hasSlid.current = true;
    setIsSliding(true);
  };
  const submit = () => {
    logEventDeprecated(AnalyticEvents.CREDIT_BUILDER_CARD_TOPUP, { action: 'submit' });
    const { unlocked } = incentive;
    // Unlocked is the advance in dollars, or false. With 60 dollars counted, 50 arriving and an
    // offer that needs 100, the total is 110: unlocked is the modified amount of that offer, and
    // the incentive page follows. An offer that is active already gives false, and the plain page.
    const successRoute = unlocked
      ? Routes.CreditBuilderCardAddMoneyIncentiveUnlockedSuccessScreen
      : Routes.CreditBuilderCardAddMoneySuccessScreen;
    dispatch(
      topupCreditBuilderCard.request({
        amount: topup.amount,
        source,
        successRoute,
        willUnlockMultiplierAmount: unlocked,
      }),
    );
  };

  const { isUnblocking, isOverMaximum, isAllowed, canTopup, isValid, debt } = topup;
  // Compared with false on purpose: canTopup is undefined until the details have come, and that
  // must not read as a limit that was hit.
  const hasHitLimit = isOverMaximum || canTopup === false;
  // For a blocked card the button names the whole sum that is taken; otherwise it names what
  // arrives.
  const addLabel = isUnblocking
    ? copy.templates.ADD_AMOUNT(topup.amount)
    : copy.templates.ADD(topup.arriving);
  // The limit message stays in the layout at zero opacity, so what lies below does not jump when
  // it appears; aria-hidden keeps it from being read out meanwhile. The slider writes whole
  // dollars into the entry: with a maximum of 250, position 0.333 gives 83.25 and so the text 83.
  return (
    <ScreenTemplate
      hasBackButton
      hasCloseButton
      contentContainerStyle={styles.content}
      scrollViewProps={{ scrollEnabled: !isSliding }}
      footerStyle={coveredHeight ? { paddingBottom: coveredHeight + Spacing.XXS } : undefined}
      FixedFooter={
        <View style={styles.footer}>
          <MissingLimits />
          {params?.error && <TopupError errorCodes={params.errorCodes} onPress={changeCard('update-card')} />}
          <Button
            hasRichText
            label={isValid ? addLabel : copy.HOW_MUCH}
            disabled={!isValid || !isAllowed}
            isLoading={isLoading}
            onPress={submit}
          />
        </View>
      }
    >
      <PageHeading
        hasRichText
        title={isUnblocking ? copy.UNBLOCK_CARD : creditBuilderCardCopy.ADD_CASH}
        text={isUnblocking ? copy.templates.ADD_BALANCE(debt ? String(debt) : '') : copy.UNLESS}
      />
      <TopupAmountInput
        ref={input}
        amountSymbol={symbol}
        amount={topup.text}
        onChange={topup.setText}
        style={topupStyles.amount}
      />
      <FeeLine fee={topup.fee} />
      <Text
        centered
        lineHeight={20}
        color={rebrandColors.reallyRed}
        aria-live="polite"
        aria-hidden={!hasHitLimit}
        style={!hasHitLimit && styles.hidden}
      >
        {isOverMaximum ? copy.AMOUNT_LIMIT_REACHED : copy.N_LIMIT_REACHED}
      </Text>
      <TransferEnds source={source} onChangeCard={changeCard('change-card')} />
      {incentive.isShown && (
        <AdvanceIncentiveTopupControls
          offers={incentive.offers}
          total={incentive.total}
          currentAmount={topup.arriving}
          maxAmount={topup.maximum}
          onSliderChange={position => topup.setText(String(Math.round(topup.maximum * position)))}
          onSliderStart={slide}
          onSliderEnd={() => setIsSliding(false)}
        />
      )}
    </ScreenTemplate>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacing.XS, padding: Spacing.S },
  hidden: { opacity: 0 },
  footer: { gap: Spacing.XS },
});
