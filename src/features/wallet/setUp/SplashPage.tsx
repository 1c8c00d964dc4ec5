import { type ReactNode, useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useAppDispatch } from '@/state/hooks';
import { triggerHapticFeedback } from '@/state/shared/actions';
import type { ImageName } from '@/ui/pictures/generated/pictureTable';
import { ScreenEmojis } from '@/ui/pictures/ScreenEmojis';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { AnimationDurations } from '@/ui/tokens/durations';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';

type Props = {
  backgroundColor: string;
  heading: string;
  /** Of the heading, where the phone has room for it. */
  size: number;
  lineHeight: number;
  weight?: HeaderWeight;
  text?: string;
  picture: { name: ImageName; width: number; height: number };
  /** From the top left corner of a page of 414 × 896 points. */
  places: readonly { x: number; y: number }[];
  /** Each picture can be felt as it comes in. */
  hasHaptics?: boolean;
  /** The buttons. */
  children: ReactNode;
};

const PAGE = { width: 414, height: 896 };
/** What the button takes, and the text above it. */
const FOOTER = 100;
const TEXT = 90;
/** Of a capital letter, as a part of the font's size. */
const LETTER_WIDTH = 0.46;

/** A page in one colour with a heading as large as the phone allows, and pictures that bounce in around it. */
export function SplashPage({
  backgroundColor,
  heading,
  size,
  lineHeight,
  weight = HeaderWeight.BOLD,
  text,
  picture,
  places,
  hasHaptics,
  children,
}: Props) {
  const dispatch = useAppDispatch();
  const { width, height } = useWindowDimensions();
  const { top, bottom } = useSafeArea();
  const count = hasHaptics ? places.length : 0;
  useEffect(() => {
    const timers = Array.from({ length: count }, (_, index) =>
      setTimeout(() => dispatch(triggerHapticFeedback('impact')), index * AnimationDurations.short),
    );
    return () => timers.forEach(clearTimeout);
  }, [count, dispatch]);

  const lines = heading.split('\n');
  const longest = Math.max(...lines.map(({ length }) => length));
  const room = height - top - bottom - Spacing.XXL - FOOTER - (text ? TEXT : 0);
  const scale = Math.min(
    1,
    room / (lines.length * lineHeight),
    (width - 2 * Spacing.S) / (longest * LETTER_WIDTH * size),
  );
  const shrink = Math.min(1, width / PAGE.width);

  return (
    <ScreenTemplate
      templateType={TemplateTypes.FULLSCREEN}
      hasCloseButton
      style={{ backgroundColor }}
      FixedFooter={children}
    >
      <View style={[styles.pictures, StyleSheet.absoluteFill]} aria-hidden>
        <ScreenEmojis
          name={picture.name}
          width={picture.width * shrink}
          height={picture.height * shrink}
          emojis={places.map(({ x, y }) => ({
            x: (x * width) / PAGE.width,
            y: (y * height) / PAGE.height,
          }))}
        />
      </View>
      <View style={[styles.content, { paddingTop: top + Spacing.L, paddingBottom: FOOTER + bottom }]}>
        <Header centered size={size * scale} lineHeight={lineHeight * scale} weight={weight}>
          {heading}
        </Header>
        {text && (
          <Text centered size={TextSize.BODY} lineHeight={18}>
            {text}
          </Text>
        )}
      </View>
    </ScreenTemplate>
  );
}

const styles = StyleSheet.create({
  pictures: { overflow: 'hidden', pointerEvents: 'none' },
  content: { flex: 1, justifyContent: 'center', gap: Spacing.S, paddingHorizontal: Spacing.S },
});
