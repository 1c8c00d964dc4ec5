/*
 * Lays out a full-screen page with a large heading, pictures of gauges behind it, and chat bubbles
 * above the caller's buttons in a fixed footer. The heading's line height is worked out first,
 * from the wanted height, the room above the footer and the width of the longest line. The font
 * size follows from it in a fixed proportion, and the same room decides which gauges are shown.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ChatBubbles } from '@/ui/bubbles/ChatBubbles';
import { Image } from '@/ui/pictures/Image';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';

/**
 * Offsets count from the content's edges. Widths must differ within one page, because they serve
 * as React keys.
 */
type GaugePicture = { width: number; height: number; top: number; left?: number; right?: number };

type Props = {
  /**
   * Line breaks in the text decide the lines; the sizes below are worked out so that none should
   * need to wrap.
   */
  header: string;
  /** The height of a line, where the phone has room for it. */
  lineHeight: number;
  bubbles: string[];
  gauges: GaugePicture[];
  hasCloseButton?: boolean;
  /** The buttons. */
  children: ReactNode;
};

/**
 * The size that goes with the full line height; a shorter line shrinks the font by the same
 * factor.
 */
const FONT_SIZE = 90;
/** What bubbles and buttons take below the heading, of which a third is text. */
const FOOTER = 330;
/**
 * A third of 330 is 110, the part of the footer that grows with the user's font setting.
 */
const FOOTER_TEXT = FOOTER / 3;
/** Of a capital letter, as a part of the font's size. */
const LETTER_WIDTH = 0.48;

/** A dark page with a heading as large as the phone allows. */
export function Poster({ header, lineHeight, bubbles, gauges, hasCloseButton, children }: Props) {
  const { width, height, fontScale } = useWindowDimensions();
  const { top } = useSafeArea();
  const words = header.split('\n');
  const longest = Math.max(...words.map(({ length }) => length));
  // The largest font size at which the longest line still fits between the side paddings. With 358
  // points between them and 10 letters, it is 358 / 4.8, or about 74.6.
  const widestSize = (width - 2 * Spacing.S) / (longest * LETTER_WIDTH);
  // With a height of 800, a top inset of 50 and a font scale of 1.5, this is 800 - 50 - 330 - 55 =
  // 365.
  const room = height - top - FOOTER - FOOTER_TEXT * (fontScale - 1);
  // The tightest of three limits wins: the wanted height, an equal share of the room, and the
  // height that belongs to the widest font. For a wanted 85, four lines in 365 points allow 91.25,
  // but a widest size of 74.6 allows only about 70.5. The font size below then comes back to 74.6.
  const line = Math.min(lineHeight, room / words.length, (widestSize * lineHeight) / FONT_SIZE);
  // A gauge is dropped when its middle lies at or below the room, where the footer would cover it.
  // With a room of 365, one at top 340 and 70 high has its middle at 375 and is left out.
  return (
    <ScreenTemplate
      templateType={TemplateTypes.FULLSCREEN}
      hasCloseButton={hasCloseButton}
      closeButtonSvgStyle={{ backgroundColor: rebrandColors.white }}
      style={styles.page}
      footerStyle={styles.footer}
      FixedFooter={
        <>
          <ChatBubbles animateBubbles initialDelay={AnimationDurations.long} messages={bubbles} />
          {children}
        </>
      }
    >
      <View style={[styles.content, { paddingTop: top + Spacing.L }]}>
        {gauges
          .filter(gauge => gauge.top + gauge.height / 2 < room)
          .map(({ top: distance, left, right, ...size }) => (
            <Image
              key={size.width}
              name="pressureGauge"
              {...size}
              style={[styles.gauge, { top: distance, left, right }]}
            />
          ))}
        <Header
          uppercase
          weight={HeaderWeight.BLACK}
          size={(FONT_SIZE * line) / lineHeight}
          lineHeight={line}
          color={rebrandColors.white}
        >
          {header}
        </Header>
      </View>
    </ScreenTemplate>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: rebrandColors.naughtyNavy },
  content: { flex: 1, paddingHorizontal: Spacing.S },
  gauge: { position: 'absolute' },
  footer: { gap: Spacing.XS },
});
