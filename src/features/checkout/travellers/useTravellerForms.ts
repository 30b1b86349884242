import { useNavigation } from '@react-navigation/native';
import { createRef, useEffect, useEffectEvent, useMemo, useRef } from 'react';
import { createStore, forgetAtSignOut } from '../../../core/stores/createStore';
import type { FormScrollHandle } from '../../../ui/forms/FormScrollView';
import type { FlightSearchPreferences } from '../../search/model/searchRecords';
import { travellerHelper } from '../../search/model/travellerHelper';
import { flightFunnelStore } from '../store/flightFunnelStore';
import { isSearchExpired } from '../store/isSearchExpired';
import type { TravellerFormHandle } from './FlightCartTravellerFields';
import type { TravellerForm } from './TravellersBody';

/** Who was to fly when the results became too old. The flight that is taken instead has another cart. */
const expired = forgetAtSignOut(
  createStore<{ travellers: readonly Pick<TravellerForm, 'type' | 'traveller'>[] }>({ travellers: [] }),
);

/** A form for each traveller of the search. What they hold is kept when the screen closes. */
export function useTravellerForms(searchPreferences: FlightSearchPreferences | undefined) {
  const navigation = useNavigation();
  const { clearTravellersErrorByType, keepTravellers } = flightFunnelStore.getState();
  const body = useRef<FormScrollHandle>(null);
  const forms = useMemo((): TravellerForm[] => {
    const { adultsNumber = 0, children = [] } = searchPreferences ?? {};
    const travellers = flightFunnelStore.getState().travellers.data ?? [];
    const earlier = expired.getState().travellers;
    return travellerHelper.getAsTypesList([{ adultsNumber, children }]).map((type, position) => ({
      type,
      form: createRef<TravellerFormHandle>(),
      traveller:
        travellers[position] ?? (earlier[position]?.type === type ? earlier[position].traveller : undefined),
    }));
  }, [searchPreferences]);
  const getHandles = () => forms.flatMap(({ form }) => form.current ?? []);

  const keepEntries = () => {
    const handles = getHandles();
    keepTravellers(
      handles.length
        ? handles.map((form) => form.getValidatedCartTraveller())
        : (flightFunnelStore.getState().travellers.data ?? []),
    );
  };
  // Once the screen is gone its forms are, too.
  const close = useEffectEvent(keepEntries);
  useEffect(() => navigation.addListener('beforeRemove', () => close()), [navigation]);

  useEffect(() => {
    // The forms have taken them over.
    expired.setState({ travellers: [] });
    // A store tells its listeners before the error takes the place of the forms.
    return flightFunnelStore.subscribe((state, before) => {
      if (isSearchExpired(state) && !isSearchExpired(before)) {
        const travellers = forms.map(({ type, form }) => ({
          type,
          traveller: form.current?.getValidatedCartTraveller(),
        }));
        expired.setState({ travellers });
      }
    });
  }, [forms]);

  /** Shows every error, and leads to the first. Also true while a refused field waits for its correction. */
  const checkErrors = (inputErrors: readonly string[]): boolean => {
    const handles = getHandles();
    // Nobody could mend the others, and they would hold Continue back for good.
    const canBeMended = (code: string) => handles.some((form) => form.hasFieldFor(code));
    for (const code of inputErrors.filter((inputError) => !canBeMended(inputError))) {
      clearTravellersErrorByType(code);
    }
    const wrong = handles.map((form) => form.hasError());
    const first = wrong.indexOf(true);
    if (first >= 0) {
      handles[first].hasError(true);
      body.current?.showFirstError();
    }
    return first >= 0 || inputErrors.some(canBeMended);
  };

  return { body, forms, getHandles, keepEntries, checkErrors };
}
