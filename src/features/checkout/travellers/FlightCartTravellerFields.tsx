import { memo, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { UnixDate } from '../../../core/services/dates/timestampAdapter';
import type { TravelBuddy } from '../../../core/user/travelBuddy';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Text } from '../../../ui/components/Text';
import { checkAll, type FieldHandle } from '../../../ui/forms/fieldHandle';
import { fieldLayout } from '../../../ui/forms/fieldLayout';
import { PersonalDetailsFieldType, TravelDocumentsFieldType } from '../../../ui/forms/fieldTypes';
import { FlightFunnelInputError } from '../../../ui/forms/flightFunnelInputError';
import { PersonalDetailsFields } from '../../../ui/forms/PersonalDetailsFields';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { flightFunnelTrackingHelper } from '../../flights/tracking/flightFunnelTrackingHelper';
import {
  FlightFunnelTrackingAppScreen,
  FlightFunnelTrackingEvent,
  FlightFunnelTrackingPageSection,
  FlightFunnelTrackingParam as Param,
} from '../../flights/tracking/flightFunnelTrackingVocabulary';
import { TravellersType } from '../../search/model/searchVocabulary';
import type { CartConfiguration } from '../cart/cartConfiguration';
import { Traveller } from '../cart/traveller';
import { getTravellerFields } from '../cart/usualFields';
import { TravelBuddyAddSwitchField } from './TravelBuddyAddSwitchField';
import { TravelDocumentsFields } from './TravelDocumentsFields';
import { TravellerCard } from './TravellerCard';
import { TravellerChipsHeader } from './TravellerChipsHeader';
import { travellerTypes } from './travellerTypes';
import { type PersonChoiceProps, useChosenPerson } from './useChosenPerson';

export type TravellerFormHandle = FieldHandle & {
  /** A copy of what the form holds. */
  getValidatedCartTraveller: () => Traveller;
  /** Whether the traveller was typed, and is to be saved as a companion. */
  shouldSaveItAsABuddy: () => boolean;
  /** Shows a companion in place of the fields. */
  displayTravelBuddy: (buddy: TravelBuddy) => void;
  /** Whether what the cart refuses can be mended here. */
  hasFieldFor: (inputError: string) => boolean;
};

type FlightCartTravellerFieldsProps = PersonChoiceProps & {
  /** Some form has chosen the owner. */
  userChipSelected: boolean;
  searchID?: string | null;
  appSearchId?: string | null;
  travellersConfiguration: CartConfiguration['travellers'];
  type: TravellersType;
  /** Of the last flight: ages count on that day. */
  flightDate: UnixDate;
  inputErrors: readonly string[];
  clearError: (code: FlightFunnelInputError) => void;
  ref?: Ref<TravellerFormHandle>;
};

