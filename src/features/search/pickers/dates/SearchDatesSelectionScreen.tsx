import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../../localization/localize';
import type { RootParamList } from '../../../../navigation/rootParamList';
import { Color } from '../../../../ui/tokens/color';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { canHandleFlexibleDates } from '../../model/canHandleFlexibleDates';
import { DatesSelectionType } from '../../model/searchVocabulary';
import { FlexibleDatesView } from '../flexibleDates/FlexibleDatesView';
import { ExactDatesView } from './ExactDatesView';
import { SegmentedControl } from './SegmentedControl';

/** Chooses the dates of a search: exact ones or, where the product allows it, flexible ones. */
export default function SearchDatesSelectionScreen() {
  const { params } = useRoute<RouteProp<RootParamList, 'SearchDatesSelectionScreen'>>();
  const { productType, calendarProps, flexibleDatesProps, allowFlexibleDates = true } = params;
  const [selectionType, setSelectionType] = useState(
    params.datesSelectionType ?? DatesSelectionType.Calendar,
  );

  const isFlexibleDatesEnabled = allowFlexibleDates && canHandleFlexibleDates(productType);
  const exactDates = (
    <ExactDatesView
      {...calendarProps}
      productType={productType}
      isFlexibleDatesEnabled={isFlexibleDatesEnabled}
    />
  );
  if (!isFlexibleDatesEnabled) {
    return exactDates;
  }
  return (
    <View style={styles.screen}>
      <SegmentedControl
        // In the order of the selection types.
        items={[
          getLocalizedValueFor('mobile_app.search.calendar').toUpperCase(),
          getLocalizedValueFor('mobile_app.search.flexible_dates').toUpperCase(),
        ]}
        selectedIndex={selectionType}
        style={styles.tabs}
        testID="Calendar"
        onChange={setSelectionType}
      />
      {selectionType === DatesSelectionType.FlexibleDates ? (
        <FlexibleDatesView {...flexibleDatesProps} productType={productType} />
      ) : (
        exactDates
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.gray0 },
  tabs: { marginBottom: LayoutDimensions.spacing2x },
});
