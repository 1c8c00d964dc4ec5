/*
 * Lays out the page that both resubscribe routes share: a large heading with coins around it, a
 * boxed subtitle, a list of advice and a button. It keeps no state and knows nothing of routes, so
 * the texts and what the button does come from the page that renders it. The content is at least
 * as tall as the window below the navigation bar, which pushes the button to the bottom on tall
 * phones and lets the page grow on short ones.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { scaledValue } from '@/utils/scaledValue';
import { FeatureItem } from '../FeatureItem';
import { PlusUpsellFooter } from '../PlusUpsellFooter';

type Props = {
  /**
   * Brings its own line breaks, as in 'Jump\nback\nin'.
   */
  header: string;
  /**
   * Printed as rich text, so it may hold the tag for the user's currency.
   */
  subtitle: string;
  listTitle: string;
  /**
   * Each text is also the React key of its row, so no two may be the same.
   */
  listItems: readonly string[];
  buttonText: string;
  onButtonPress: () => void;
};

/** In points. */
const coins = [
  { name: ImageName.COIN_RIGHT_UP_TILT, width: 50, height: 48, bottom: 250, left: -50 },
  { name: ImageName.COIN_LEFT_TILT, width: 50, height: 48, bottom: 180, right: -25 },
  { name: ImageName.COIN_RIGHT_TILT, width: 60, height: 58, bottom: 80, left: -30 },
  { name: ImageName.COIN_LEFT_UP_TILT, width: 43, height: 37, bottom: 40, right: -30 },
];

/** Invites somebody who has left the paid tier to come back. */
export function ResubscribeUpsell(props: Props) {
  // A minimum and not a fixed height: a window of 844 points gives 774, and longer content still
  // stretches the page.
  const { height } = useWindowDimensions();
  // The coins come first in the tree, so the texts and the button are drawn over them. What is
  // left in `place` after the name and the size is the pair of offsets, which goes straight into
  // the style.
  return (
    <ScreenTemplate hasBackButton isTransparentNavbar style={styles.page}>
      <View style={[styles.content, { minHeight: height - NAV_BAR }]}>
        {coins.map(({ name, width, height: high, ...place }) => (
          <View key={name} style={[styles.coin, place]}>
            <Image name={name} width={width} height={high} />
          </View>
        ))}
        <View>
          <View style={styles.head}>
            <Header uppercase weight={HeaderWeight.BLACK} size={scaledValue(94)} lineHeight={scaledValue(80)}>
              {props.header}
            </Header>
            <View style={styles.headCoin}>
              <Image name={ImageName.COIN_LEFT_UP_TILT} width={30} height={37} />
            </View>
            <View style={styles.shaker}>
              <Image name={ImageName.COIN_SHAKER} width={scaledValue(167)} height={scaledValue(288)} />
            </View>
          </View>
          <View style={styles.box}>
            <Text hasRichText centered size={15} lineHeight={22} weight={TextWeight.BOLD}>
              {props.subtitle}
            </Text>
          </View>
          <Header uppercase size={22} weight={HeaderWeight.BOLD} style={styles.listTitle}>
            {props.listTitle}
          </Header>
          {props.listItems.map(item => (
            <FeatureItem key={item} text={item} textStyle={styles.item} />
          ))}
        </View>
        <View style={styles.gap}>
          <Image name={ImageName.COIN_FLOATING} width={43} height={37} />
        </View>
        <View>
          <Button label={props.buttonText} onPress={props.onButtonPress} />
          <PlusUpsellFooter />
        </View>
      </View>
    </ScreenTemplate>
  );
}

/**
 * Points taken off the window's height for the bar at the top. It may stand below the component
 * because it is read on render, when the module has long been evaluated.
 */
const NAV_BAR = 70;

/**
 * `overflow: 'hidden'` cuts off the coins that hang over the sides: one 50 wide at right -25 shows
 * half of itself. The negative offsets of `shaker` undo the padding of `content`, so that the
 * picture reaches the edge of the page.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: rebrandColors.greenTint2 },
  content: {
    justifyContent: 'space-between',
    overflow: 'hidden',
    paddingTop: Spacing.M,
    paddingHorizontal: Spacing.S,
  },
  coin: { position: 'absolute' },
  head: { alignSelf: 'stretch', marginBottom: Spacing.S },
  headCoin: { position: 'absolute', right: '40%', bottom: 0 },
  shaker: { position: 'absolute', right: -Spacing.S, top: -Spacing.M },
  box: { padding: Spacing.S, borderRadius: Radii.L, backgroundColor: rebrandColors.greenTint3 },
  listTitle: { marginTop: Spacing.M, marginBottom: Spacing.XXS },
  item: { fontSize: TextSize.BODY },
  gap: { alignItems: 'flex-end', marginVertical: Spacing.XXS, marginRight: 50 },
});
