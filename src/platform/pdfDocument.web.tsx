import { useEffect, useEffectEvent, useState } from 'react';
import type { PdfDocumentProps } from './pdfDocument';

const PDF = 'application/pdf';
/** For browsers without a viewer of their own. */
const OPEN = 'Open the PDF';

async function load(uri: string): Promise<string> {
  const response = await fetch(uri).catch(() => undefined);
  // Other sites seldom let a script read what they send. The browser's viewer may show it all the same.
  if (!response) return uri;
  const content = await response.blob();
  if (!response.ok || (await content.slice(0, 5).text()) !== '%PDF-') throw new Error(`No PDF at ${uri}`);
  return URL.createObjectURL(new Blob([content], { type: PDF }));
}

export function PdfDocument({ uri, onError }: PdfDocumentProps) {
  const [address, setAddress] = useState<string>();
  const tellError = useEffectEvent(onError);

  useEffect(() => {
    let isGone = false;
    const loading = load(uri);
    loading.then(
      loaded => !isGone && setAddress(loaded),
      error => !isGone && tellError(error),
    );
    return () => {
      isGone = true;
      loading.then(URL.revokeObjectURL, () => {});
    };
  }, [uri]);

  return (
    <div style={{ flex: 1, display: 'flex', width: '100%' }}>
      {address && (
        <object data={`${address}#toolbar=0`} type={PDF} aria-label="PDF" style={{ flex: 1 }}>
          <a href={address} target="_blank" rel="noreferrer">
            {OPEN}
          </a>
        </object>
      )}
    </div>
  );
}
