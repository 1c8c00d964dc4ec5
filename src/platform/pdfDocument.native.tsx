import { StyleSheet } from 'react-native';
import Pdf from 'react-native-pdf';
import type { PdfDocumentProps } from './pdfDocument';

export const PdfDocument = ({ uri, onError }: PdfDocumentProps) => (
  // By itself the viewer trusts any server that answers.
  <Pdf source={{ uri, cache: true }} trustAllCerts={false} onError={onError} style={styles.document} />
);

const styles = StyleSheet.create({ document: { flex: 1, width: '100%' } });
