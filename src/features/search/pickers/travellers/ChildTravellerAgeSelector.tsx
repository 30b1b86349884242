import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { Icon } from '../../../../ui/components/icons/Icon';
import { CommonCheckmarkItemList } from '../../../../ui/components/lists/CommonCheckmarkItemList';
import { CommonCheckmarkItem } from '../../../../ui/components/lists/commonCheckmarkItem';
import { HalfScreenModal } from '../../../../ui/components/sheets/HalfScreenModal';
import { Text } from '../../../../ui/components/Text';
import { Touchable } from '../../../../ui/components/Touchable';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import type { ChildTraveller } from '../../model/searchRecords';
import { ChildAges, mapChildAgeToCopy } from './childAges';

type Props = {
  child: ChildTraveller;
  index: number;
  /** Marks the field while no age is chosen. */
  shouldHighlightOnError: boolean;
  onChildAgeSelectionSave: (age: number) => void;
  testID?: string;
};

/** The age of a child, chosen on a sheet. */
export function ChildTravellerAgeSelector({
  child: { age },
  index,
  shouldHighlightOnError,
  onChildAgeSelectionSave,
  testID = '',
}: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);

  const title = `${getLocalizedValueFor('flights_app.hotel.search_form.child')} ${index + 1}`;
  const text = age === null ? getLocalizedValueFor('mobile_app.search.add_child') : mapChildAgeToCopy(age);
  const fieldID = `${testID}ChildAgeSelectorN${index + 1}`;
  return (
    <>
      <Touchable
        aria-label={`${title}, ${text}`}
        aria-expanded={isOpen}
        style={[styles.field, shouldHighlightOnError && age === null && styles.error]}
        testID={`${fieldID}TestID`}
        onPress={() => setIsOpen(true)}
      >
        <View style={styles.texts}>
          <Text style={styles.title}>{title}</Text>
          <Text
            numberOfLines={1}
            style={[styles.age, age === null && styles.placeholder]}
            testID={`${fieldID}TextTestID`}
          >
            {text}
          </Text>
        </View>
        <Icon name="aControlsDisclosureExpand16" size={16} />
      </Touchable>
      <HalfScreenModal
        isVisible={isOpen}
        headerTitle={getLocalizedValueFor('mobile_app.search.select_age.title')}
        close={close}
      >
        <ChildTravellerAgePickerScreen
          childAgeSelected={age}
          onChildAgeSelectionSave={(chosenAge) => {
            onChildAgeSelectionSave(chosenAge);
            close();
          }}
        />
      </HalfScreenModal>
    </>
  );
}

type AgePickerProps = {
  childAgeSelected: number | null;
  onChildAgeSelectionSave: (age: number) => void;
};

function ChildTravellerAgePickerScreen({ childAgeSelected, onChildAgeSelectionSave }: AgePickerProps) {
  return (
    <View style={styles.ages}>
      <CommonCheckmarkItemList
        commonCheckmarkItems={ChildAges.map(
          (age) => new CommonCheckmarkItem(mapChildAgeToCopy(age), age === childAgeSelected, age),
        )}
        onPress={onChildAgeSelectionSave}
      />
    </View>
  );
}

const { left } = FontAlignment;

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: LayoutDimensions.spacing3x,
    paddingHorizontal: LayoutDimensions.spacing4x,
    paddingVertical: LayoutDimensions.spacing2x,
    borderRadius: LayoutDimensions.spacing2x,
    borderWidth: 1,
    borderColor: Color.gray100,
  },
  error: { borderColor: Color.danger400 },
  texts: { flex: 1 },
  title: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body3, left, Color.gray400),
  age: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, left, Color.gray800),
  placeholder: { color: Color.gray400 },
  ages: { paddingVertical: LayoutDimensions.spacing4x },
});
