import { AsyncJobErrorType } from '@/api/jobEnumerations';
import type { buildAsyncJobErrors } from '@/api/jobErrors';
import { PaymentStatus } from '@/config/enumerations';
import { RegistrationFlowStageName } from '@/features/profile/stages/registrationFlowIds';
import { getStage } from '@/features/profile/stages/registrationFlowStageHelpers';
import { type RouteName, Routes } from '@/navigation/routes';
import { number } from '@/utils/money';
import type { CreditBuilderCardCashback } from './cardRecords';

/** In dollars. */
export const TOPUP_PER_TRANSACTION_FEE = 0.3;
export const TOPUP_PERCENTAGE_FEE = 0.01;
/** What somebody spends in a month for each dollar of cashback. */
export const CASHBACK_SPEND_AMOUNT_PER_UNLOCK = 100;

/** What it costs to have money from a debit card at once. */
export const calculateTopupExpressFee = (amount: number): string =>
  number(amount * TOPUP_PERCENTAGE_FEE + TOPUP_PER_TRANSACTION_FEE);

/** "14.99" as "14" and ".99". */
export function breakDownPrice(price?: string): { dollars?: string; cents?: string } {
  if (!price) return {};
  const [dollars = ''] = price.split('.');
  return { dollars, cents: price.slice(dollars.length) };
}

const toAmount = (text?: string) => Number.parseFloat(text ?? '') || 0;
const percentage = (part: number, whole: number) => (part && whole ? Math.round((part / whole) * 100) : 0);

export const cashbackMaximumSpend = ({ cashbackCap }: CreditBuilderCardCashback) =>
  toAmount(cashbackCap) * CASHBACK_SPEND_AMOUNT_PER_UNLOCK;
export const percentageCashbackUsed = ({ cashbackValue, cashbackCap }: CreditBuilderCardCashback) =>
  percentage(toAmount(cashbackValue), toAmount(cashbackCap));
export const percentageCashbackSpendUsed = (cashback: CreditBuilderCardCashback) =>
  percentage(toAmount(cashback.totalSpent), cashbackMaximumSpend(cashback));
/** The marks between the parts of the bar; one at least. */
export const numberOfCashbackNotches = ({ cashbackCap }: CreditBuilderCardCashback) =>
  cashbackCap ? Math.max(Math.ceil(toAmount(cashbackCap)) - 1, 1) : 0;

type Texts = Record<string, string>;
type AsyncJobError = ReturnType<typeof buildAsyncJobErrors>[number];

export const getErrorMessage = (key: string, otherwise: string, texts: Texts) =>
  Object.hasOwn(texts, key) ? texts[key]! : otherwise;

export const mapAsyncErrorsToInputFieldErrors = (errors: AsyncJobError[], otherwise: string, texts: Texts) =>
  errors.flatMap(error =>
    error.type === AsyncJobErrorType.FORM_ERROR
      ? [{ fieldName: error.field, errorMessage: getErrorMessage(error.message, otherwise, texts) }]
      : [],
  );

const { PAYMENT_DETAILS_AND_SUBSCRIPTION } = RegistrationFlowStageName;

/** Where both are one step, it leads to the plans for whoever has a card on file, and else to a card first. */
export function mergePaymentSubscriptionTestItems<Item extends { key: string; onPressGoToRoute?: RouteName }>(
  items: Item[],
  flow: Parameters<typeof getStage>[0],
): Item[] {
  const hasCard = getStage(flow, PAYMENT_DETAILS_AND_SUBSCRIPTION)?.inputs?.status === PaymentStatus.ACTIVE;
  const onPressGoToRoute = hasCard
    ? Routes.CreditBuilderCardOnboardingSubscribeScreen
    : Routes.CreditBuilderCardOnboardingAddSubscriptionCardScreen;
  return items.map(item =>
    item.key === PAYMENT_DETAILS_AND_SUBSCRIPTION ? { ...item, onPressGoToRoute } : item,
  );
}
