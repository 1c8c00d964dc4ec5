import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { PlannedNotice } from '@/navigation/PlannedScreen';
import type { RouteName } from '@/navigation/routes';
import { PlusPageContainer } from './PlusPageContainer';

/** Stands where a page of the Borrow tab is still to come. */
export const PlannedPage = () => (
  <PlusPageContainer screen={useRoute().name as RouteName}>
    <View style={styles.notice}>
      <PlannedNotice />
    </View>
  </PlusPageContainer>
);

const styles = StyleSheet.create({ notice: { alignItems: 'center' } });
