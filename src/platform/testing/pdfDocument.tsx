import { View } from 'react-native';
import type { PdfDocumentProps } from '../pdfDocument';

/** Stands where the document would be. A test reads its `props`, and fires "error". */
export const PdfDocument = (props: PdfDocumentProps) => <View testID="pdf-document" {...props} />;
