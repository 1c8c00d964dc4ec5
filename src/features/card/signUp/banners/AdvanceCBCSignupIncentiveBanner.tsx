/*
 * Shows one of two looks of the same offer, chosen by the user's bucket in the redesign
 * experiment. Both looks get the props unchanged and put the amount into the title and again into
 * the badge, with wording from the shared copy object. The new look hands its press to the card
 * template, while the old one builds its own pressable card. Decorations are placed absolutely, so
 * they take no room in the layout, and whether one is cut off at the card's edge depends on the
 * view it sits in.
 */
import { StyleSheet, View } from 'react-native';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { useIsInMultivariateTest } from '@/state/featureHooks';
import { Touchable } from '@/ui/buttons/Touchable';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { UpsellSpinner } from '@/ui/spinners/UpsellSpinner';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { ADVANCE_CBC_SIGNUP_INCENTIVE_BANNER as copy } from './bannersCopy';
import { CBCUpsellCardTemplate } from './CBCUpsellCardTemplate';

type Props = {
  /** How much more could be borrowed. */
  incentiveValue: number;
  onPress: () => void;
};

/** Promises a larger advance to whoever signs up for the card. */
export default function AdvanceCBCSignupIncentiveBanner(props: Props) {
  // The hook runs on each render before a look is chosen, so the order of hooks stays the same
  // whichever look wins.
  const isRedesigned = useIsInMultivariateTest(
    MultivariateTests.CBC_UPSELLS_REDESIGN,
    MultivariateTestBucket.B_SIDE,
  );
  // Two component types, so a change of bucket unmounts one look and mounts the other.
  return isRedesigned ? <Redesigned {...props} /> : <Standard {...props} />;
}

/**
 * The template clips what it holds, so the spinner and the yellow sparkle are cut at its edge. The
 * white and blue sparkles stick out by 10 at the bottom and 4 at the right, so they have to be
 * siblings of the template: inside it, those parts would vanish. The template's root is the button
 * here, hence the plain outer View.
 */
const Redesigned = ({ incentiveValue, onPress }: Props) => (
  <View>
    <CBCUpsellCardTemplate
      header={copy.TITLE_TEST(incentiveValue)}
      description={copy.DESCRIPTION}
      onPress={onPress}
    >
      <UpsellSpinner size={120} color={rebrandColors.blueTint1} style={styles.star}>
        <Header hasRichText weight={HeaderWeight.BOLD} size={40} lineHeight={40} color={rebrandColors.white}>
          {copy.BADGE(incentiveValue)}
        </Header>
      </UpsellSpinner>
      <Image name={ImageName.SPARKLE_YELLOW} width={48} height={64} style={styles.yellowSparkle} />
    </CBCUpsellCardTemplate>
    <Image name={ImageName.SPARKLE} width={25} height={32} style={styles.whiteSparkle} />
    <Image name={ImageName.SPARKLE_BLUE} width={28} height={36} style={styles.blueSparkle} />
  </View>
);

/**
 * Later siblings are drawn on top, so the diamond comes first to lie under the text and the badge
 * comes last to lie over it.
 */
function Standard({ incentiveValue, onPress }: Props) {
  // Shared by the description and the call to action, so that the two lines differ in weight
  // alone.
  const white = { lineHeight: 18, color: rebrandColors.white };
  return (
    <Touchable accessibilityRole="button" onPress={onPress} style={styles.card}>
      <Image name={ImageName.DIAMOND} width={70} height={70} style={styles.diamond} />
      <Header
        hasRichText
        uppercase
        weight={HeaderWeight.BOLD}
        size={TextSize.LARGE_TITLE}
        lineHeight={32}
        color={rebrandColors.white}
      >
        {copy.TITLE(incentiveValue)}
      </Header>
      <Text {...white}>{copy.DESCRIPTION}</Text>
      <Text {...white} weight={TextWeight.BOLD}>
        {copy.TELL_ME_MORE}
      </Text>
      <View style={styles.badge}>
        <SVGComponent
          name={SVGName.BADGE_STAMP}
          width={93}
          height={95}
          fillColor={rebrandColors.greenTint1}
          style={StyleSheet.absoluteFill}
        />
        <Header hasRichText weight={HeaderWeight.BOLD} size={32} lineHeight={32} color={rebrandColors.blue}>
          {copy.BADGE(incentiveValue)}
        </Header>
      </View>
    </Touchable>
  );
}

/**
 * The old card's overflow setting cuts the badge: it is 93 by 95, pushed out by 10 at the right
 * and 30 at the bottom, which leaves 83 by 65 in sight. The badge's size matches that of the stamp
 * behind its text, so change both together.
 */
const styles = StyleSheet.create({
  star: { position: 'absolute', bottom: -28, right: -12 },
  yellowSparkle: { position: 'absolute', top: 32, right: 36 },
  whiteSparkle: { position: 'absolute', bottom: -10, right: 116 },
  blueSparkle: { position: 'absolute', top: 24, right: -4 },
  card: {
    gap: 10,
    padding: Spacing.S,
    borderRadius: 15,
    backgroundColor: rebrandColors.blue,
    overflow: 'hidden',
  },
  diamond: { position: 'absolute', top: 45, right: 35 },
  badge: {
    position: 'absolute',
    right: -10,
    bottom: -30,
    width: 93,
    height: 95,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
