/*
 * Draws a place as a pressable row with icon, highlighted title and optional subtitle, and below
 * it a row for each of its children. Whether the row can be pressed follows from the kind of place
 * and the field being filled, and the same result sets its colours. Parent and child rows are
 * given the same onPress, so the caller handles a choice in one way.
 */
import { StyleSheet, View } from 'react-native';
import { PressableWithFeedback } from '../../../ui/components/buttons/PressableWithFeedback';
import { Icon } from '../../../ui/components/icons/Icon';
import { ListDivider } from '../../../ui/components/lists/ListDivider';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import type { SearchLocation } from '../model/searchRecords';
import { SearchLocationType, SearchProductType } from '../model/searchVocabulary';
import { OriginDestinationChildResultCard } from './OriginDestinationChildResultCard';
import { OriginDestinationHighlightTitle } from './OriginDestinationHighlightTitle';
import { originDestinationIcons } from './originDestinationIcons';

/**
 * The row keeps no state; what it shows follows from these props alone.
 */
type Props = {
  searchLocation: SearchLocation;
  /**
   * Position in the list, from 0. Only rows after the first draw a separator.
   */
  index: number;
  query?: string;
  isSelectingOrigin: boolean;
  productType: SearchProductType;
  onPress: (location: SearchLocation) => void;
  /**
   * Leaves out the child rows, even if the stored place has children.
   */
  fromHistory?: boolean;
};

/** One place, followed by its airports unless it comes from the history. */
export function OriginDestinationResultCard({
  searchLocation,
  index,
  query = '',
  isSelectingOrigin,
  productType,
  onPress,
  fromHistory = false,
}: Props) {
  const { displayTitle, displaySubtitle, type, code, name, children } = searchLocation;
  // A place that can't be chosen is still drawn, as the heading of its airports. For a flight, a
  // country is greyed out while the rows below it get no disabled flag.
  const isDisabled = !canBeChosen(type, isSelectingOrigin, productType);
  // Undefined leaves the icon and the subtitle in their usual colours.
  const tint = isDisabled ? Color.gray200 : undefined;
  // The label drops an empty subtitle before joining: "Rome" and "Italy" give "Rome, Italy", while
  // "Rome" alone gets no trailing comma.
  return (
    <>
      <PressableWithFeedback
        aria-label={[displayTitle, displaySubtitle].filter(Boolean).join(', ')}
        aria-disabled={isDisabled}
        disabled={isDisabled}
        style={styles.card}
        testID={`OriginDestinationResultCard${type === SearchLocationType.Airports ? code : name}`}
        onPress={() => onPress(searchLocation)}
      >
        <Icon name={originDestinationIcons[type]} color={tint} testID="OriginDestinationResultCardImage" />
        <View style={styles.texts}>
          {index > 0 && <ListDivider style={styles.separator} testID="Separator" />}
          <OriginDestinationHighlightTitle displayTitle={displayTitle} query={query} disabled={isDisabled} />
          {displaySubtitle !== '' && (
            <Text
              numberOfLines={1}
              style={[styles.subtitle, tint && { color: tint }]}
              testID="OriginDestinationResultCardSubtitle"
            >
              {displaySubtitle}
            </Text>
          )}
        </View>
      </PressableWithFeedback>
      {!fromHistory &&
        children.map((child, position) => (
          <OriginDestinationChildResultCard
            // biome-ignore lint/suspicious/noArrayIndexKey: a reply may name a place twice
            key={`${position}${child.type}${child.code}`}
            searchLocation={child}
            query={query}
            onPress={onPress}
          />
        ))}
    </>
  );
}

/** Flights start and end at airports; only a stay can be searched for in a whole country or region. */
function canBeChosen(type: SearchLocationType, isOrigin: boolean, productType: SearchProductType): boolean {
  // Only countries and regions are restricted. As the destination of a package a country passes;
  // as its origin, or on either side of a flight, it doesn't. Other kinds pass for every field.
  const isArea = type === SearchLocationType.Country || type === SearchLocationType.Region;
  return !isArea || (!isOrigin && productType !== SearchProductType.flight);
}

/**
 * The separator is positioned absolutely inside the text column, so it adds no height and starts
 * to the right of the icon. The minimum height keeps a row without a subtitle from shrinking.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: LayoutDimensions.spacing4x,
    paddingLeft: LayoutDimensions.spacing4x,
  },
  texts: {
    flex: 1,
    justifyContent: 'center',
    minHeight: LayoutDimensions.spacing14x,
    paddingVertical: LayoutDimensions.spacing2x,
    paddingRight: LayoutDimensions.spacing4x,
  },
  separator: { position: 'absolute', top: 0, right: 0, left: 0 },
  subtitle: generateFontStyleWith(
    FontFamily.ubuntuRegular,
    FontType.body2,
    FontAlignment.left,
    Color.gray400,
  ),
});
