import { memo, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageCounter } from '../../../../ui/components/images/ImageCounter';
import { Spinner } from '../../../../ui/components/Spinner';
import { Device } from '../../../../ui/tokens/device';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { PdfView } from './lazyPdfView';

const INITIAL_SIZE = { width: 400, height: 400 };
const MAX_HEIGHT = 600;
const CARD_PADDING = 20;

const getDefaultWidth = () =>
  Device.getWindowSize().width - 2 * (Device.getHorizontalMarginValueBasedOnScreenSize() + CARD_PADDING);

type PdfDocumentCardProps = {
  uri?: string;
  /** Base64 text. Wins over `uri`. */
  rawData?: string;
  onError: () => void;
  documentWidth?: number;
};

/** A document, sized by its first page. What is longer or enlarged scrolls inside it. */
export const PdfDocumentCard = memo(function PdfDocumentCard({
  uri,
  rawData,
  onError,
  documentWidth,
}: PdfDocumentCardProps) {
  const [defaultWidth] = useState(getDefaultWidth);
  const [size, setSize] = useState(INITIAL_SIZE);
  const source = rawData ? `data:application/pdf;base64,${rawData}` : uri;
  const [shownSource, setShownSource] = useState<string>();
  const [place, setPlace] = useState({ page: 1, pages: 1 });

  const reportMissingView = useEffectEvent(onError);
  useEffect(() => {
    PdfView.preload().catch(() => reportMissingView());
  }, []);

  const fit = (page: { width: number; height: number }) => {
    const width = documentWidth ?? defaultWidth;
    setSize({ width, height: (page.height / page.width) * width });
    setShownSource(source);
  };

  return (
    <View style={[styles.card, { width: size.width, height: Math.min(size.height, MAX_HEIGHT) }]}>
      {source && (
        <PdfView
          source={source}
          onLoad={fit}
          onPage={(page, pages) => setPlace({ page, pages })}
          onError={onError}
        />
      )}
      {place.pages > 1 && (
        // Nothing else tells that the document goes on below.
        <View pointerEvents="none" style={StyleSheet.absoluteFill}>
          <ImageCounter
            maxCount={place.pages}
            currentImage={place.page - 1}
            containerStyle={styles.counter}
          />
        </View>
      )}
      {(!source || shownSource !== source) && (
        <View style={styles.loading}>
          <Spinner size={48} />
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  card: { alignSelf: 'center', maxWidth: '100%', marginVertical: LayoutDimensions.spacing5x },
  counter: { bottom: LayoutDimensions.spacing2x, opacity: 0.6 },
  loading: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
