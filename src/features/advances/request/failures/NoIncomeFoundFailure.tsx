import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { setSelectedAmount } from '@/features/advances/salaryAdvance/salaryAdvanceActions';
import { selectHighestEligibleAmount } from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { connectBank } from '@/features/money/bankConnect/bankConnectSlice';
import { selectUserCurrencySymbol } from '@/features/profile/user/userSlice';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { eligibilityCopy } from '../eligibilityCopy';
import { ErrorScreenTemplate, errorScreenStyles as styles } from './ErrorScreenTemplate';

const copy = eligibilityCopy.NoIncomeFoundFailure;

/** No pay comes to the account that was chosen. What was on offer before still is. */
export default function NoIncomeFoundFailure({ navigation }: ScreenProps<'NoIncomeFoundFailure'>) {
  const dispatch = useAppDispatch();
  const amount = useAppSelector(selectHighestEligibleAmount);
  const symbol = useAppSelector(selectUserCurrencySymbol);
  const addBank = () => {
    logEventDeprecated(AnalyticEvents.ELIGIBILITY_CHECKLIST_FAILURE_NO_INCOME_FOUND_ADD_NEW_BANK);
    dispatch(connectBank());
  };
  const take = () => {
    logEventDeprecated(AnalyticEvents.ELIGIBILITY_CHECKLIST_FAILURE_NO_INCOME_FOUND_TAKE_MAX_AMOUNT_NOW);
    dispatch(setSelectedAmount(amount ?? 0));
    navigation.navigate(Routes.SalaryAdvancePaymentOptionsScreen);
  };
  return (
    <ErrorScreenTemplate
      imageName={ImageName.DEAD_PIG}
      headingLines={copy.HEADING}
      chatFlow={copy.MESSAGES}
      onClosePress={() => {
        logEventDeprecated(AnalyticEvents.ELIGIBILITY_CHECKLIST_FAILURE_NO_INCOME_FOUND_CLOSE_X_PRESS);
        navigation.pop();
      }}
      buttons={[
        {
          label: copy.PRIMARY_BUTTON,
          style: styles.primaryButton,
          textStyle: styles.primaryButtonText,
          onPress: addBank,
        },
        ...(amount
          ? [
              {
                label: `I’ll take that ${symbol}${amount} right now`,
                style: styles.secondaryButton,
                textStyle: styles.secondaryButtonText,
                onPress: take,
              },
            ]
          : []),
      ]}
    />
  );
}
