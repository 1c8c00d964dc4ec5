import { StyleSheet, View } from 'react-native';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { Text } from '@/ui/text/Text';
import { TextWeight } from '@/ui/text/typefaces';
import { colors } from '@/ui/tokens/colors';
import { fontSizes } from '@/ui/tokens/sharedStyles';
import { sharedStrings } from '@/utils/copy';

/** Shown while a device without a connection starts; the app goes on by itself. */
export default function OfflineScreen() {
  return (
    <ScreenTemplate templateType={TemplateTypes.FULLSCREEN}>
      <View style={styles.page}>
        <Text centered weight={TextWeight.BOLD} size={fontSizes.large} style={styles.text}>
          {sharedStrings.NO_INTERNET_CHECK}
        </Text>
      </View>
    </ScreenTemplate>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: colors.blue,
  },
  text: { color: colors.white },
});
