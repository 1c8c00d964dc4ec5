import { Dimensions, StyleSheet, View } from 'react-native';

const BLUE = '#0A00BB';
const HEIGHT = 250;
const { width, height } = Dimensions.get('window');

/** A deep-blue band behind the top of a page, ending in a rounded edge of the page's colour. */
export const SpendScreenHeader = ({ backgroundColor }: { backgroundColor?: string }) => (
  <View style={styles.band}>
    {/* Seen when the page is pulled down past its top. */}
    <View style={styles.above} />
    <View style={[styles.panel, { backgroundColor }]} />
  </View>
);

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: '250%',
    height: HEIGHT,
    backgroundColor: BLUE,
    pointerEvents: 'none',
  },
  above: { position: 'absolute', bottom: HEIGHT, width: '100%', height, backgroundColor: BLUE },
  panel: {
    position: 'absolute',
    bottom: 0,
    width,
    height: HEIGHT / 2,
    borderTopLeftRadius: 28,
    borderTopRightRadius: 28,
  },
});
