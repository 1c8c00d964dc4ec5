/*
 * Shows a full-screen notice about the missing connection, without a button. Whether the app was
 * still starting is settled at the first render, and that answer decides whether the screen may
 * stay.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/state/hooks';
import { selectAppIsReady } from '@/state/shared/selectors';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { Text } from '@/ui/text/Text';
import { TextWeight } from '@/ui/text/typefaces';
import { colors } from '@/ui/tokens/colors';
import { fontSizes } from '@/ui/tokens/sharedStyles';
import { sharedStrings } from '@/utils/copy';

/** Shown while a device without a connection starts; the app goes on by itself. Later it has nothing to wait for. */
export default function OfflineScreen() {
  const appIsReady = useAppSelector(selectAppIsReady);
  // useState keeps the value of the first render. When appIsReady turns true later, isStarting
  // remains true, so useLeaveUnless is not set off by the app getting ready. A plain !appIsReady
  // would change under it.
  const [isStarting] = useState(!appIsReady);
  useLeaveUnless(isStarting);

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
