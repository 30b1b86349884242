import { type ReactElement, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Icon } from '../../../ui/components/icons/Icon';
import { GenericListFilterSection } from '../../../ui/components/lists/GenericListFilterSection';
import { GenericListAccessorySelectionType } from '../../../ui/components/lists/GenericTypeWithAccessoryItemList';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { getColorForLevelTypes, getIconForDataTypes } from '../card/loggingDataLooks';
import { getDataTypes, getLevelTypes } from '../loggingDataChoices';
import {
  resetDataTypesFilters,
  resetLevelTypesFilters,
  updateLoggingDataFilters,
} from '../loggingDataFilters';
import { loggingDataStore } from '../loggingDataStore';

const PICTURE_SIZE = 18;

export function LoggingDataFiltersDataTypes() {
  return (
    <TypesSection
      title={getLocalizedValueFor('dev_test_screen.logging_data.filters.dataTypes')}
      items={getDataTypes()}
      selectedItems={loggingDataStore((state) => state.filterOptions?.dataTypes)}
      renderPicture={(type) => (
        <Icon name={getIconForDataTypes(type)} size={PICTURE_SIZE} color={Color.gray200} />
      )}
      onChange={(dataTypes) => updateLoggingDataFilters({ dataTypes })}
      onSelectAll={resetDataTypesFilters}
    />
  );
}

export function LoggingDataFiltersLevelTypes() {
  return (
    <TypesSection
      title={getLocalizedValueFor('dev_test_screen.logging_data.filters.levelTypes')}
      items={getLevelTypes()}
      selectedItems={loggingDataStore((state) => state.filterOptions?.levelTypes)}
      renderPicture={(level) => (
        <View style={[styles.level, { backgroundColor: getColorForLevelTypes(level) }]} />
      )}
      onChange={(levelTypes) => updateLoggingDataFilters({ levelTypes })}
      onSelectAll={resetLevelTypesFilters}
    />
  );
}

type TypesSectionProps<T> = {
  title: string;
  items: readonly T[];
  selectedItems: readonly T[] | undefined;
  renderPicture: (item: T) => ReactElement;
  onChange: (items: T[]) => void;
  onSelectAll: () => void;
};

/** To the log nothing chosen means everything, so the section opens with everything ticked. */
function TypesSection<T extends string>({
  title,
  items,
  selectedItems = [],
  renderPicture,
  onChange,
  onSelectAll,
}: TypesSectionProps<T>) {
  const selectAllIfNone = useEffectEvent(() => {
    if (selectedItems.length === 0) {
      onSelectAll();
    }
  });
  useEffect(() => selectAllIfNone(), []);

  return (
    <GenericListFilterSection
      title={title}
      type={GenericListAccessorySelectionType.BoxedCheckmark}
      itemsToDisplay={items.map((item) => ({ item }))}
      selectedItems={selectedItems}
      rowItemToDisplay={(item) => (
        <View style={styles.row}>
          {renderPicture(item)}
          <Text style={styles.name}>{item}</Text>
        </View>
      )}
      onChange={onChange}
      onClear={selectedItems.length === items.length ? undefined : onSelectAll}
    />
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: LayoutDimensions.spacing3x,
  },
  level: {
    width: PICTURE_SIZE,
    height: PICTURE_SIZE,
    borderRadius: PICTURE_SIZE / 2,
  },
  name: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, FontAlignment.left, Color.gray800),
});
