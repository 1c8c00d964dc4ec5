/*
 * Draws the round avatars of list rows. The default component takes web addresses and chooses
 * between the coloured picture, a grey one and a bank as fallback, remembering which address
 * failed to load. The local variant takes a packaged picture and has no fallback. The remaining
 * avatars draw fixed pictures in a circle, or in grey without it, and share their sizes and styles
 * with the others.
 */
import type { ImageStyle } from 'expo-image';
import { type ReactNode, useCallback, useState } from 'react';
import { type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { colors, rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { GreyscaleImage } from './GreyscaleImage';
import { ImageName, Images } from './generated/pictureTable';
import { Image } from './Image';
import { ImageLocal, ImageRemote } from './ImageLocal';

/** The side of an avatar, for rows that lay themselves out around it. */
export const ICON_SIZE = 40;
/**
 * Smaller than ICON_SIZE, which leaves a rim of (40 - 36) / 2 = 2 around a centred picture.
 */
const PICTURE_SIZE = 36;

type Props = {
  /** The address of a merchant's, bank's or category's picture. */
  primarySrc?: string;
  /** A small badge at the lower right corner. */
  secondarySrc?: string;
  isGreyscale?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * Reaches the coloured picture, not the grey one or the bank.
   */
  iconStyle?: StyleProp<ImageStyle>;
};

/** The avatar at the left of a transaction, account or bill. */
export default function TransactionIcon({
  primarySrc,
  secondarySrc,
  isGreyscale = false,
  style,
  iconStyle,
}: Props) {
  // Held by its address: rows are reused for other transactions, whose pictures may well load.
  const [failedSrc, setFailedSrc] = useState<string>();
  // Keeps its identity while the address stays the same. The native GreyscaleImage has this
  // callback among its effect's dependencies, so a new function on each render would start the
  // prefetch again each time.
  const fail = useCallback(() => setFailedSrc(primarySrc), [primarySrc]);
  const isCategory = isCategoryIcon(primarySrc);

  // The default case; the branches below replace it. Later styles win, so a category picture loses
  // its ring before iconStyle is applied.
  let picture = (
    <ImageRemote
      src={primarySrc}
      style={[styles.listItemIcon, isCategory && styles.categoryIcon, iconStyle]}
      onError={fail}
    />
  );
  // If address A fails and the row is then reused for B, the two differ and B is tried. The check
  // for a missing address comes first, as there is nothing to load then.
  if (!primarySrc || failedSrc === primarySrc) {
    picture = (
      <Image
        name={ImageName.BANK}
        width={PICTURE_SIZE}
        height={PICTURE_SIZE}
        tint={isGreyscale ? colors.darkGrey : undefined}
      />
    );
  } else if (isGreyscale) {
    // The disabled style follows the list style to shrink the picture from the full 40 to 36.
    picture = (
      <GreyscaleImage
        source={{ uri: primarySrc }}
        style={[styles.listItemIcon, styles.disabledIcon, isCategory && styles.categoryIcon]}
        onError={fail}
      />
    );
  }

  // The badge comes after the picture so that it is painted over it.
  return (
    <View style={[styles.listItemIconWrapper, style]}>
      {picture}
      <ProviderBadge icon={secondarySrc} />
    </View>
  );
}

/** Lies over the lower right corner of an avatar. */
export const ProviderBadge = ({ icon }: { icon?: string }) =>
  icon ? <ImageRemote src={icon} style={styles.listItemSubIcon} /> : null;

/** Pictures of categories are drawn square, without the ring that the others have. */
export const isCategoryIcon = (address?: string | null) => Boolean(address?.includes('/category_icons/'));

/**
 * The address is replaced by a packaged source, which is required here.
 */
type LocalProps = Omit<Props, 'primarySrc' | 'isGreyscale'> & { primarySrc: ImageSourcePropType };

/**
 * Takes the category style at all times, so a local picture has neither ring nor rounding unless
 * iconStyle adds them.
 */
export const TransactionIconLocal = ({ primarySrc, secondarySrc, style, iconStyle }: LocalProps) => (
  <View style={[styles.listItemIconWrapper, style]}>
    <ImageLocal src={primarySrc} style={[styles.listItemIcon, styles.categoryIcon, iconStyle]} />
    <ProviderBadge icon={secondarySrc} />
  </View>
);

// ---- avatars of the card's own movements ----

type FixedProps = { isGreyscale?: boolean };

/**
 * The grey form drops the circle along with the colours; both forms keep the same right margin.
 */
export const TransactionAssetsIcon = ({
  icon = ImageName.WINGED_MONEY,
  isGreyscale,
}: FixedProps & { icon?: ImageName }) =>
  isGreyscale ? <GreyPicture name={icon} /> : <Circle>{inCircle(icon)}</Circle>;

export const DirectDepositIcon = ({ isGreyscale }: FixedProps) =>
  isGreyscale ? (
    <GreyPicture name={ImageName.BLUE_HAND_WITH_DOLLARS} />
  ) : (
    <Circle style={styles.directDeposit}>{inCircle(ImageName.BLUE_HAND_WITH_DOLLARS)}</Circle>
  );

/**
 * Unlike its neighbours it stays a circle in grey, as the logo is recoloured through its props and
 * needs no filter.
 */
export const FenuCardIcon = ({ isGreyscale }: FixedProps) => (
  <Circle style={[styles.fenuCard, isGreyscale && styles.circleGreyscale]}>
    <SVGComponent
      name={SVGName.FENU_LOGO}
      width={27}
      height={27}
      fillColor={rebrandColors.white}
      accentColor={isGreyscale ? rebrandColors.textSubdued : rebrandColors.blue}
    />
  </Circle>
);

/**
 * The style comes last, so that callers can change the blue background.
 */
const Circle = ({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) => (
  <View style={[styles.circle, styles.gap, style]}>{children}</View>
);

const inCircle = (name: ImageName) => <Image name={name} width={PICTURE_SIZE} height={PICTURE_SIZE} />;

/**
 * Reads the source from the table directly, because GreyscaleImage takes a source and not a name.
 */
const GreyPicture = ({ name }: { name: ImageName }) => (
  <View style={styles.gap}>
    <GreyscaleImage source={Images[name]} style={styles.disabledIcon} />
  </View>
);

/**
 * The badge reaches 6 beyond the avatar's right and lower edges: 16 wide in a box of 40, it covers
 * 30 to 46. Hiding the wrapper's overflow would cut it off.
 */
const styles = StyleSheet.create({
  listItemIconWrapper: {
    width: ICON_SIZE,
    height: ICON_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  listItemIcon: {
    width: '100%',
    height: '100%',
    borderRadius: ICON_SIZE / 2,
    borderWidth: 1,
    borderColor: colors.border,
  },
  categoryIcon: { borderWidth: 0, borderRadius: 0 },
  disabledIcon: { width: PICTURE_SIZE, height: PICTURE_SIZE },
  listItemSubIcon: {
    position: 'absolute',
    right: -6,
    bottom: -6,
    width: 16,
    height: 16,
    borderRadius: 11,
    borderWidth: 1,
    borderColor: colors.white,
    backgroundColor: colors.white,
  },
  circle: {
    width: ICON_SIZE,
    height: ICON_SIZE,
    borderRadius: ICON_SIZE,
    backgroundColor: rebrandColors.blue,
    alignItems: 'center',
    justifyContent: 'center',
  },
  gap: { marginRight: Spacing.S },
  directDeposit: { backgroundColor: rebrandColors.purpleTint2 },
  fenuCard: { overflow: 'hidden' },
  circleGreyscale: { backgroundColor: rebrandColors.textSubdued },
});
