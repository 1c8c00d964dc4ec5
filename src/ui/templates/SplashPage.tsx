import { type ReactNode, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useAppDispatch } from '@/state/hooks';
import { triggerHapticFeedback } from '@/state/shared/actions';
import { ImageName, screenPictures } from '@/ui/pictures/generated/pictureTable';
import { ScreenEmojis } from '@/ui/pictures/ScreenEmojis';
import { fittingSize } from '@/ui/text/fittingSize';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';
import { NAV_BAR_HEIGHT } from './measures';
import { ScreenTemplate, TemplateTypes } from './ScreenTemplate';

type Props = {
  backgroundColor: string;
  /** Of the texts; black unless given. */
  color?: string;
  heading: string;
  /** Of the heading, where the phone has room for it. */
  size: number;
  lineHeight: number;
  weight?: HeaderWeight;
  uppercase?: boolean;
  isLeftAligned?: boolean;
  text?: string;
  picture?: { name: ImageName; width: number; height: number };
  /** From the top left corner of a page of 414 × 896 points. */
  places?: readonly { x: number; y: number }[];
  /** Each picture can be felt as it comes in. */
  hasHaptics?: boolean;
  /** Other pictures, behind the texts. */
  Pictures?: ReactNode;
  /** More than a text, under the heading. What the phone has no room for can be scrolled to. */
  Middle?: ReactNode;
  hasCloseButton?: boolean;
  onClose?: () => void;
  /** Stands over the buttons. */
  footerText?: string;
  /** The buttons. */
  children?: ReactNode;
};

const PAGE = { width: 414, height: 896 };
type Tints = Partial<Record<ImageName, keyof typeof screenPictures>>;
/** Words that lie over a picture can be read on its light tint, white ones on its dark one. */
const lightTints: Tints = {
  [ImageName.PHONE]: 'palePhone',
  [ImageName.SKULL]: 'paleSkull',
  [ImageName.SKULL_PURPLE]: 'paleSkull',
  [ImageName.THUMBS_UP]: 'paleThumb',
};
const darkTints: Tints = { [ImageName.SKULL]: 'darkSkull' };
/** The cross can be seen on any picture. */
const onDisc = { backgroundColor: rebrandColors.white };
/** What the button takes until it is measured, and the text under the heading. */
const FOOTER = 100;
const TEXT = 90;

/** A page in one colour with a heading as large as the phone allows, and pictures that bounce in around it. */
export function SplashPage({
  backgroundColor,
  color,
  heading,
  size,
  lineHeight,
  weight = HeaderWeight.BOLD,
  uppercase,
  isLeftAligned,
  text,
  picture,
  places = [],
  hasHaptics,
  Pictures,
  Middle,
  hasCloseButton = true,
  onClose,
  footerText,
  children,
}: Props) {
  const dispatch = useAppDispatch();
  const { width, height } = useWindowDimensions();
  const { top, bottom } = useSafeArea();
  const [footer, setFooter] = useState(FOOTER);
  const count = hasHaptics ? places.length : 0;
  useEffect(() => {
    const timers = Array.from({ length: count }, (_, index) =>
      setTimeout(() => dispatch(triggerHapticFeedback('impact')), index * AnimationDurations.short),
    );
    return () => timers.forEach(clearTimeout);
  }, [count, dispatch]);

  const room = height - top - bottom - NAV_BAR_HEIGHT - footer - (text ? TEXT : 0);
  const headingHeight = heading.split('\n').length * lineHeight;
  const scale = Math.min(
    (Middle ? room / 2 : room) / headingHeight,
    fittingSize(heading, size, width - 2 * Spacing.S) / size,
  );
  const shrink = Math.min(1, width / PAGE.width, height / PAGE.height);
  const source = picture && (color === rebrandColors.white ? darkTints : lightTints)[picture.name];
  const hasPictures = Boolean(picture || Pictures);
  const crossStyle = hasPictures ? onDisc : color ? { fillColor: color, strokeColor: color } : undefined;
  // None lies behind words over the buttons, or is cut off by the ground on which those stand.
  const isAboveFooter = footerText || Middle || (Pictures && children);
  const pictureHeight = isAboveFooter ? height - footer - bottom : height;

  return (
    <ScreenTemplate
      templateType={TemplateTypes.FULLSCREEN}
      hasCloseButton={hasCloseButton}
      onClose={onClose}
      closeButtonSvgStyle={crossStyle}
      style={{ backgroundColor }}
      footerStyle={Middle ? { backgroundColor } : undefined}
      FixedFooter={
        <View onLayout={({ nativeEvent }) => setFooter(nativeEvent.layout.height + Spacing.S)}>
          {footerText && (
            <Text centered size={TextSize.BODY} lineHeight={20} color={color} style={styles.footerText}>
              {footerText}
            </Text>
          )}
          {children}
        </View>
      }
    >
      <View style={[styles.pictures, { height: pictureHeight }]} aria-hidden>
        {picture && (
          <ScreenEmojis
            name={picture.name}
            source={source && screenPictures[source]}
            width={picture.width * shrink}
            height={picture.height * shrink}
            emojis={places.map(({ x, y }) => ({
              x: (x * width) / PAGE.width,
              y: (y * pictureHeight) / PAGE.height,
            }))}
          />
        )}
        {Pictures}
      </View>
      <ScrollView
        contentContainerStyle={[
          styles.content,
          { paddingTop: top + NAV_BAR_HEIGHT, paddingBottom: footer + bottom },
        ]}
      >
        <Header
          centered={!isLeftAligned}
          uppercase={uppercase}
          size={size * scale}
          lineHeight={lineHeight * scale}
          weight={weight}
          color={color}
        >
          {heading}
        </Header>
        {text && (
          <Text centered size={TextSize.BODY} lineHeight={20} color={color} style={styles.text}>
            {text}
          </Text>
        )}
        {Middle}
      </ScrollView>
    </ScreenTemplate>
  );
}

const styles = StyleSheet.create({
  pictures: { position: 'absolute', top: 0, left: 0, right: 0, overflow: 'hidden', pointerEvents: 'none' },
  content: { flexGrow: 1, justifyContent: 'center', gap: Spacing.S, paddingHorizontal: Spacing.S },
  text: { alignSelf: 'center', maxWidth: 290 },
  footerText: { marginBottom: Spacing.S, paddingHorizontal: Spacing.XS },
});