/** One traveller: a chosen person or typed details, and the travel document. Typing redraws none of it. */
export const FlightCartTravellerFields = memo(function FlightCartTravellerFields({
  userChipSelected,
  searchID,
  appSearchId,
  travellersConfiguration,
  type,
  flightDate,
  inputErrors,
  clearError,
  ref,
  ...personChoice
}: FlightCartTravellerFieldsProps) {
  const { traveller, user, index, availableTravelBuddies } = personChoice;
  const { labelKey, ages, configuration, getInterval, getPlaceholder } = travellerTypes[type];
  const { mandatoryPersonalDetailFields, mandatoryTravelDocumentFields, allowedDocumentTypes } =
    getTravellerFields(travellersConfiguration[configuration]);
  const hasTravelDocuments = mandatoryTravelDocumentFields.length > 0;
  const birthDates = getInterval(flightDate);
  /** Without a birth date somebody counts as an adult. */
  const isOfType = (birthDate?: UnixDate) =>
    birthDate === undefined
      ? type === TravellersType.Adult
      : birthDates.minDate <= birthDate && birthDate <= birthDates.maxDate;

  /** Edited in place. */
  const [edited] = useState(() => traveller?.clone() ?? new Traveller());
  const { chosenPerson, ...choice } = useChosenPerson(edited, isOfType, personChoice);
  const [addNewBuddyToggleValue, setAddNewBuddyToggleValue] = useState(edited.isKeptAsBuddy);

  const card = useRef<FieldHandle>(null);
  const personalDetails = useRef<FieldHandle>(null);
  const travelDocuments = useRef<FieldHandle>(null);

  // At every drawing, as the reports count it.
  useEffect(() => {
    if (hasTravelDocuments) {
      flightFunnelTrackingHelper.logAdditionalFieldsShown(
        appSearchId,
        FlightFunnelTrackingAppScreen.FlightTravellers,
      );
    }
  });

  useImperativeHandle(ref, () => ({
    hasError: (focusFirstError) => checkAll([card, personalDetails, travelDocuments], focusFirstError),
    getValidatedCartTraveller: () => {
      edited.personalDetails = chosenPerson?.clone() ?? edited.personalDetails;
      edited.isKeptAsBuddy = addNewBuddyToggleValue;
      return edited.clone();
    },
    shouldSaveItAsABuddy: () => addNewBuddyToggleValue && !chosenPerson,
    displayTravelBuddy: choice.chooseBuddy,
    hasFieldFor: (inputError) => {
      switch (inputError) {
        case FlightFunnelInputError.TravellerName:
          return !chosenPerson && mandatoryPersonalDetailFields.includes(PersonalDetailsFieldType.Name);
        case FlightFunnelInputError.TravellerSurname:
          return !chosenPerson && mandatoryPersonalDetailFields.includes(PersonalDetailsFieldType.Surname);
        case FlightFunnelInputError.TravellerDocumentNumber:
          return mandatoryTravelDocumentFields.includes(TravelDocumentsFieldType.documentNumber);
        default:
          return false;
      }
    },
  }));

  const logEvent = (event: FlightFunnelTrackingEvent) =>
    flightFunnelTrackingHelper.logEvent(event, {
      [Param.SearchId]: searchID,
      [Param.PageSection]: FlightFunnelTrackingPageSection.FlightTravellers,
    });

  const selectUser = () => {
    logEvent(FlightFunnelTrackingEvent.FlightTravellersSelect);
    choice.chooseUser();
  };
  const selectBuddy = (buddy: TravelBuddy) => {
    logEvent(FlightFunnelTrackingEvent.FlightTravellersSelect);
    choice.chooseBuddy(buddy);
  };
  const onToggle = (value: boolean) => {
    if (!addNewBuddyToggleValue) {
      logEvent(FlightFunnelTrackingEvent.FlightTravellersSave);
    }
    setAddNewBuddyToggleValue(value);
  };

  return (
    <View style={fieldLayout.column}>
      <View>
        <Text role="heading" style={styles.title}>
          {`${getLocalizedValueFor('app.general.traveller')} ${index}`}
        </Text>
        <Text style={styles.type}>{`${getLocalizedValueFor(labelKey)} (${ages})`}</Text>
      </View>
      {chosenPerson ? (
        <TravellerCard
          ref={card}
          showClearIcon
          personalDetails={chosenPerson}
          testID={`#${index}`}
          onPress={choice.openDetails}
          onClear={choice.clearChoice}
        />
      ) : (
        <>
          {user && (
            <TravellerChipsHeader
              showUserChip={!userChipSelected && isOfType(user.personalDetails.dateOfBirth)}
              travelBuddies={availableTravelBuddies
                .filter((buddy) => isOfType(buddy.personalDetails.dateOfBirth))
                .sort((a, b) => firstNameOf(a).localeCompare(firstNameOf(b)))}
              onUserSelect={selectUser}
              onSelect={selectBuddy}
            />
          )}
          <PersonalDetailsFields
            ref={personalDetails}
            initialValue={edited.personalDetails}
            fieldsToShow={mandatoryPersonalDetailFields}
            birthDateInterval={birthDates}
            birthDatePlaceholder={getPlaceholder()}
            inputErrors={inputErrors}
            clearError={clearError}
            testID={`#${index}`}
            onChange={(details) => {
              edited.personalDetails = details;
            }}
          />
        </>
      )}
      {hasTravelDocuments && (
        <TravelDocumentsFields
          ref={travelDocuments}
          initialValue={edited.travelDocument}
          fieldsToShow={mandatoryTravelDocumentFields}
          documentTypesToShow={allowedDocumentTypes}
          inputErrors={inputErrors}
          clearError={clearError}
          testID={`#${index}`}
          onChange={(document) => {
            edited.travelDocument = document;
          }}
        />
      )}
      {user && !chosenPerson && (
        <TravelBuddyAddSwitchField
          value={addNewBuddyToggleValue}
          hasTravelDocuments={hasTravelDocuments}
          onValueChange={onToggle}
        />
      )}
    </View>
  );
});

const firstNameOf = ({ personalDetails }: TravelBuddy) => personalDetails.name ?? '';

const styles = StyleSheet.create({
  title: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title2, FontAlignment.left, Color.gray800),
  type: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, FontAlignment.left, Color.gray400),
});
