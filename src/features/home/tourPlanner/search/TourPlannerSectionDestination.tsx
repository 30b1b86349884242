import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { SearchSelectorsNavigationHelper } from '../../../../navigation/helpers/searchSelectorsNavigationHelper';
import { Icon } from '../../../../ui/components/icons/Icon';
import { Text } from '../../../../ui/components/Text';
import { Touchable } from '../../../../ui/components/Touchable';
import { FieldMessage } from '../../../../ui/forms/FieldMessage';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import type { SearchLocation } from '../../../search/model/searchRecords';
import { SearchProductType } from '../../../search/model/searchVocabulary';

type ContainerProps = {
  destination?: SearchLocation;
  hasError?: boolean;
  onUpdateDestination: (destination: SearchLocation) => void;
};

export function TourPlannerSectionDestinationContainer({
  destination,
  hasError,
  onUpdateDestination,
}: ContainerProps) {
  const choose = () =>
    SearchSelectorsNavigationHelper.navigateToOriginDestinationPickerScreen(
      SearchProductType.hotel,
      false,
      onUpdateDestination,
      false,
      false,
      true,
    );
  return <TourPlannerSectionDestination destination={destination} hasError={hasError} onFieldTap={choose} />;
}

type Props = { destination?: SearchLocation; hasError?: boolean; onFieldTap: () => void };

export function TourPlannerSectionDestination({ destination, hasError = false, onFieldTap }: Props) {
  const title = getLocalizedValueFor('app.tour_planner.search.where_to');
  const value = destination?.displayTitle;
  const shown = value ?? getLocalizedValueFor('app.tour_planner.search.choose_a_destination');
  return (
    <View style={styles.card}>
      <Text style={styles.title}>{title}</Text>
      <View>
        <Touchable
          aria-label={`${title}, ${shown}`}
          style={[styles.field, hasError && styles.fieldInError]}
          onPress={onFieldTap}
        >
          <Icon name="location" size={20} color={Color.gray400} />
          <Text numberOfLines={1} style={[styles.value, value === undefined && styles.placeholder]}>
            {shown}
          </Text>
        </Touchable>
        {hasError && (
          <FieldMessage isError text={getLocalizedValueFor('app.tour_planner.search.destination.error')} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: LayoutDimensions.spacing3x,
    padding: LayoutDimensions.spacing4x,
    borderRadius: LayoutDimensions.spacing4x,
    backgroundColor: Color.gray0,
  },
  title: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title3, FontAlignment.left, Color.gray800),
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: LayoutDimensions.spacing2x,
    minHeight: LayoutDimensions.spacing12x,
    paddingHorizontal: LayoutDimensions.spacing3x,
    borderWidth: 1,
    borderColor: Color.gray50,
    borderRadius: LayoutDimensions.spacing2x,
    backgroundColor: Color.gray50,
  },
  fieldInError: { borderColor: Color.danger400 },
  value: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, FontAlignment.left, Color.gray800),
    flex: 1,
  },
  placeholder: { color: Color.gray400 },
});
