import type { ComponentType } from 'react';

export type PdfDocumentProps = {
  /** A secure address, or the document itself as a "data:" address in Base64. */
  uri: string;
  /** The address can't be reached, or holds no PDF. */
  onError: (error: unknown) => void;
};

/** Draws a PDF over its parent. What came from an address is kept on the device. */
export declare const PdfDocument: ComponentType<PdfDocumentProps>;
