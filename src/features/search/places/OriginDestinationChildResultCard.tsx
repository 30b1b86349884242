import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { PressableWithFeedback } from '../../../ui/components/buttons/PressableWithFeedback';
import { Icon } from '../../../ui/components/icons/Icon';
import { Color } from '../../../ui/tokens/color';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import type { SearchLocation } from '../model/searchRecords';
import { SearchLocationType } from '../model/searchVocabulary';
import { OriginDestinationHighlightTitle } from './OriginDestinationHighlightTitle';
import { originDestinationIcons } from './originDestinationIcons';

type Props = { searchLocation: SearchLocation; query: string; onPress: (location: SearchLocation) => void };

/** A place below the one that it belongs to. */
export function OriginDestinationChildResultCard({ searchLocation, query, onPress }: Props) {
  const { displayTitle, type } = searchLocation;
  return (
    <PressableWithFeedback
      aria-label={displayTitle}
      style={styles.card}
      testID="OriginDestinationChildResultCard"
      onPress={() => onPress(searchLocation)}
    >
      {type === SearchLocationType.Airports && (
        <Svg
          width={ARROW_SIZE}
          height={ARROW_SIZE}
          viewBox="0 0 16 16"
          testID="OriginDestinationChildResultCardImage"
        >
          <Path
            d="M3 2v5a3 3 0 0 0 3 3h7M10 7l3 3-3 3"
            stroke={Color.gray200}
            strokeWidth={1.5}
            fill="none"
          />
        </Svg>
      )}
      <Icon name={originDestinationIcons[type]} size={20} />
      <View style={styles.title}>
        <OriginDestinationHighlightTitle displayTitle={displayTitle} query={query} />
      </View>
    </PressableWithFeedback>
  );
}

const ARROW_SIZE = 16;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: LayoutDimensions.spacing2x,
    minHeight: LayoutDimensions.spacing11x,
    paddingVertical: LayoutDimensions.spacing,
    paddingRight: LayoutDimensions.spacing4x,
    paddingLeft: LayoutDimensions.spacing14x,
  },
  title: { flex: 1 },
});
