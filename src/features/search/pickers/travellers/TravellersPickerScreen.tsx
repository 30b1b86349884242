import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { getLocalizedValueFor } from '../../../../localization/localize';
import type { RootParamList } from '../../../../navigation/rootParamList';
import type { TravellersRoom } from '../../model/searchRecords';
import { travellerHelper } from '../../model/travellerHelper';
import { useCloseSelector } from '../../useCloseSelector';
import { RoomTravellers } from './RoomTravellers';
import { TravellersForm } from './TravellersForm';
import { missingAgeError, type TravellersError, tooManyInfantsError } from './travellersErrors';

type Route = 'TravellersSelector';

const DEFAULT_MAXIMUM = 5;
const oneAdult: TravellersRoom = { adultsNumber: 1, children: [] };

/** Chooses the travellers of a search without rooms. Of several given rooms it edits and returns the first. */
export default function TravellersPickerScreen() {
  const close = useCloseSelector();
  const { params } = useRoute<RouteProp<RootParamList, Route>>();
  const { travellers = [], maxPassengers = DEFAULT_MAXIMUM, vtSubSource, onUpdateTravellers } = params;
  const [room, setRoom] = useState(travellers[0] ?? oneAdult);
  const [error, setError] = useState<TravellersError | null>(null);

  const save = () => {
    const nextError = getError(room);
    if (nextError) {
      setError(nextError);
      return;
    }
    onUpdateTravellers([room], vtSubSource);
    close();
  };

  return (
    <TravellersForm
      error={error}
      button={{
        title: getLocalizedValueFor('flights_app.travellers.confirm.confirm'),
        testID: 'TravellersSelectorScreenCallToActionTestID',
        onPress: save,
      }}
      testID="TravellersSelectorScreenTestID"
    >
      <RoomTravellers
        room={room}
        number={1}
        adultsTitleKey="flights_app.hotel.search_form.adults"
        childrenTitleKey="flights_app.hotel.search_form.children"
        maximumAdults={maxPassengers - room.children.length}
        maximumChildren={maxPassengers - room.adultsNumber}
        shouldHighlightOnError={error === missingAgeError}
        onChange={setRoom}
      />
    </TravellersForm>
  );
}

function getError({ adultsNumber, children }: TravellersRoom): TravellersError | null {
  if (travellerHelper.isSomeChildAgeNotSet(children)) {
    return missingAgeError;
  }
  return travellerHelper.getInfantNumber(children) > adultsNumber ? tooManyInfantsError : null;
}
