/*
 * Draws the face of a card in the stack, and the pieces that are laid on it. `CardFace` derives a
 * text colour from its background and a scale from its width, and hands both down through the
 * `Look` context. `BankBadge`, `Amount` and `Loader` read them there instead of taking them as
 * props, so they belong among the children of a `CardFace`; elsewhere they would be white and of
 * full size.
 */
import { createContext, type ReactNode, useContext } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Tones } from '@/config/enumerations';
import { CardLabel } from '@/features/card/onSpend/card/CardLabel';
import { cardShadow } from '@/features/card/onSpend/card/cardShadow';
import { scaleOnCard } from '@/features/card/onSpend/card/useCardScale';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import TransactionIcon, { ICON_SIZE } from '@/ui/pictures/TransactionIcon';
import { LoadingElementBlack, LoadingElementWhite } from '@/ui/spinners/ChatTyping';
import { Currency } from '@/ui/text/Currency';
import { getHeadingFontFamily, HeaderWeight } from '@/ui/text/Header';
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { lightOrDark } from '@/ui/tokens/colorUtils';

/** The cards take their colours in turn. */
const themes = [
  { name: 'space', color: '#341CFF', picture: ImageName.PLANET },
  { name: 'motivational', color: '#FF7A84', picture: ImageName.THUMBS_UP },
  { name: 'peace', color: '#63FFB1', picture: ImageName.PEACE },
  { name: 'dark', color: '#12095D', picture: ImageName.THUMBS_UP },
  { name: 'rocking', color: '#7059FF', picture: ImageName.MOSH },
  { name: 'ok', color: '#C071FF', picture: ImageName.PERFECT },
] as const;

/**
 * Lies around the face as well as within it. The `width` and `height` of a card include the outer
 * margin: one of 375 by 235.5 has a face of 335 by 195.5.
 */
const MARGIN = 20;
const PICTURE = 100;
/**
 * How far each picture sticks out over one edge, where it is cut off. Unlike the picture it
 * doesn't scale: at a scale of 0.8 the picture is 80 wide, and 25 of it are still hidden.
 */
const OVERHANG = 25;

/**
 * Widened to a string, so that black fits in as well as the white it begins with.
 */
const Look = createContext({ textColor: rebrandColors.white as string, scale: 1 });

export type CardFaceProps = {
  i?: number;
  width: number;
  height: number;
  /**
   * Counted from the top, which is 0.
   */
  positionInStack: number;
  label: string;
  isAlert?: boolean;
  onPress: () => void;
  children: ReactNode;
};

export function CardFace({
  i = 0,
  width,
  height,
  positionInStack,
  label,
  isAlert,
  onPress,
  children,
}: CardFaceProps) {
  // After the last theme the first follows again: with six of them, an `i` of 7 gives 7 % 6 = 1,
  // the second. It has to be a whole number from 0 up, or there may be no theme to take apart.
  const { color, picture } = themes[i % themes.length]!;
  // `Loader` compares with this same white to choose its dots, so the two places have to change
  // together.
  const textColor = lightOrDark(color) === Tones.DARK ? rebrandColors.white : rebrandColors.black;
  const scale = scaleOnCard(width);
  const side = PICTURE * scale;

  // Only the card on top can be pressed. The one beneath it has its shadow too, so it already
  // looks raised while the top one is dragged away.
  return (
    <Pressable
      role="button"
      disabled={positionInStack > 0}
      onPress={onPress}
      style={[styles.frame, { width, height }]}
    >
      <View style={[styles.face, { backgroundColor: color }, positionInStack < 2 && styles.raised]}>
        <View style={styles.pictures}>
          {corners.map(corner => (
            <View key={Object.keys(corner).join()} style={[styles.corner, corner]}>
              <Image name={picture} width={side} height={side} />
            </View>
          ))}
        </View>
        <Look value={{ textColor, scale }}>
          <View style={styles.body}>{children}</View>
        </Look>
        <CardLabel value={label} isAlert={isAlert} style={styles.label} />
      </View>
    </Pressable>
  );
}

