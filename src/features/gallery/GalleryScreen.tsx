import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { FlatList, Modal, Platform, StyleSheet } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  adaptCloudinaryImageToTargetSize,
  EcoCloudinaryConfiguration,
  TargetSizeType,
} from '../../core/networking/images/adaptCloudinaryImageToTargetSize';
import { useAnalyticsTracker } from '../../core/services/analytics/useAnalyticsTracker';
import type { RootParamList } from '../../navigation/rootParamList';
import { useTurn } from '../../ui/components/sheets/useTurn';
import { BasicStatusBarStyle } from '../../ui/statusBar/setStatusBarStyle';
import { useStatusBar } from '../../ui/statusBar/useStatusBar';
import { Color } from '../../ui/tokens/color';
import { Device } from '../../ui/tokens/device';
import { LayoutDimensions } from '../../ui/tokens/layoutDimensions';
import { FullScreenImage } from './FullScreenImage';
import { GalleryRow, isBlock } from './GalleryRow';
import type { GalleryEvent } from './routes';
import { useGalleryGrouper } from './useGalleryGrouper';

const LARGEST_BATCH = 10;

/** All pictures in a grid. A tap shows one of them in full. */
export default function GalleryScreen({
  route,
  navigation,
}: StackScreenProps<RootParamList, 'GalleryScreen'>) {
  const { images, headerTitle, targetSize, pattern, trackingProps } = route.params;
  const { bottom } = useSafeAreaInsets();
  const [openedImage, setOpenedImage] = useState(0);
  const [isViewerWanted, setIsViewerWanted] = useState(false);
  const isViewerOpen = useTurn(isViewerWanted, { isMovedBySystem: true });

  const isResized = targetSize !== undefined;
  const gridImages = useMemo(
    () => (isResized ? images.map((image) => ({ ...image, url: toCardSize(image.url) })) : images),
    [images, isResized],
  );
  const groups = useGalleryGrouper(pattern, gridImages, [pattern]);
  const ranks = useMemo(() => rankBlocks(groups.map(isBlock)), [groups]);

  const style = Platform.OS === 'ios' ? BasicStatusBarStyle.light : BasicStatusBarStyle.dark;
  useStatusBar(isViewerOpen ? BasicStatusBarStyle.light : style, isViewerOpen);

  useEffect(() => navigation.setOptions({ title: headerTitle }), [navigation, headerTitle]);

  const analytics = useAnalyticsTracker();
  const logEvent = useEffectEvent((event: GalleryEvent | undefined) => {
    if (event) {
      void analytics.log(event.eventName, event.eventParams ?? {});
    }
  });
  const logOpening = useEffectEvent(() => logEvent(trackingProps?.mountEvent));
  const logClosing = useEffectEvent(() => logEvent(trackingProps?.closeEvent));
  useEffect(() => logOpening(), []);
  useEffect(() => navigation.addListener('beforeRemove', () => logClosing()), [navigation]);

  const isMotionReduced = useReducedMotion();
  const openViewer = (imageIndex: number) => {
    setOpenedImage(imageIndex);
    setIsViewerWanted(true);
  };
  const closeViewer = () => setIsViewerWanted(false);
  // It would lie over the screen that a link leads to.
  useEffect(() => navigation.addListener('blur', () => setIsViewerWanted(false)), [navigation]);

  return (
    <>
      <FlatList
        data={groups}
        keyExtractor={([first]) => `${first.imageIndex} ${first.url}`}
        renderItem={({ item, index }) => (
          <GalleryRow
            images={item}
            isBigImageFirst={ranks[index] % 2 === 0}
            numberOfImages={images.length}
            onPress={openViewer}
          />
        )}
        maxToRenderPerBatch={LARGEST_BATCH}
        showsVerticalScrollIndicator={false}
        style={styles.screen}
        contentContainerStyle={{
          paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize(),
          paddingTop: LayoutDimensions.spacing4x,
          paddingBottom: LayoutDimensions.spacing4x + (bottom || LayoutDimensions.spacing8x),
        }}
      />
      <Modal
        visible={isViewerOpen}
        statusBarTranslucent
        animationType={isMotionReduced ? 'none' : 'slide'}
        supportedOrientations={['portrait', 'landscape']}
        onRequestClose={closeViewer}
      >
        {/* Stays while it slides out; then the modal drops it. */}
        <FullScreenImage
          key={openedImage}
          images={images}
          initialImageIndex={openedImage}
          onClose={closeViewer}
        />
      </Modal>
    </>
  );
}

const toCardSize = (url: string) =>
  adaptCloudinaryImageToTargetSize(url, TargetSizeType.CARD, EcoCloudinaryConfiguration) ?? url;

/** The place of every block among the blocks: its big picture stands left and right by turns. */
function rankBlocks(areBlocks: readonly boolean[]): number[] {
  let rank = -1;
  return areBlocks.map((isBlockAtThisPlace) => {
    rank += Number(isBlockAtThisPlace);
    return rank;
  });
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.gray50 },
});
