/*
 * Supplies a white rounded container with a shadow, and a variant for the dashboard that adds
 * space below and can be left out. A card is a button only when it gets `onPress`: OnPressScale
 * then goes around it for the touch and the shrinking, while the view inside looks the same either
 * way.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { OnPressScale } from '@/ui/buttons/OnPressScale';
import { colors } from '@/ui/tokens/colors';
import { sharedStyles } from '@/ui/tokens/sharedStyles';

type CardProps = {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  onPress?: () => void;
};

export function Card({ children, style, testID, onPress }: CardProps) {
  const card = (
    <View testID={testID} style={[styles.container, style]}>
      {children}
    </View>
  );
  return onPress ? (
    <OnPressScale onPress={onPress} style={styles.pressable}>
      {card}
    </OnPressScale>
  ) : (
    card
  );
}

type DashboardModuleProps = CardProps & { isVisible: boolean };

/**
 * Hiding the module unmounts its children, so any state they hold is lost and starts afresh when
 * it shows again.
 */
export function DashboardModule({ isVisible, style, ...card }: DashboardModuleProps) {
  return isVisible ? <Card {...card} style={[styles.module, style]} /> : null;
}

export const styles = StyleSheet.create({
  container: {
    ...sharedStyles.shadow.dropShadow,
    borderRadius: 24,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  // The ring around what has the keyboard's focus follows it.
  pressable: { borderRadius: 24 },
  centered: { alignItems: 'center', padding: 15, marginTop: 15 },
  module: { marginBottom: 20 },
});
