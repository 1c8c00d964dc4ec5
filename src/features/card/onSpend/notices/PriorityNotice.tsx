/*
 * Draws the notices about the card's next step: a rounded frame, and inside it a coloured row with
 * a picture, a title and a description. The exported variants fix the colour, picture and words,
 * and pass them to the one private `Notice`. Handlers come from outside, so nothing here knows
 * about navigation or state.
 */
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/ui/buttons/Touchable';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Text, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii } from '@/ui/tokens/spacing';
import { cardNoticesCopy as copy } from './cardNoticesCopy';

/**
 * `containerStyles` is applied after the frame's own style, so a caller can override it.
 */
export type PriorityNoticeProps = PropsWithChildren<{ containerStyles?: StyleProp<ViewStyle> }>;

/** The frame of what the card needs next from its holder. */
export const PriorityNotice = ({ containerStyles, children }: PriorityNoticeProps) => (
  <View style={[styles.frame, containerStyles]}>{children}</View>
);

type Press = { onPress: () => void };

const card = { name: ImageName.FLOATING_CARD, width: 34, height: 36 };
const eyes = { name: ImageName.EYES, width: 38, height: 23 };

export const Activation = ({ onPress }: Press) => (
  <Notice
    hasChevron
    color={rebrandColors.greenTint3}
    picture={card}
    texts={copy.ACTIVATE_CARD}
    onPress={onPress}
  />
);
/**
 * Gets no `onPress`, so it only informs: there is nothing for the holder to do while the card
 * travels.
 */
export const OnItsWay = () => <Notice color="#D3EFFF" picture={card} texts={copy.SHIPPED_CARD} />;
export const SetPin = ({ onPress }: Press) => (
  <Notice color={rebrandColors.greenTint3} picture={eyes} texts={copy.SET_PIN} onPress={onPress} />
);

/**
 * `Partial<Press>` makes the handler optional, and its presence decides whether the row acts as a
 * button.
 */
type NoticeProps = Partial<Press> & {
  color: string;
  picture: { name: ImageName; width: number; height: number };
  texts: { TITLE: string; DESCRIPTION: string };
  hasChevron?: boolean;
};

/**
 * Without a handler the role is undefined and the touchable is disabled, so a screen reader isn't
 * told of a button that does nothing. The chevron is a separate choice: the PIN notice can be
 * pressed but shows none.
 */
const Notice = ({ color, picture, texts, hasChevron, onPress }: NoticeProps) => (
  <Touchable
    accessibilityRole={onPress && 'button'}
    disabled={!onPress}
    onPress={onPress}
    style={[styles.notice, { backgroundColor: color }]}
  >
    <View style={styles.picture}>
      <Image {...picture} />
    </View>
    <View style={styles.texts}>
      <Text weight={TextWeight.BOLD}>{texts.TITLE}</Text>
      <Text>{texts.DESCRIPTION}</Text>
    </View>
    {hasChevron && <SVGComponent name={SVGName.CHEVRON} width={12} height={18} strokeWidth={1} />}
  </Touchable>
);

/**
 * `overflow: 'hidden'` trims the row's square, coloured corners to the frame's round ones. The row
 * stretches with `flex: 1` if the frame is made taller, and the texts take the spare width, which
 * pushes the chevron to the right edge.
 */
const styles = StyleSheet.create({
  frame: {
    minHeight: 70,
    justifyContent: 'space-between',
    borderRadius: Radii.L,
    overflow: 'hidden',
    backgroundColor: rebrandColors.white,
  },
  notice: { flex: 1, minHeight: 70, flexDirection: 'row', alignItems: 'center', paddingRight: 18 },
  picture: { width: 62, alignItems: 'center' },
  texts: { flex: 1 },
});
