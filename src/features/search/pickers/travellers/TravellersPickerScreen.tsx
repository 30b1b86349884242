import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { getLocalizedValueFor } from '../../../../localization/localize';
import type { RootParamList } from '../../../../navigation/rootParamList';
import { AlertBox } from '../../../../ui/components/alerts/AlertBox';
import { AlertType } from '../../../../ui/components/alerts/alertType';
import type { TravellersRoom } from '../../model/searchRecords';
import { useCloseSelector } from '../../useCloseSelector';
import type { ChildrenTravellersError } from './childrenTravellersError';
import { RoomTravellers } from './RoomTravellers';
import { changeChildAge } from './roomChanges';
import { TravellersForm } from './TravellersForm';
import { TravellersSelectorPresenter } from './travellersSelectorPresenter';

type Route = 'TravellersSelector';

const DEFAULT_MAXIMUM = 5;
const oneAdult: TravellersRoom = { adultsNumber: 1, children: [] };

/** Chooses the travellers of a search without rooms. */
export default function TravellersPickerScreen() {
  const close = useCloseSelector();
  const { params } = useRoute<RouteProp<RootParamList, Route>>();
  const { maxPassengers = DEFAULT_MAXIMUM, vtSubSource, onUpdateTravellers } = params;
  const [travellers, setTravellers] = useState(params.travellers?.length ? params.travellers : [oneAdult]);
  const [shouldHighlightOnError, setShouldHighlightOnError] = useState(false);
  const [childrenTravellersError, setChildrenTravellersError] = useState<ChildrenTravellersError | null>(
    null,
  );
  const [room] = travellers;

  const presenter = new TravellersSelectorPresenter({
    updateTravellers: setTravellers,
    showError: (shouldHighlight, error) => {
      setShouldHighlightOnError(shouldHighlight);
      setChildrenTravellersError(error);
    },
    save: (chosen) => {
      onUpdateTravellers(chosen, vtSubSource);
      close();
    },
  });

  return (
    <TravellersForm
      alert={
        childrenTravellersError && (
          <AlertBox
            type={AlertType.error}
            title={getLocalizedValueFor(childrenTravellersError.titleKey)}
            body={getLocalizedValueFor(childrenTravellersError.bodyKey)}
          />
        )
      }
      button={{
        title: getLocalizedValueFor('flights_app.travellers.confirm.confirm'),
        testID: 'TravellersSelectorScreenCallToActionTestID',
        onPress: () => presenter.saveTravellers(travellers),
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
        shouldHighlightOnError={shouldHighlightOnError}
        onAdultsChange={(step) => presenter.updateAdults(step, travellers)}
        onChildrenChange={(step) => presenter.updateChildren(step, travellers)}
        onChildAgeChange={(index, age) => setTravellers([changeChildAge(room, index, age)])}
      />
    </TravellersForm>
  );
}
