import { useState } from 'react';
import { View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { Hosts } from '../../../core/config/hosts';
import { AnimatedDottedPagination } from '../../components/carousel/AnimatedDottedPagination';
import { Carousel } from '../../components/carousel/Carousel';
import { CVFastImage } from '../../components/images/CVFastImage';
import {
  FastImageWithPlaceholder,
  FastImageWithPlaceholderType,
} from '../../components/images/FastImageWithPlaceholder';
import { listCardStyles } from '../../components/lists/listCardStyles';
import { Text } from '../../components/Text';
import { GallerySection } from '../GallerySection';

const folder = `${Hosts.images}/corvanta-contenthub/image/upload`;
const photos = [0, 1, 2, 3].map((index) => `${folder}/hotels/1/${index}.jpg`);
const WIDTH = 288;

export function PicturesSection() {
  return (
    <GallerySection title="Pictures">
      <Slider />
      <Slider infiniteScroll />
      <Slider autoPlay />
      <View style={{ flexDirection: 'row', gap: 8 }}>
        <FastImageWithPlaceholder
          type={FastImageWithPlaceholderType.Thumbnail}
          source={`${folder}/missing.jpg`}
          style={{ width: 100, height: 100, borderRadius: 8 }}
        />
        <FastImageWithPlaceholder
          type={FastImageWithPlaceholderType.Card}
          source={undefined}
          style={{ width: 100, height: 100 }}
        />
        <CVFastImage
          source={null}
          placeholder="aIconsAccount"
          style={{ width: 60, height: 60, borderRadius: 30 }}
        />
      </View>
    </GallerySection>
  );
}

function Slider(properties: { infiniteScroll?: boolean; autoPlay?: boolean }) {
  const scrollX = useSharedValue(0);
  const [index, setIndex] = useState<number>();
  return (
    <View style={{ width: WIDTH }} testID={`Slider${Object.keys(properties)}`}>
      <Carousel
        {...properties}
        items={photos}
        itemWidth={WIDTH}
        scrollX={scrollX}
        keyExtractor={(photo, position) => photo + position}
        renderItem={(photo) => (
          <FastImageWithPlaceholder
            type={FastImageWithPlaceholderType.Card}
            source={photo}
            style={{ width: WIDTH, height: 180 }}
          />
        )}
        onSnapToItem={setIndex}
      />
      <AnimatedDottedPagination
        numberOfItems={photos.length}
        itemWidth={WIDTH}
        scrollX={scrollX}
        style={{ position: 'absolute', bottom: 20, marginBottom: 12 }}
      />
      <Text style={listCardStyles.title}>{`${Object.keys(properties)} ${index}`}</Text>
    </View>
  );
}
