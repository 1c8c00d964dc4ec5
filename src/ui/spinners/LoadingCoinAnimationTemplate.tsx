/*
 * Lays a half transparent layer over the page, with a box that holds a heading, a line of text and
 * a pile of falling coins. It has no timer and no way to close it: it stays until its parent stops
 * rendering it.
 */
import { Dimensions, StyleSheet, View } from 'react-native';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { hexToRgba } from '@/ui/tokens/colorUtils';
import { sharedStrings } from '@/utils/copy';
import { AnimatedCoinStack } from './AnimatedCoinStack';

const { HEADER, SUBHEADER } = sharedStrings.LOADING_COIN_ANIMATION_MODAL;
/**
 * Read once, when the module loads. A window 840 high gives 280, for which AnimatedCoinStack drops
 * 280 / 20 - 2 = 12 coins.
 */
const PILE_HEIGHT = Dimensions.get('window').height / 3;

/**
 * An empty string is kept and shows no words; only undefined takes the shared copy.
 */
type Props = { headerString?: string; subheaderString?: string };

/** Covers the page while something is checked. */
export function LoadingCoinAnimationTemplate({ headerString = HEADER, subheaderString = SUBHEADER }: Props) {
  // The box is a single element to a screen reader, so its texts are read together.
  return (
    <View style={styles.layer} accessibilityViewIsModal>
      <View style={styles.box} accessible accessibilityRole="alert" accessibilityLiveRegion="polite">
        <Header
          centered
          uppercase
          weight={HeaderWeight.BOLD}
          size={64}
          lineHeight={64}
          color={rebrandColors.bullishBlue}
        >
          {headerString}
        </Header>
        <Text centered color={rebrandColors.blackTint1}>
          {subheaderString}
        </Text>
        <AnimatedCoinStack height={PILE_HEIGHT} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 1000,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    backgroundColor: hexToRgba(rebrandColors.black, 0.5),
  },
  box: { width: '100%', padding: 24, borderRadius: 24, backgroundColor: rebrandColors.trustyBlue },
});
