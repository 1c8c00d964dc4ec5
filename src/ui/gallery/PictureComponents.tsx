/*
 * Shows transaction icons, logos and decorative pictures, using only pictures bundled with the
 * app. TransactionIcon is given its sources as address strings, so the bundled pictures are first
 * resolved to addresses when the module loads. The icons appear in colour and then in grey, to be
 * compared row by row. The last scene layers scattered sparkles, emojis and the logo in one
 * clipped box, with the positions taken from the constants below the component.
 */
import { Asset } from 'expo-asset';
import { StyleSheet, View } from 'react-native';
import { Bubble } from '@/ui/pictures/Bubble';
import { FenuCardLogo, FenuLogo } from '@/ui/pictures/FenuLogo';
import { ImageName, Images } from '@/ui/pictures/generated/pictureTable';
import { IconArrangement } from '@/ui/pictures/IconArrangement';
import { Image } from '@/ui/pictures/Image';
import { ScreenEmojis } from '@/ui/pictures/ScreenEmojis';
import TransactionIcon, {
  DirectDepositIcon,
  FenuCardIcon,
  TransactionAssetsIcon,
  TransactionIconLocal,
} from '@/ui/pictures/TransactionIcon';
import { rebrandColors } from '@/ui/tokens/colors';
import { Example } from './Example';

/**
 * Images holds the module reference that the bundler gives for a picture; the cast tells
 * TypeScript that it is a number, and expo-asset turns it into an address.
 */
const address = (name: ImageName) => Asset.fromModule(Images[name] as number).uri;
const merchant = address(ImageName.WHATSAPP);
/**
 * What follows the # is a fragment, which is not sent when the picture is fetched. The address
 * thus still leads to the burger, while the string itself contains the category path.
 */
const category = `${address(ImageName.BURGER)}#/category_icons/`;

/** Avatars, logos and decorative pictures. */
export function PictureComponents() {
  // The first loop draws the same four icons twice, with isGreyscale false and then true; the flag
  // is turned into a string because a boolean is not a valid type for a key. The fourth source
  // names a picture that is not meant to exist, to show the failed state.
  return (
    <>
      <Example name="TransactionIcon" note="Merchant, category, with badge, failed. Below in grey">
        {[false, true].map(isGreyscale => (
          <View key={String(isGreyscale)} style={styles.row}>
            <TransactionIcon primarySrc={merchant} isGreyscale={isGreyscale} />
            <TransactionIcon primarySrc={category} isGreyscale={isGreyscale} />
            <TransactionIcon
              primarySrc={merchant}
              secondarySrc={address(ImageName.PLAID)}
              isGreyscale={isGreyscale}
            />
            <TransactionIcon primarySrc="http://localhost/missing.png" isGreyscale={isGreyscale} />
          </View>
        ))}
      </Example>
      <Example name="TransactionIconLocal, TransactionAssetsIcon, DirectDepositIcon, FenuCardIcon">
        <View style={styles.row}>
          <TransactionIconLocal primarySrc={Images[ImageName.PIGGY]} />
          <TransactionAssetsIcon />
          <DirectDepositIcon />
          <FenuCardIcon />
        </View>
        <View style={styles.row}>
          <View style={styles.space} />
          <TransactionAssetsIcon isGreyscale />
          <DirectDepositIcon isGreyscale />
          <FenuCardIcon isGreyscale />
        </View>
      </Example>
      <Example name="Bubble, FenuCardLogo">
        <View style={styles.row}>
          <Bubble size={64} color={rebrandColors.greenTint3}>
            <Image name={ImageName.ROCKET_SHIP} width={44} height={44} />
          </Bubble>
          <FenuCardLogo color={rebrandColors.blue} textColor={rebrandColors.white} />
        </View>
      </Example>
      <Example name="FenuLogo with ScreenEmojis and IconArrangement">
        <View style={styles.scene}>
          <IconArrangement Icon={SmallSparkle} iconPositions={sparkles} iconRotations={[15, -20, 0]} />
          <ScreenEmojis name={ImageName.THUMBS_UP} width={106} height={99} emojis={thumbs} />
          <FenuLogo invertedColors badgeVisible />
        </View>
      </Example>
    </>
  );
}

/**
 * IconArrangement takes the component itself and not an element, so the size has to be set here.
 */
const SmallSparkle = () => <Image name={ImageName.SPARKLE_YELLOW} width={24} height={32} />;
/**
 * There are three positions, and the iconRotations given beside them has three angles; keep the
 * two in step when adding a sparkle.
 */
const sparkles = [
  { top: 90, left: 120 },
  { top: 130, right: 100 },
  { bottom: 12, left: 170 },
];
/**
 * Only the last entry names a picture of its own.
 */
const thumbs = [
  { x: -30, y: 20 },
  { xx: -24, y: 50 },
  { x: 60, yy: -30, name: ImageName.PARTY_POPPER },
];

/**
 * In the second row of local icons, space takes the first place, where TransactionIconLocal has no
 * grey counterpart, so that the grey icons line up with the coloured ones above.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, marginBottom: 12 },
  space: { width: 40 },
  scene: { height: 200, overflow: 'hidden', borderRadius: 16, backgroundColor: rebrandColors.blue },
});
