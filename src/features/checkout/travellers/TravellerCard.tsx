import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { unixDateFormatterUtc } from '../../../core/services/dates/dateServices';
import type { PersonalDetails } from '../../../core/user/personalDetails';
import { getLocalizedValueFor } from '../../../localization/localize';
import { focusOn } from '../../../platform/focusOn';
import { Icon } from '../../../ui/components/icons/Icon';
import { ShadowView } from '../../../ui/components/ShadowView';
import { Text } from '../../../ui/components/Text';
import { Touchable, type TouchableHandle } from '../../../ui/components/Touchable';
import type { FieldHandle } from '../../../ui/forms/fieldHandle';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { ShadowType } from '../../../ui/tokens/shadows';
import { InformativeErrorAlertBox } from './InformativeErrorAlertBox';
import { Initials } from './Initials';
import { TravellerPersonalDetailsFormatter } from './travellerPersonalDetailsFormatter';

type TravellerCardProps = {
  personalDetails: PersonalDetails;
  onPress: () => void;
  /** Otherwise an arrow says that the card opens something. */
  showClearIcon?: boolean;
  onClear?: () => void;
  testID?: string;
  ref?: Ref<FieldHandle>;
};

const isAbsent = (value: unknown): value is undefined | null => value === undefined || value === null;

function hasMissingDetails({ gender, name, surname, dateOfBirth }: PersonalDetails): boolean {
  return isAbsent(gender) || isAbsent(name) || isAbsent(surname) || isAbsent(dateOfBirth);
}

/** A person with everything that a booking asks for, or with the question for what is missing. */
export function TravellerCard({
  personalDetails,
  onPress,
  showClearIcon = false,
  onClear,
  testID = '',
  ref,
}: TravellerCardProps) {
  const isIncomplete = hasMissingDetails(personalDetails);
  const completion = useRef<TouchableHandle>(null);
  useImperativeHandle(ref, () => ({
    hasError: (takesFocus = false) => {
      if (isIncomplete && takesFocus) {
        focusOn(completion.current);
      }
      return isIncomplete;
    },
  }));
  const { dateOfBirth } = personalDetails;
  const hasName = TravellerPersonalDetailsFormatter.formatInitials(personalDetails) !== '';
  const fullName = TravellerPersonalDetailsFormatter.formatFullName(personalDetails);
  return (
    <ShadowView type={ShadowType.shadow6} borderRadius={8} viewStyle={styles.card}>
      <View style={styles.row}>
        <Touchable style={styles.person} testID={`${testID}TravellerCardView`} onPress={onPress}>
          <Initials personalDetails={personalDetails} size={40} />
          <View style={styles.texts}>
            <Text numberOfLines={1} style={hasName ? styles.name : styles.missing}>
              {fullName}
            </Text>
            <Text style={isAbsent(dateOfBirth) ? styles.missing : styles.birthDate}>
              {isAbsent(dateOfBirth)
                ? getLocalizedValueFor('app.general.birth_date')
                : unixDateFormatterUtc.formatToDayMonthYearWithDots(dateOfBirth)}
            </Text>
          </View>
          {!showClearIcon && <Icon name="aControlsDisclosureLeft16" size={16} color={Color.gray400} />}
        </Touchable>
        {showClearIcon && (
          <Touchable
            aria-label={`${getLocalizedValueFor('app.general.delete')}, ${fullName}`}
            style={styles.clear}
            testID={`${testID}TravellerCardClear`}
            onPress={onClear}
          >
            <Icon name="close" size={20} color={Color.gray400} />
          </Touchable>
        )}
      </View>
      {isIncomplete && (
        <InformativeErrorAlertBox
          ref={completion}
          ctaTitle={getLocalizedValueFor('app.flight.checkout.enter_missing_info')}
          ctaOnPress={onPress}
        />
      )}
    </ShadowView>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: LayoutDimensions.spacing3x,
    padding: LayoutDimensions.spacing4x,
    backgroundColor: Color.gray0,
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  person: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: LayoutDimensions.spacing3x },
  texts: { flex: 1 },
  name: generateFontStyleWith(FontFamily.ubuntuBold, FontType.body1, FontAlignment.left, Color.gray800),
  birthDate: generateFontStyleWith(
    FontFamily.ubuntuRegular,
    FontType.body2,
    FontAlignment.left,
    Color.gray400,
  ),
  missing: generateFontStyleWith(
    FontFamily.ubuntuRegularItalic,
    FontType.body2,
    FontAlignment.left,
    Color.gray400,
  ),
  clear: {
    alignItems: 'center',
    justifyContent: 'center',
    width: LayoutDimensions.spacing11x,
    height: LayoutDimensions.spacing11x,
    marginRight: -LayoutDimensions.spacing3x,
  },
});
