/*
 * Draws the titled list of plan benefits inside the card offer. Whether the card's ad was seen
 * picks one of two orders of feature keys; these go with the locale maximum and the incentive to
 * `getFeatureListItems`, and each result becomes one row. On opening it logs the same ad flag and
 * maximum that shape the list, so the log also tells which order was used.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { AdFeature } from '@/config/enumerations';
import { selectLocaleMax } from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { getFeatureListItems } from '@/features/plus/upsells/planData';
import { FeatureKey } from '@/features/plus/upsells/planEnums';
import { planUpsellCopy } from '@/features/plus/upsells/planUpsellCopy';
import { useHasSeenAd } from '@/features/shell/device/useHasSeenAd';
import { useAppSelector } from '@/state/hooks';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { useOnOpen } from '@/utils/hooks';

const { CREDIT_BUILDER_CARD, SALARY_ADVANCE, CASHBACK, VIP_SUPPORT, CREDIT_HISTORY_AND_COACHING } =
  FeatureKey;
/**
 * Spread into both orders below, so a change here moves the end of both lists.
 */
const last = [VIP_SUPPORT, CREDIT_HISTORY_AND_COACHING];
/** Whoever came for the card reads of it first. */
const afterAd = [CREDIT_BUILDER_CARD, SALARY_ADVANCE, CASHBACK, ...last];
/**
 * Holds the same five keys as `afterAd`; only the card differs, third here and first there.
 */
const usual = [SALARY_ADVANCE, CASHBACK, CREDIT_BUILDER_CARD, ...last];

/** `incentiveValue`: by how much the card would raise the next advance. */
export function CardFeatureItemList({ incentiveValue }: { incentiveValue?: number | null }) {
  const maxPossibleAmount = useAppSelector(selectLocaleMax);
  const hasSeenCBCAd = useHasSeenAd(AdFeature.CREDIT_BUILDER_CARD);
  useOnOpen(() =>
    logEventDeprecated(AnalyticEvents.CREDIT_BUILDER_CARD_HAS_CARD_AD_ATTRIBUTION, {
      hasSeenCBCAd,
      location: 'BuilderUpsellFeatureItemList',
      maxPossibleAmount,
    }),
  );
  // The titles double as React keys, so two items in one list must not share a title.
  return (
    <View style={styles.list}>
      <Text size={TextSize.HEADLINE} weight={TextWeight.MEDIUM} lineHeight={24}>
        {planUpsellCopy.FEATURE_ITEM_LIST_TITLE}
      </Text>
      {getFeatureListItems(hasSeenCBCAd ? afterAd : usual, maxPossibleAmount, incentiveValue).map(item => (
        <CardFeatureItem key={item.title} {...item} />
      ))}
    </View>
  );
}

type ItemProps = { title: string; text: string; style?: StyleProp<ViewStyle> };

/**
 * The hand is hidden from screen readers, which get only title and text. A given `style` comes
 * after the row's own and wins over it.
 */
export const CardFeatureItem = ({ title, text, style }: ItemProps) => (
  <View style={[styles.item, style]}>
    <Text aria-hidden size={TextSize.LARGE_TITLE} style={styles.hand}>
      👉
    </Text>
    <View style={styles.words}>
      <Text hasRichText size={TextSize.HEADLINE} weight={TextWeight.MEDIUM}>
        {title}
      </Text>
      <Text hasRichText lineHeight={20} color={colors.darkGrey}>
        {text}
      </Text>
    </View>
  </View>
);

/**
 * The words are 275 wide where there is room and shrink on a narrower row instead of running out
 * of it.
 */
const styles = StyleSheet.create({
  list: { gap: Spacing.S },
  item: { flexDirection: 'row', gap: Spacing.XS },
  hand: { marginTop: -8 },
  words: { flexShrink: 1, width: 275 },
});
