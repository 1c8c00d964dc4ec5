import { StyleSheet } from 'react-native';
import { LoadingSpinner } from '@/ui/spinners/LoadingSpinner';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';

/** Holds the place of an offer until its amount is known. */
export const LoadingScreen = () => (
  <ScreenTemplate hasBackButton isTransparentNavbar contentContainerStyle={styles.page}>
    <LoadingSpinner style={styles.spinner} />
  </ScreenTemplate>
);

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  spinner: { width: 100, height: 100 },
});