/**
 * The gap above the name shrinks with the square of the scale, faster than the icon: at 0.8 it is
 * 6.4 rather than 8. The name itself stays at size 12, and an empty one takes no room.
 */
export function BankBadge({ icon, name }: { icon: string; name: string }) {
  const { textColor, scale } = useContext(Look);
  const side = ICON_SIZE * scale;
  return (
    <View style={styles.column}>
      <TransactionIcon primarySrc={icon} style={{ width: side, height: side }} iconStyle={styles.logo} />
      {Boolean(name) && (
        <Text size={12} color={textColor} numberOfLines={1} style={{ marginTop: 10 * scale ** 2 }}>
          {name}
        </Text>
      )}
    </View>
  );
}

/** Without a balance there is a dash in its place. */
export function Amount({
  balance,
  label,
  hasArrow,
}: {
  balance?: number;
  label: string;
  hasArrow?: boolean;
}) {
  const { textColor, scale } = useContext(Look);
  const fontFamily = getHeadingFontFamily(HeaderWeight.BOLD);
  // Digits after the point are half as large as those before it: 60 and 30 at full scale, 48 and
  // 24 at 0.8.
  return (
    <View style={styles.column}>
      <Currency
        isSplitStyle
        showNegative
        amount={balance}
        size={60 * scale}
        fractionalSize={30 * scale}
        // No taller than its digits: on a small phone with large text, the card has room for no more.
        currencyStyles={{ color: textColor, fontFamily, lineHeight: 60 * scale }}
      />
      <View style={styles.row}>
        <Text size={18 * scale} color={textColor}>
          {label}
        </Text>
        {hasArrow && (
          <SVGComponent
            name={SVGName.ARROW_SKETCH}
            width={18}
            height={14}
            fillColor={textColor}
            strokeColor={textColor}
            style={styles.arrow}
          />
        )}
      </View>
    </View>
  );
}

export function Loader({ text }: { text?: string }) {
  const { textColor, scale } = useContext(Look);
  // White text means a dark card, which needs the white dots.
  const Dots = textColor === rebrandColors.white ? LoadingElementWhite : LoadingElementBlack;
  // Without a text the dots get a lower box, 70 instead of 100 before scaling.
  return (
    <View style={styles.column}>
      <View style={{ width: 100 * scale, height: (text ? 100 : 70) * scale }}>
        <Dots />
      </View>
      {text && (
        <Text size={18 * scale} color={textColor}>
          {text}
        </Text>
      )}
    </View>
  );
}

/**
 * Each picture is pushed over a different edge, going round clockwise: up, right, down, left. The
 * names of an entry's properties, joined in their order, are its React key, so no two entries may
 * have the same names in the same order.
 */
const corners = [
  { top: -OVERHANG, left: 0 },
  { right: -OVERHANG, top: 0 },
  { bottom: -OVERHANG, right: 0 },
  { left: -OVERHANG, bottom: 0 },
];

const styles = StyleSheet.create({
  frame: { padding: MARGIN },
  face: {
    flex: 1,
    paddingVertical: MARGIN / 2,
    paddingHorizontal: MARGIN,
    borderRadius: 20,
  },
  // Of many cards, the shadows would add up to black.
  raised: cardShadow,
  // Cuts them off at the card's edges, but not its shadow.
  pictures: { position: 'absolute', inset: 0, borderRadius: 20, overflow: 'hidden' },
  corner: { position: 'absolute' },
  body: { flex: 1, alignItems: 'center', justifyContent: 'space-around' },
  label: { position: 'absolute', top: MARGIN, left: MARGIN },
  column: { alignItems: 'center' },
  logo: { borderWidth: 0 },
  row: { flexDirection: 'row', alignItems: 'center' },
  arrow: { marginLeft: 5 },
});
