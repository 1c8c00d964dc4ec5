import type { StyleProp, ViewStyle } from 'react-native';
import { getSubscriptionPlans } from '@/features/plus/subscription/subscriptionActions';
import { selectSubscriptionMonthlyAmount } from '@/features/plus/subscription/subscriptionSlice';
import { useFetch } from '@/state/fetches';
import { useAppSelector } from '@/state/hooks';
import { ErrorBlock } from '@/ui/notices/ErrorBlock';

const NOT_FETCHED = 'The price didn’t load. Tap to try again';
const plansRequest = getSubscriptionPlans.request();

/** Says of an offer that names no price why that is. Nothing as long as there is one. */
export function MissingPrice({ style }: { style?: StyleProp<ViewStyle> }) {
  const amount = useAppSelector(selectSubscriptionMonthlyAmount);
  const { state, askAgain } = useFetch([plansRequest]);
  if (amount || state !== 'failed') return null;
  return <ErrorBlock msg={NOT_FETCHED} onPress={askAgain} style={style} />;
}
