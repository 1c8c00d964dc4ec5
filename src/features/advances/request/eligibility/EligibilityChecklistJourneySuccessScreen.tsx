/*
 * Tells the user that the checklist is finished and offers the highest eligible amount in one
 * press. The amount, the first name and the comparison with the earlier amount come from the
 * store, and the copy functions turn them into text. Pressing the button logs the choice, stores
 * the amount as the selected one and opens the payment options. With no amount, or an amount of
 * zero, both the button and the card are left out.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { setSelectedAmount } from '@/features/advances/salaryAdvance/salaryAdvanceActions';
import {
  selectCurrentAmountHigherThanPrevious,
  selectHighestEligibleAmount,
} from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { selectUserFirstName } from '@/features/profile/user/userSlice';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { RadialGradient } from '@/ui/decoration/RadialGradient';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { scaleHeight } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { scaledValue } from '@/utils/scaledValue';
import { AmountCard } from '../AmountCard';
import { eligibilityCopy } from '../eligibilityCopy';

const copy = eligibilityCopy.EligibilityChecklistJourneySuccessScreen;
/** On the ground below the ticket. */
const SHADOW = 'rgba(0, 0, 0, 0.2)';

/** All that could be done for a higher advance is done. */
export default function EligibilityChecklistJourneySuccessScreen({
  navigation,
}: ScreenProps<'EligibilityChecklistJourneySuccessScreen'>) {
  const dispatch = useAppDispatch();
  const leave = useFinishDrawer();
  const firstName = useAppSelector(selectUserFirstName);
  const highestEligibleAmount = useAppSelector(selectHighestEligibleAmount);
  // The event gets this value as it stands, while the subtitle gets a Boolean of it, so a missing
  // value reads there as not higher.
  const currentAmountHigherThanPrevious = useAppSelector(selectCurrentAmountHigherThanPrevious);

  // The amount is a parameter because the selector may yield nothing. The button that calls this
  // is drawn only when there is an amount, so the value passed in is a real number.
  const take = (amount: number) => {
    logEventDeprecated(AnalyticEvents.ELIGIBILITY_CHECKLIST_JOURNEY_SUCCESS_SCREEN_TAKE_HIGHEST_AMOUNT_NOW, {
      currentAmountHigherThanPrevious,
      highestEligibleAmount,
    });
    // Store the amount before navigating: the route gets only the `sideways` options, so the
    // amount does not travel with it.
    dispatch(setSelectedAmount(amount));
    navigation.navigate(Routes.SalaryAdvancePaymentOptionsScreen, sideways);
  };
  const close = () =>
    leave(() =>
      logEventDeprecated(AnalyticEvents.ELIGIBILITY_CHECKLIST_JOURNEY_SUCCESS_SCREEN_CLOSE_X_PRESS),
    );

  // The card's condition is wrapped in Boolean because a bare 0 before && would be rendered as a
  // number, and React Native fails on text outside a Text element. The footer uses a ternary,
  // which yields undefined instead.
  return (
    <ScreenTemplate
      hasCloseButton
      onClose={close}
      contentContainerStyle={styles.content}
      footerStyle={styles.footer}
      FixedFooter={
        highestEligibleAmount ? (
          <Button
            hasRichText
            trackEvent
            label={copy.PRIMARY_BUTTON(highestEligibleAmount)}
            onPress={() => take(highestEligibleAmount)}
          />
        ) : undefined
      }
    >
      <Header centered numberOfLines={3} weight={HeaderWeight.BOLD} size={scaledValue(40)}>
        {copy.TITLE(firstName)}
      </Header>
      <Text hasRichText centered size={TextSize.BODY} lineHeight={24} color={rebrandColors.grey}>
        {copy.SUBTITLE(Boolean(currentAmountHigherThanPrevious))}
      </Text>
      {Boolean(highestEligibleAmount) && (
        <View style={styles.card}>
          <AmountCard
            amount={highestEligibleAmount}
            rotation={5}
            scale={0.85}
            customStyle={{ hasShadow: true }}
          />
          <RadialGradient centerColor={SHADOW} stopOpacity={0} style={styles.shadow} />
        </View>
      )}
    </ScreenTemplate>
  );
}

/**
 * Centring counts the margins, so the shadow's left margin of -40 moves it only 20 to the left of
 * the middle, not 40.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: Spacing.S, padding: Spacing.S },
  card: { alignItems: 'center', marginTop: scaleHeight(Spacing.L, Spacing.XXL) },
  shadow: { width: 140, height: 24, marginLeft: -40, marginTop: Spacing.XS },
  footer: { padding: Spacing.S },
});
