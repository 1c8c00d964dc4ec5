import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { PdfDocument } from '@/platform/pdfDocument';
import { platformUtils } from '@/state/deviceInformation';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { Text } from '@/ui/text/Text';
import { getDeprecatedStatusBarHeight } from '@/ui/tokens/deprecatedInsets';
import { sharedStrings } from '@/utils/copy';

declare module '@/navigation/routes' {
  interface RouteParams {
    PDFModal: { uri: string };
  }
}

/** Shows an agreement or a statement over the whole screen. */
export default function PDFModal({ navigation, route: { params } }: ScreenProps<'PDFModal'>) {
  const uri = params?.uri;
  const [hasError, setHasError] = useState(false);

  return (
    <ScreenTemplate
      templateType={TemplateTypes.FULLSCREEN}
      hasCloseButton
      onClose={() => navigation.isFocused() && navigation.pop()}
    >
      {hasError || !uri ? (
        <View style={styles.error}>
          <Text centered size={15} lineHeight={18}>
            {sharedStrings.PDF_ERROR}
          </Text>
        </View>
      ) : (
        <PDFView uri={uri} hasError={() => setHasError(true)} />
      )}
    </ScreenTemplate>
  );
}

const PDFView = ({ uri, hasError }: { uri: string; hasError?: (error: unknown) => void }) => (
  <View style={styles.document}>
    <PdfDocument uri={uri} onError={error => hasError?.(error)} />
  </View>
);

const styles = StyleSheet.create({
  error: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  document: {
    flex: 1,
    alignItems: 'center',
    // There the viewer would begin under the status bar.
    paddingTop: platformUtils.isAndroid() ? getDeprecatedStatusBarHeight() : 0,
  },
});
