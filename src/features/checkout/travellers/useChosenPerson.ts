import { useEffect, useEffectEvent, useState } from 'react';
import type { UnixDate } from '../../../core/services/dates/timestampAdapter';
import type { TravelBuddy } from '../../../core/user/travelBuddy';
import type { User } from '../../../core/user/user';
import { UserSubscription } from '../../../core/user/userSubscription';
import { ProfileAreaNavigationHelper } from '../../../navigation/helpers/profileAreaNavigationHelper';
import type { Traveller } from '../cart/traveller';

export type PersonChoiceProps = {
  /** What the form begins with. */
  traveller?: Traveller;
  /** The account's owner, when one is signed in. */
  user?: User;
  /** From 1 on. */
  index: number;
  /** Those that no form has chosen. */
  availableTravelBuddies: readonly TravelBuddy[];
  onTravelUserSelect: () => void;
  onTravelUserDeselect: () => void;
  onTravelUserUpdate?: () => void;
  onTravelBuddiesSelect: (buddy: TravelBuddy) => void;
  onTravelBuddiesDeselect: (buddy: TravelBuddy) => void;
  userSubscription?: UserSubscription;
};

/** Who travels in place of somebody typed: the account's owner or a companion. The other forms hear of each choice. */
export function useChosenPerson(
  edited: Traveller,
  isOfType: (birthDate?: UnixDate) => boolean,
  {
    traveller,
    user,
    index,
    availableTravelBuddies,
    onTravelUserSelect,
    onTravelUserDeselect,
    onTravelUserUpdate,
    onTravelBuddiesSelect,
    onTravelBuddiesDeselect,
    userSubscription = UserSubscription.standard,
  }: PersonChoiceProps,
) {
  const [userSelected, setUserSelected] = useState(() => {
    if (!user) {
      return false;
    }
    // Who has booked this place for somebody else doesn't want to travel instead, and keeps the place of their own.
    if (traveller) {
      return traveller.is(user);
    }
    const { dateOfBirth } = user.personalDetails;
    return index === 1 && (dateOfBirth === undefined || isOfType(dateOfBirth));
  });
  const [travelBuddySelected, setTravelBuddySelected] = useState(() =>
    userSelected ? undefined : availableTravelBuddies.find((buddy) => edited.is(buddy)),
  );

  const reportFirstChoice = useEffectEvent(() => {
    if (userSelected) {
      onTravelUserSelect();
    } else if (travelBuddySelected) {
      onTravelBuddiesSelect(travelBuddySelected);
    }
  });
  useEffect(() => reportFirstChoice(), []);

  return {
    chosenPerson: (userSelected && user ? user : travelBuddySelected)?.personalDetails,

    chooseUser: () => {
      setUserSelected(true);
      onTravelUserSelect();
    },
    chooseBuddy: (buddy: TravelBuddy) => {
      setTravelBuddySelected(buddy);
      onTravelBuddiesSelect(buddy);
    },
    clearChoice: () => {
      if (userSelected) {
        setUserSelected(false);
        onTravelUserDeselect();
      } else if (travelBuddySelected) {
        // The document was entered here, and stays.
        edited.personalDetails = undefined;
        setTravelBuddySelected(undefined);
        onTravelBuddiesDeselect(travelBuddySelected);
      }
    },
    openDetails: () => {
      if (userSelected) {
        const onUpdate = () => onTravelUserUpdate?.();
        ProfileAreaNavigationHelper.navigateToPersonalDetailsScreen(onUpdate, true, userSubscription, true);
      } else {
        ProfileAreaNavigationHelper.navigateToTravelBuddyDetailsScreenScreen(
          setTravelBuddySelected,
          false,
          undefined,
          travelBuddySelected,
        );
      }
    },
  };
}
