/*
 * Answers a user who has no other account to connect, either with the amount they can take or with
 * a locked stamp and a way to ask why. The flag `eligible` steers the copy, the stamp, the buttons
 * and the events, so they change together. The main button leads on to the payment options or back
 * to the income question, and replaces this screen in both cases. The second button and the close
 * button both end in the help flow.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { setSelectedAmount } from '@/features/advances/salaryAdvance/salaryAdvanceActions';
import {
  selectEligible,
  selectHighestEligibleAmount,
  selectSelectedAmount,
} from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { selectUserFirstName } from '@/features/profile/user/userSlice';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button, PrimaryInvertedButton } from '@/ui/buttons/Button';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { scaledValue } from '@/utils/scaledValue';
import { skulls } from '../AmountCard';
import { AmountStamp } from '../AmountStamp';
import { eligibilityCopy } from '../eligibilityCopy';
import { useHelpFlow } from '../useHelpFlow';
import { EligibilityChecklist } from './EligibilityChecklist';
import { useBuildEligibilityChecklistItems } from './useBuildEligibilityChecklistItems';

const copy = eligibilityCopy.IDontHaveAnotherAccountFailure;

/** There is no other account: the amount on offer, or why there is none. */
export default function IDontHaveAnotherAccountFailure({
  navigation,
}: ScreenProps<'IDontHaveAnotherAccountFailure'>) {
  const dispatch = useAppDispatch();
  const askWhy = useHelpFlow('why_not_eligible');
  // A missing amount becomes 0 here, so the comparison, the copy and the stamp below always have a
  // number to work with.
  const highestEligibleAmount = useAppSelector(selectHighestEligibleAmount) ?? 0;
  const isEligible = Boolean(useAppSelector(selectEligible));
  // Being eligible is not enough: there must be something to take. An eligible user whose highest
  // amount is 0 gets the locked stamp, the second button and the try-again path, just like an
  // ineligible one.
  const eligible = isEligible && highestEligibleAmount > 0;
  const selectedAmount = useAppSelector(selectSelectedAmount);
  const firstName = useAppSelector(selectUserFirstName);
  // The list gets the plain eligibility and not the stricter flag above, so completed steps can
  // still be ticked when the amount is 0.
  const items = useBuildEligibilityChecklistItems(isEligible);

  const goOn = () => {
    // A choice already in the store is kept; only a missing or zero one is filled in. With 50
    // selected and 100 the highest, 50 stays. This runs before the branch because the payment
    // options route is given no amount.
    if (!selectedAmount) dispatch(setSelectedAmount(highestEligibleAmount));
    if (eligible) {
      logEventDeprecated(
        AnalyticEvents.ELIGIBILITY_CHECKLIST_FAILURE_ELIGIBLE_NO_OTHER_ACCOUNT_TAKE_HIGHEST_ELIGIBLE_NOW,
        { eligible, highestEligibleAmount },
      );
      navigation.replace(Routes.SalaryAdvancePaymentOptionsScreen);
    } else {
      logEventDeprecated(AnalyticEvents.ELIGIBILITY_CHECKLIST_FAILURE_INELIGIBLE_NO_OTHER_ACCOUNT_TRY_AGAIN, {
        eligible,
      });
      navigation.replace(Routes.ShowYourIncomeScreen);
    }
  };
  // Reached only from the second button, which is drawn when `eligible` is false, so the event
  // carries false each time.
  const explain = () => {
    logEventDeprecated(
      AnalyticEvents.ELIGIBILITY_CHECKLIST_FAILURE_INELIGIBLE_NO_OTHER_ACCOUNT_WHY_NOT_ELIGIBLE,
      { eligible },
    );
    askWhy();
  };
  // Closing does not simply leave: it opens the same help flow as the second button, but under its
  // own event, so the two presses can be told apart.
  const close = () => {
    logEventDeprecated(AnalyticEvents.ELIGIBILITY_CHECKLIST_FAILURE_NO_OTHER_ACCOUNT_CLOSE_X_PRESS, {
      eligible,
      highestEligibleAmount,
    });
    askWhy();
  };

  // The stamp is drawn even for an amount of 0, then locked and covered with skulls. Unlike the
  // checklist screen, this page has no case that hides it.
  return (
    <ScreenTemplate
      hasCloseButton
      onClose={close}
      contentContainerStyle={styles.content}
      footerStyle={styles.footer}
      FixedFooter={
        <>
          <Button
            hasRichText
            testID="primary_button"
            label={copy.PRIMARY_BUTTON(eligible, highestEligibleAmount)}
            onPress={goOn}
          />
          {!eligible && <PrimaryInvertedButton label={copy.SECONDARY_BUTTON} onPress={explain} />}
        </>
      }
    >
      <View style={styles.top}>
        <Header
          hasRichText
          weight={HeaderWeight.BLACK}
          size={scaledValue(36)}
          lineHeight={scaledValue(40)}
          style={styles.title}
        >
          {copy.TITLE(eligible, firstName)}
        </Header>
        <AmountStamp
          isStill
          stampColor={eligible ? rebrandColors.blueTint3 : rebrandColors.purple}
          amount={highestEligibleAmount}
          locked={!eligible}
          scale={0.65}
          icons={eligible ? undefined : skulls}
          customStyle={{ hasShadow: true }}
        />
      </View>
      <Text hasRichText centered size={TextSize.BODY} lineHeight={24}>
        {copy.SUBTITLE(eligible, highestEligibleAmount)}
      </Text>
      <EligibilityChecklist items={items} />
    </ScreenTemplate>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacing.M, padding: Spacing.S },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flex: 1 },
  footer: { gap: Spacing.XS, padding: Spacing.S },
});
