/*
 * Wraps the simulator in a narrower, centred box without its call to action, and lowers the card's
 * minimum height from 422 to 332 to match.
 */
import { StyleSheet, View } from 'react-native';
import { CreditScoreSimulator } from './CreditScoreSimulator';

/** The simulator as the assistant shows it. */
export const CreditScoreSimulatorInteractiveMessage = () => (
  <View style={styles.message}>
    <CreditScoreSimulator hideCTA style={styles.card} />
  </View>
);

export default CreditScoreSimulatorInteractiveMessage;

const styles = StyleSheet.create({
  message: { width: '90%', alignSelf: 'center', paddingHorizontal: 10 },
  card: { minHeight: 332 },
});
