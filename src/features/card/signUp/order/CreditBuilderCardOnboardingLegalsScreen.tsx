/*
 * Stands in front of the legal page and decides whether it can be shown. It reads the planned
 * top-up from the params and either replaces itself with the page that asks for an amount, or
 * passes the amount on to Legals in trimmed form.
 */
import { TopUpFrequency } from '@/features/card/state/cardEnums';
import { selectIsCreatingAccount } from '@/features/card/state/cardSelectors';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { useAppSelector } from '@/state/hooks';
import { useToday } from '@/state/useToday';
import { formatISODate } from '@/utils/dates';
import { useOnChange } from '@/utils/hooks';
import { trimmedNumber } from '@/utils/money';
import { toDollars } from '../topup/topupRules';
import { useFirstTopupRoute } from '../useFirstTopupRoute';
import { Legals } from './Legals';

declare module '@/navigation/routes' {
  interface RouteParams {
    CreditBuilderCardOnboardingLegalsScreen: {
      /** Whole dollars, as typed. */
      topupAmount?: string;
      /**
       * Treated as one-off when left out.
       */
      topupFrequency?: TopUpFrequency;
      /** "YYYY-MM-DD". Without it the money moves at once. */
      scheduledTopupDate?: string;
    };
  }
}

/** Whoever comes here without an amount, or after its day has passed, chooses one first. */
export default function CreditBuilderCardOnboardingLegalsScreen({
  navigation,
  route: { params = {} },
}: ScreenProps<'CreditBuilderCardOnboardingLegalsScreen'>) {
  useToday();
  const amountPage = useFirstTopupRoute();
  const isOrdering = useAppSelector(selectIsCreatingAccount);
  const { topupAmount, scheduledTopupDate, topupFrequency = TopUpFrequency.ONE_OFF } = params;
  // Dates written year first sort as text in the order of time, so a plain comparison is enough.
  // Today compares as equal and hasn't passed.
  const hasPassed = scheduledTopupDate !== undefined && scheduledTopupDate < formatISODate(new Date());
  // An order under way keeps the page in place, even if midnight passes meanwhile and makes the
  // date old.
  const isToGo = !isOrdering && (topupAmount === undefined || hasPassed);
  // Replacing, unlike navigating, leaves no entry behind, so going back doesn't land here and
  // redirect again. The hook has to stay above the early return, as React needs the same hooks on
  // each render.
  useOnChange(() => {
    if (isToGo) navigation.replace(amountPage);
  }, [isToGo]);
  if (isToGo) return null;
  // The fallback is reached only while an order is under way without an amount; otherwise the line
  // above has already returned.
  const dollars = toDollars(topupAmount ?? '');
  return <Legals topupAmount={trimmedNumber(dollars)} {...{ scheduledTopupDate, topupFrequency }} />;
}
