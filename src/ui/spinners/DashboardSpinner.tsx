import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LottiePlayer } from '@/ui/animation/LottiePlayer';
import dashboardSpinner from '../../../assets/animations/dashboardSpinner.json';

export function Spinner({ style }: { style?: StyleProp<ViewStyle> }) {
  return <LottiePlayer source={dashboardSpinner} autoPlay loop speed={2} style={style} />;
}

type Props = {
  isLoading: boolean;
  /** Takes its place in the layout instead of floating over it. */
  displayBlock?: boolean;
  wrapperStyles?: StyleProp<ViewStyle>;
};

/** Floats over the top of a module that loads anew, and lets touches through. */
export function DashboardSpinner({ isLoading, displayBlock = false, wrapperStyles }: Props) {
  if (!isLoading) return null;
  return (
    <View pointerEvents="none" style={[styles.layer, displayBlock && styles.block, wrapperStyles]}>
      <Spinner style={styles.spinner} />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    top: 14,
    left: 0,
    right: 0,
    bottom: 0,
    flex: 1,
    alignItems: 'center',
    zIndex: 1,
  },
  block: { position: 'relative', top: 0 },
  spinner: { width: 44, height: 44 },
});
