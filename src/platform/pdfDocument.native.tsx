import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import files from 'react-native-blob-util';
import Pdf from 'react-native-pdf';
import type { PdfDocumentProps } from './pdfDocument';

const isOwnDocument = (uri: string) => uri.startsWith('data:');

export const PdfDocument = ({ uri, onError }: PdfDocumentProps) => {
  const cacheFileName = useTemporaryFile(isOwnDocument(uri));
  return (
    <Pdf
      source={{ uri, cache: !cacheFileName, cacheFileName }}
      // By itself the viewer trusts any server that answers.
      trustAllCerts={false}
      onError={onError}
      style={styles.document}
    />
  );
};

/** The viewer may still be writing the file as it goes, in milliseconds. */
const UNTIL_WRITTEN = 1000;

/** The viewer draws from a file. Nothing that was handed over by the app itself may stay on the device. */
function useTemporaryFile(isNeeded: boolean) {
  const [name] = useState(() => (isNeeded ? `document-${Date.now()}.pdf` : undefined));
  useEffect(() => {
    if (!name) return;
    return () => {
      const remove = () => files.fs.unlink(`${files.fs.dirs.CacheDir}/${name}`).catch(() => {});
      setTimeout(remove, UNTIL_WRITTEN);
    };
  }, [name]);
  return name;
}

const styles = StyleSheet.create({ document: { flex: 1, width: '100%' } });
