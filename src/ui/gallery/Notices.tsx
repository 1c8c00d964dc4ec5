/*
 * Shows the components that tell the user something: error blocks, snack bars, tooltips, message
 * cards and product banners. The page keeps no state and its handlers do nothing. Cards and
 * banners with variants are drawn by looping over their variant enums, so a variant added to an
 * enum appears here without further work. The other examples are written out to contrast optional
 * props being given and left out.
 */
import { StyleSheet, View } from 'react-native';
import { SVGName } from '@/ui/icons/SVGName';
import {
  CardProductInformationBanner,
  CardProductInformationBannerVariant,
} from '@/ui/notices/CardProductInformationBanner';
import { ErrorBlock } from '@/ui/notices/ErrorBlock';
import { HorizontalMessageCard, HorizontalMessageCardVariant } from '@/ui/notices/HorizontalMessageCard';
import { SnackBar } from '@/ui/notices/SnackBar';
import { ToolTip } from '@/ui/notices/ToolTip';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Example } from './Example';

/**
 * Passed where a component should get a handler although nothing has to happen. Some examples
 * leave the handler out on purpose, such as the frozen card and the second tooltip, so adding it
 * there would lose the contrast.
 */
const doNothing = () => {};

export default function Notices() {
  // The card titles come from the variant values: 'abc' would become 'Abc'. An empty value would
  // throw, because it has no first character to raise. The banners alternate their ctaType by
  // position: index 0 gives 'button', 1 gives 'link', 2 gives 'button' again, so reordering the
  // enum changes which variant is seen with which.
  return (
    <>
      <Example name="ErrorBlock">
        <ErrorBlock msg="We couldn’t read your statement. Tap to try again." onPress={doNothing} />
        <ErrorBlock msg="Your card is frozen" hideRightChevron />
      </Example>
      <Example name="SnackBar" gap={0}>
        <SnackBar
          icon={SVGName.BELL_BACKGROUND}
          title="Payday is near"
          message="Your salary of **£1,850** should arrive on Friday."
        />
        <SnackBar message="A notice without an icon or a title." />
      </Example>
      <Example name="ToolTip">
        <View style={styles.toolTips}>
          <ToolTip icon={ImageName.ROCKET_SHIP} onClose={doNothing} arrowLeft={25}>
            <Text>Top up here to be ready before the weekend.</Text>
          </ToolTip>
          <ToolTip icon={ImageName.ROCKET_SHIP} backgroundColor={rebrandColors.greenTint3}>
            <Text>A pointer in the middle, and no cross.</Text>
          </ToolTip>
        </View>
      </Example>
      <Example name="HorizontalMessageCard">
        {Object.values(HorizontalMessageCardVariant).map(variant => (
          <HorizontalMessageCard
            key={variant}
            variant={variant}
            title={variant[0]!.toUpperCase() + variant.slice(1)}
            message="Get paid up to two days early"
            Icon={<Image name={ImageName.ROCKET_SHIP} width={32} height={32} />}
            onPress={doNothing}
          />
        ))}
      </Example>
      <Example name="CardProductInformationBanner">
        {Object.values(CardProductInformationBannerVariant).map((variant, index) => (
          <CardProductInformationBanner
            key={variant}
            variant={variant}
            pillLabel="New"
            title="Get paid early"
            description="Move your salary to your card and have it two days before everyone else."
            ctaLabel="Find out how"
            ctaType={index % 2 ? 'link' : 'button'}
            backgroundHeaderText={'pay\nday\npay'}
            onPress={doNothing}
          />
        ))}
        <CardProductInformationBanner
          title="With a picture"
          description="And nothing to press."
          image={<Image name={ImageName.ROCKET_SHIP} width={96} height={96} style={styles.picture} />}
        />
      </Example>
    </>
  );
}

/**
 * The more specific paddingTop wins over padding, which leaves 24 above the tooltips and 16 on the
 * other sides.
 */
const styles = StyleSheet.create({
  toolTips: {
    gap: 24,
    padding: 16,
    paddingTop: 24,
    borderRadius: 16,
    backgroundColor: rebrandColors.background,
  },
  picture: { alignSelf: 'center' },
});
