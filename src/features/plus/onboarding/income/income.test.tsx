/*
 * Runs the income page inside the whole app against a test backend. The cases cover pay that was
 * found, a user without any, and an income request that fails at first. Two of them set the
 * experiment's side in `given` and come through the checklist, while the newcomer is opened on the
 * page directly.
 */
import { experimentSides } from '@backend/shell/environment';
import { screen } from '@testing-library/react-native';
import { openApp } from '@/app/testing/openApp';
import { navigationRef } from '@/navigation/navigationRefs';

const PAGE = 'PlusOnboardingVerifyIncomeScreen';
/**
 * Names of the root routes, bottom first. The root state must exist, so the app has to be open
 * before the call.
 */
const stack = () => navigationRef.getRootState()!.routes.map(({ name }) => name);

it('shows the pay that was found, and checks at once', async () => {
  const app = await openApp({
    signedInAs: 'spender',
    given: backend => {
      experimentSides(backend).plus_onboarding_income_verification = 'b_side';
    },
  });
  await app.open('PlusOnboardingChecklistScreen');
  await app.wait(1000);
  await app.press('See if you’re eligible');
  await app.wait(1000);
  expect(app.route()?.name).toBe(PAGE);
  // Any dollar amount passes, such as '$1,234.50 income in the last 30 days', so the test does not
  // hang on the sum in the test data.
  expect(screen.getByText(/^\$[\d,.]+ income in the last 30 days$/)).toBeTruthy();
  expect(screen.queryByText('No income found')).toBeNull();
  await app.press('Check my eligibility');
  expect(app.route()?.name).toBe('CheckingEligibilityScreen');
});

it('asks whoever has no pay for another account first', async () => {
  const app = await openApp({ signedInAs: 'newcomer', at: PAGE });
  expect(screen.getByText('No income found')).toBeTruthy();
  expect(screen.queryByText('Found from your checking accounts')).toBeNull();
  await app.press('Check my eligibility');
  await app.wait(500);
  await app.press('Continue anyway');
  await app.wait(1000);
  // The question about another account leaves no route of its own behind.
  expect(stack()).toEqual(['ScreenTabNavigator', PAGE, 'CheckingEligibilityScreen']);
  expect(app.state().salaryAdvance.journeyData?.entryPoint).toBe(
    'salary_advance_plus_onboarding_checklist_select_main_account',
  );
});

it('says nothing of pay, and asks for no other account, before the answer is there', async () => {
  const app = await openApp({
    signedInAs: 'spender',
    given: backend => {
      experimentSides(backend).plus_onboarding_income_verification = 'b_side';
      // Only the first request fails, so a later one can still bring the income within the five
      // seconds waited below.
      backend.force('api/v1/overdraft_protection/income', 'error', { times: 1 });
    },
  });
  await app.open('PlusOnboardingChecklistScreen');
  await app.wait(500);
  await app.open(PAGE);
  expect(screen.queryByText('No income found')).toBeNull();
  await app.wait(5000);
  expect(app.state().income.last30DaysIncomeByAccount.incomeDetected).toBe(true);
});
