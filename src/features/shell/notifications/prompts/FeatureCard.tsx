/*
 * Draws one offer as a rounded card, its title over its description, and stamps a badge on the
 * upper right corner when the feature brings a label. The label also decides the layout: with one,
 * both texts keep clear of the stamp on their right. The card holds no state, so what it shows
 * follows from its props alone.
 */
import { StyleSheet, View } from 'react-native';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';

/**
 * An empty badgeLabel counts as a missing one: no stamp, and text over the full width.
 */
export type Feature = { title: string; description: string; badgeLabel?: string };

/** One thing of what is offered. A badge lies over its corner. */
export function FeatureCard({ title, description, badgeLabel }: Feature) {
  // Boolean() keeps an empty label from ending up as a bare string in the View; React Native takes
  // strings only inside Text.
  return (
    <View style={styles.item}>
      <Text
        size={TextSize.BODY}
        lineHeight={24}
        weight={TextWeight.SEMIBOLD}
        color={rebrandColors.bullishBlue}
        style={Boolean(badgeLabel) && styles.besideBadge}
      >
        {title}
      </Text>
      <Text hasRichText lineHeight={20} style={Boolean(badgeLabel) && styles.besideBadge}>
        {description}
      </Text>
      {Boolean(badgeLabel) && (
        <View style={styles.badge}>
          <View style={StyleSheet.absoluteFill}>
            <SVGComponent
              name={SVGName.BADGE_STAMP}
              width={92}
              height={92}
              fillColor={rebrandColors.blueTint1}
              strokeColor={rebrandColors.blueTint1}
            />
          </View>
          <Header
            hasRichText
            centered
            uppercase
            weight={HeaderWeight.BOLD}
            size={16}
            lineHeight={16}
            color={rebrandColors.white}
          >
            {badgeLabel!}
          </Header>
        </View>
      )}
    </View>
  );
}

/**
 * Of the 92 by 92 stamp, 25 hang past the right edge and 20 above the top, where the card's hidden
 * overflow cuts them off.
 */
const styles = StyleSheet.create({
  item: {
    gap: Spacing.XXS,
    padding: Spacing.S,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: rebrandColors.surfaceDisabled,
  },
  besideBadge: { marginRight: 56 },
  badge: {
    position: 'absolute',
    top: -20,
    right: -25,
    width: 92,
    height: 92,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
