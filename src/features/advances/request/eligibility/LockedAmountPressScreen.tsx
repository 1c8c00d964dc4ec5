/*
 * Explains why a pressed amount is locked and offers two ways forward: connect another bank, or
 * take the highest amount available now. The pressed amount comes in through the route and is only
 * displayed, while the highest one comes from the store and is what gets selected. If the highest
 * amount is missing or zero, the offer to take it and the sentence about it disappear together.
 * Connecting and taking both replace this screen, so going back does not return to it.
 */
import { StyleSheet } from 'react-native';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { setSelectedAmount } from '@/features/advances/salaryAdvance/salaryAdvanceActions';
import { selectHighestEligibleAmount } from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button, PrimaryInvertedButton } from '@/ui/buttons/Button';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { scaledValue } from '@/utils/scaledValue';
import { AmountStamp } from '../AmountStamp';
import { eligibilityCopy } from '../eligibilityCopy';

declare module '@/navigation/routes' {
  interface RouteParams {
    /**
     * The amount may be absent or null. Null is turned into undefined before it reaches the stamp,
     * while 0 is passed on as it is.
     */
    LockedAmountPressScreen: { selectedAmount?: number | null };
  }
}

const copy = eligibilityCopy.LockedAmountPressScreen;

/** Somebody has pressed an amount that they can't have yet. */
export default function LockedAmountPressScreen({
  navigation,
  route,
}: ScreenProps<'LockedAmountPressScreen'>) {
  const dispatch = useAppDispatch();
  const leave = useFinishDrawer();
  // Treating a missing amount as 0 lets one test, greater than 0, guard both the second button and
  // the first subtitle.
  const highestEligibleAmount = useAppSelector(selectHighestEligibleAmount) ?? 0;
  // The three events of this screen go through here, so each carries the highest amount as it was
  // at the last render.
  const log = (event: string) => logEventDeprecated(event, { highestEligibleAmount });

  const connect = () => {
    log(AnalyticEvents.LOCKED_AMOUNT_PRESS_SCREEN_CONNECT_ANOTHER_BANK);
    navigation.replace(Routes.ShowYourIncomeScreen);
  };
  const take = () => {
    log(AnalyticEvents.LOCKED_AMOUNT_PRESS_SCREEN_TAKE_HIGHEST_ELIGIBLE);
    // The highest amount is stored, not the one that was pressed: a press on a locked 250 with 100
    // as the highest selects 100. It has to be in the store before the move, because the route is
    // given no params.
    dispatch(setSelectedAmount(highestEligibleAmount));
    navigation.replace(Routes.SalaryAdvancePaymentOptionsScreen);
  };

  return (
    <ScreenTemplate
      hasCloseButton
      onClose={() => leave(() => log(AnalyticEvents.LOCKED_AMOUNT_PRESS_SCREEN_CLOSE_X_PRESS))}
      contentContainerStyle={styles.content}
      footerStyle={styles.footer}
      FixedFooter={
        <>
          <Button testID="primary_button" label={copy.PRIMARY_BUTTON} onPress={connect} />
          {highestEligibleAmount > 0 && (
            <PrimaryInvertedButton
              hasRichText
              label={copy.SECONDARY_BUTTON(highestEligibleAmount)}
              onPress={take}
            />
          )}
        </>
      }
    >
      <AmountStamp
        isStill
        locked
        stampColor={rebrandColors.purple}
        amount={route.params?.selectedAmount ?? undefined}
        scale={0.65}
        customStyle={{ hasShadow: true }}
      />
      <Text centered weight={TextWeight.BOLD} size={scaledValue(24)} style={styles.title}>
        {copy.TITLE}
      </Text>
      {highestEligibleAmount > 0 && (
        <Text hasRichText centered size={TextSize.BODY} lineHeight={24}>
          {copy.SUBTITLE_1(highestEligibleAmount)}
        </Text>
      )}
      <Text hasRichText centered size={TextSize.BODY} lineHeight={24}>
        {copy.SUBTITLE_2}
      </Text>
    </ScreenTemplate>
  );
}

/**
 * flexGrow lets short content fill the height, so that it can be centred vertically, and still
 * lets long content grow and scroll.
 */
const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.S,
    padding: Spacing.M,
  },
  title: { marginTop: Spacing.M },
  footer: { gap: Spacing.XS, padding: Spacing.S },
});
