import { type Ref, type RefObject, useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { UnixDate } from '../../../core/services/dates/timestampAdapter';
import type { TravelBuddy } from '../../../core/user/travelBuddy';
import type { User } from '../../../core/user/user';
import type { UserSubscription } from '../../../core/user/userSubscription';
import type { FormScrollHandle } from '../../../ui/forms/FormScrollView';
import type { FlightFunnelInputError } from '../../../ui/forms/flightFunnelInputError';
import { Color } from '../../../ui/tokens/color';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import type { TravellersType } from '../../search/model/searchVocabulary';
import type { CartConfiguration } from '../cart/cartConfiguration';
import type { Traveller } from '../cart/traveller';
import { StepScrollView } from '../steps/StepScrollView';
import { FlightCartTravellerFields, type TravellerFormHandle } from './FlightCartTravellerFields';
import { TravellersDetailsDisclaimerBanner } from './TravellersDetailsDisclaimerBanner';

export type TravellerForm = {
  type: TravellersType;
  form: RefObject<TravellerFormHandle | null>;
  /** What the form begins with. */
  traveller?: Traveller;
};

type TravellersBodyProps = {
  formRefs: readonly TravellerForm[];
  searchId?: string | null;
  appSearchId?: string | null;
  cartConfiguration: CartConfiguration['travellers'];
  /** Of the last flight. */
  flightDate: UnixDate;
  user?: User;
  /** Read once. */
  travelBuddies?: readonly TravelBuddy[];
  userSubscription?: UserSubscription;
  inputErrors?: readonly string[];
  clearError: (code: FlightFunnelInputError) => void;
  ref?: Ref<FormScrollHandle>;
};

const none: readonly never[] = [];

/** One form below the other. Nobody can be chosen in two of them. */
export function TravellersBody({
  formRefs,
  searchId,
  appSearchId,
  cartConfiguration,
  flightDate,
  user,
  travelBuddies = none,
  userSubscription,
  inputErrors = none,
  clearError,
  ref,
}: TravellersBodyProps) {
  const [userChipSelected, setUserChipSelected] = useState(false);
  const [availableTravelBuddies, setAvailableTravelBuddies] = useState(travelBuddies);
  const onTravelUserSelect = useCallback(() => setUserChipSelected(true), []);
  const onTravelUserDeselect = useCallback(() => setUserChipSelected(false), []);
  const onTravelBuddiesSelect = useCallback(
    (buddy: TravelBuddy) =>
      setAvailableTravelBuddies((buddies) => buddies.filter(({ id }) => id !== buddy.id)),
    [],
  );
  const onTravelBuddiesDeselect = useCallback(
    (buddy: TravelBuddy) => setAvailableTravelBuddies((buddies) => [...buddies, buddy]),
    [],
  );

  return (
    <StepScrollView ref={ref} testID="TravellersBody">
      <TravellersDetailsDisclaimerBanner />
      {formRefs.map(({ type, form, traveller }, position) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a place on the flight is its position
          key={position}
          style={[styles.form, position > 0 && styles.nextForm]}
        >
          <FlightCartTravellerFields
            ref={form}
            traveller={traveller}
            user={user}
            userChipSelected={userChipSelected}
            searchID={searchId}
            appSearchId={appSearchId}
            travellersConfiguration={cartConfiguration}
            index={position + 1}
            type={type}
            flightDate={flightDate}
            availableTravelBuddies={availableTravelBuddies}
            onTravelUserSelect={onTravelUserSelect}
            onTravelUserDeselect={onTravelUserDeselect}
            onTravelBuddiesSelect={onTravelBuddiesSelect}
            onTravelBuddiesDeselect={onTravelBuddiesDeselect}
            userSubscription={userSubscription}
            inputErrors={inputErrors}
            clearError={clearError}
          />
        </View>
      ))}
    </StepScrollView>
  );
}

const styles = StyleSheet.create({
  form: { paddingTop: LayoutDimensions.spacing6x },
  nextForm: {
    marginTop: LayoutDimensions.spacing6x,
    borderTopWidth: 1,
    borderTopColor: Color.gray100,
  },
});
