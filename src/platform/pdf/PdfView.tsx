import { File, Paths } from 'expo-file-system';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import Pdf from 'react-native-pdf';
import type { PdfProps } from './pdfTypes';

const MAX_ZOOM = 5;

/** Shows every page of a document, as wide as its frame. Fingers enlarge it. */
export default function PdfView({ source, onLoad, onPage, onError }: PdfProps) {
  const [uri, setUri] = useState('');
  const reportFailure = useEffectEvent(onError);

  // Given the data address itself, the library would leave a copy of the document on the phone for good.
  useEffect(() => {
    const file = new File(Paths.cache, `document-${Date.now()}.pdf`);
    try {
      file.write(source.slice(source.indexOf(',') + 1), { encoding: 'base64' });
      setUri(file.uri);
    } catch (error) {
      reportFailure(error);
    }
    return () => {
      if (file.exists) {
        file.delete();
      }
    };
  }, [source]);

  return uri ? (
    <Pdf
      source={{ uri }}
      maxScale={MAX_ZOOM}
      style={styles.document}
      onLoadComplete={(_pages, _path, page) => onLoad(page)}
      onPageChanged={onPage}
      onError={onError}
    />
  ) : null;
}

const styles = StyleSheet.create({ document: { flex: 1, backgroundColor: 'transparent' } });
