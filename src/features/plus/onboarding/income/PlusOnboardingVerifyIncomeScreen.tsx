/*
 * Shows whether income was found on the user's accounts in the last 30 days, lists those accounts
 * and leads on to the eligibility check. One flag, lacksIncome, decides both the picture and where
 * the main button goes: straight to the check, or first to a modal that suggests adding an
 * account. The flag is worked out from the store on every render, so the page changes by itself
 * when a new account brings income.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { selectHasNoBanks } from '@/features/money/accounts/accountSelectors';
import { connectBank } from '@/features/money/bankConnect/bankConnectSlice';
import { PlaidIntent } from '@/features/money/bankConnect/plaidApi';
import { getLast30DaysIncomeByAccount } from '@/features/money/income/incomeActions';
import { selectHasLast30DaysIncomeDetected } from '@/features/money/income/incomeSelectors';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useFetch } from '@/state/fetches';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { colorRoles } from '@/ui/tokens/colors';
import { Shadows, shadows } from '@/ui/tokens/shadows';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { scaledValue } from '@/utils/scaledValue';
import { checkParams, noteEntryPoint } from '../eligibilityCheck';
import { plusOnboardingCopy } from '../plusOnboardingCopy';
import { useExitPlusFlow } from '../useExitPlusFlow';
import { AccountWithIncomeList } from './AccountWithIncomeList';

const route = Routes.PlusOnboardingVerifyIncomeScreen;
const copy = plusOnboardingCopy[route];
const logTapped = logActionEvent(AnalyticsEventAction.TAPPED, route);

/** Shows which pay was found on the user's accounts: the more, the higher the advance. */
export default function PlusOnboardingVerifyIncomeScreen({
  navigation,
}: ScreenProps<'PlusOnboardingVerifyIncomeScreen'>) {
  const dispatch = useAppDispatch();
  const exit = useExitPlusFlow();
  // False also means that nothing has been loaded yet, so it says little without isKnown below.
  const hasIncome = useAppSelector(selectHasLast30DaysIncomeDetected);
  // The list of steps has asked for it. Until the answer is there, nobody is told that they have none.
  const isKnown = useFetch([getLast30DaysIncomeByAccount.request()]).state === 'fetched';
  const hasNoBanks = useAppSelector(selectHasNoBanks);
  // Without banks the answer is clear and no fetch is waited for. With banks it takes a finished
  // fetch that found nothing. While the fetch is still running, or if it fails, this is false and
  // the button leads straight to the check.
  const lacksIncome = hasNoBanks || (isKnown && !hasIncome);
  const check = () => {
    if (lacksIncome) {
      // Returns before the entry point is set and the tap is logged: the user may still choose to
      // add an account. The modal does both itself if they go on.
      navigation.navigate(Routes.PlusOnboardingVerifyIncomeContinueWithoutIncomeModal);
      return;
    }
    // Must come before the navigation, as the check reads it when its page opens.
    dispatch(noteEntryPoint());
    logTapped('button_check_my_eligibility');
    navigation.navigate(Routes.CheckingEligibilityScreen, checkParams);
  };
  // The user stays on this page, and what the new account brings reaches it through the store.
  const addAccount = () => {
    logTapped('button_add_another_income_account');
    dispatch(connectBank({ plaidIntent: PlaidIntent.DWOLLA_WALLET }));
  };

  return (
    <ScreenTemplate
      hasBackButton
      hasCloseButton
      onClose={exit}
      contentContainerStyle={styles.content}
      footerStyle={styles.footer}
      FixedFooter={
        <>
          <Button label={copy.BUTTON_CHECK_ELIGIBILITY} onPress={check} />
          <SecondaryButton label={copy.BUTTON_ADD_ACCOUNT} onPress={addAccount} />
        </>
      }
    >
      <Header centered uppercase weight={HeaderWeight.BOLD} size={TextSize.PAGE_TITLE} lineHeight={48}>
        {copy.HEADER}
      </Header>
      <View style={styles.picture}>
        <Image
          name={lacksIncome ? ImageName.CALENDAR_SHEET_PIGGY : ImageName.CALENDAR_SHEET_COINS}
          width={scaledValue(350)}
          height={scaledValue(190)}
          resizeMode="contain"
        />
        {lacksIncome && (
          <View style={styles.label}>
            <Header
              centered
              uppercase
              weight={HeaderWeight.BOLD}
              size={TextSize.LARGE_TITLE}
              color={colorRoles.content.secondary}
              style={styles.noIncome}
            >
              {copy.NO_INCOME_FOUND}
            </Header>
          </View>
        )}
      </View>
      <AccountWithIncomeList />
      <View style={styles.hint}>
        <Text lineHeight={20}>{copy.INCOME_HINT}</Text>
      </View>
    </ScreenTemplate>
  );
}

/**
 * The label is taken out of the layout and laid over the lower edge of the picture, so showing it
 * moves nothing else. Before scaling, the box is 240 high and the image 190, which leaves 25 free
 * above and below when centred.
 */
const styles = StyleSheet.create({
  content: { gap: Spacing.S, padding: Spacing.S },
  picture: { height: scaledValue(240), alignItems: 'center', justifyContent: 'center' },
  label: {
    position: 'absolute',
    bottom: Spacing.XXS,
    paddingHorizontal: Spacing.S,
    borderRadius: Radii.XL,
    backgroundColor: colorRoles.background.primary,
    ...shadows[Shadows.Depth02],
  },
  noIncome: { letterSpacing: -1 },
  hint: { padding: Spacing.S, borderRadius: Radii.L, backgroundColor: colorRoles.background.lightAccent },
  footer: { gap: Spacing.XXS, backgroundColor: colorRoles.background.primary },
});
