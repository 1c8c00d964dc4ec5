/*
 * Draws a picture, a short message and a retry button in the middle of the free space. It keeps no
 * state: a press calls `onResetError`, with which `ErrorBoundary` clears its error and draws the
 * children again.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/ui/buttons/Touchable';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { getFontFamily, TextWeight } from '@/ui/text/typefaces';
import { rebrandColors } from '@/ui/tokens/colors';

/** It has to show even where there is no store: hence the toolkit's own text. */
export function ErrorFallbackComponent({ onResetError }: { onResetError: () => void }) {
  // The alert role marks the message as important for screen readers, since it replaces content
  // without any action by the user.
  return (
    <View style={styles.section}>
      <Image name={ImageName.SKULLS_STARS} width={75} height={75} />
      <Text style={styles.text} accessibilityRole="alert">
        There's been a problem
      </Text>
      <Touchable accessibilityRole="button" onPress={onResetError} style={styles.button}>
        <Text style={styles.retry}>Retry</Text>
      </Touchable>
    </View>
  );
}

/**
 * The toolkit's text knows nothing of the app's typefaces, so each text style names its font
 * family itself.
 */
const styles = StyleSheet.create({
  section: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  text: {
    marginTop: 18,
    marginBottom: 8,
    textAlign: 'center',
    fontSize: 16,
    fontFamily: getFontFamily(TextWeight.REGULAR),
  },
  button: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 22 },
  retry: { fontSize: 16, fontFamily: getFontFamily(TextWeight.SEMIBOLD), color: rebrandColors.blue },
});
