/*
 * Fills the blue band of the card offer with a headline and an optional line below it, over large
 * tilted words of which only the outlines show. The words are decoration, hidden from screen
 * readers and placed absolutely, so they take no room from the text. The headline fades in over
 * them after a short delay.
 */
import { StyleSheet, View } from 'react-native';
import { planUpsellCopy } from '@/features/plus/upsells/planUpsellCopy';
import { Moving } from '@/ui/animation/Moving';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { HeaderOutline } from '@/ui/text/HeaderOutline';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { scaleWidth } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';

/** On a narrow phone the cross stands beside it. */
const SIZE = scaleWidth(38, TextSize.PAGE_TITLE);

type Props = { header: string; subheader?: string; isTestSide?: boolean };

/** What the offer says first, on blue, over the outlines of other words. */
export function CardUpsellScreenHeader({ header, subheader, isTestSide }: Props) {
  // Only the text in front is pushed down by the safe area; the outlined words keep their fixed
  // place.
  const { top } = useSafeArea();
  // The outlined words come first so that the headline is drawn over them. Their fill is the same
  // blue the offer gives the band, which leaves just the strokes visible.
  return (
    <>
      <HeaderOutline
        strokeWidth={1}
        strokeColor={isTestSide ? rebrandColors.greenTint1 : rebrandColors.white}
        style={styles.behind}
        headerProps={{
          'aria-hidden': true,
          uppercase: true,
          weight: HeaderWeight.BLACK,
          size: 67,
          lineHeight: 63,
          numberOfLines: 2,
          color: rebrandColors.blue,
          style: styles.outlined,
        }}
      >
        {planUpsellCopy.BACKGROUND_TEXT_NO_LINE_BREAK}
      </HeaderOutline>
      <Moving motion="fadeIn" delay={700} style={[styles.front, { paddingTop: top + Spacing.S }]}>
        <View style={styles.header}>
          <Header
            hasRichText
            centered
            uppercase
            weight={HeaderWeight.BOLD}
            size={SIZE}
            lineHeight={SIZE}
            color={rebrandColors.white}
          >
            {header}
          </Header>
        </View>
        {subheader && (
          <Text centered color={rebrandColors.white}>
            {subheader}
          </Text>
        )}
      </Moving>
    </>
  );
}

/**
 * The height of 126 is two lines of 63, matching `numberOfLines`. The header's minimum height
 * keeps the subheader from moving up under a short headline.
 */
const styles = StyleSheet.create({
  behind: {
    position: 'absolute',
    top: 60,
    left: -105,
    width: 700,
    height: 126,
    opacity: 0.5,
    transform: [{ rotate: '-20deg' }],
  },
  outlined: { width: 700 },
  front: { paddingHorizontal: Spacing.S },
  header: { minHeight: 96 },
});
