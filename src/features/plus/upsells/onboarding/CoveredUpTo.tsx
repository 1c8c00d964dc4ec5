/*
 * Renders the headline of an offer, alone or beneath the name of a plan. Callers pass the wording
 * as a function, and the amount put into it comes from the store.
 */
import { StyleSheet, View } from 'react-native';
import { selectLocaleMax } from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { useAppSelector } from '@/state/hooks';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { scaledValue } from '@/utils/scaledValue';

/**
 * The size is given unscaled and serves as line height too.
 */
type Props = { text: (localeMax: string | number) => string; size?: number };

/** Which plan it is, over what it brings. */
export const OfferHeading = ({ plan, ...offer }: Props & { plan: string }) => (
  <View style={styles.heading}>
    <Header uppercase size={22} weight={HeaderWeight.BOLD} color={rebrandColors.white}>
      {plan}
    </Header>
    <CoveredUpTo {...offer} />
  </View>
);

/** The headline of an offer: the largest advance that there is, once it is known. */
export function CoveredUpTo({ text, size = 64 }: Props) {
  const localeMax = useAppSelector(selectLocaleMax);
  // Null, undefined, zero and an empty string all end here, so `text` is never called without an
  // amount. Inside OfferHeading the plan's name then stands alone.
  if (!localeMax) return null;
  return (
    <Header
      hasRichText
      uppercase
      centered
      weight={HeaderWeight.BOLD}
      size={scaledValue(size)}
      lineHeight={scaledValue(size)}
      color={rebrandColors.white}
      style={{ maxWidth: scaledValue(340) }}
    >
      {text(localeMax)}
    </Header>
  );
}

const styles = StyleSheet.create({ heading: { alignItems: 'center', gap: Spacing.XXS } });
