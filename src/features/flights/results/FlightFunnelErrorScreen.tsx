import { useCallback } from 'react';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';
import type { IllustrationName } from '../../../ui/components/illustrations/illustrations';
import { ErrorScreen } from '../../../ui/components/states/ErrorScreen';
import { MotionErrorScreen } from '../../../ui/components/states/MotionErrorScreen';
import { FlightError } from '../flightError';

type Look = {
  title: TranslationKey;
  body: TranslationKey;
  cta: TranslationKey;
  /** Without one the animation of errors in general plays. */
  image?: IllustrationName;
};

const genericError: Look = {
  title: 'app.flights.error.500.title',
  body: 'app.flights.error.500.body',
  cta: 'app.flights.error.500.cta',
};

const looks: Record<FlightError, Look> = {
  [FlightError.NO_RESULTS]: {
    title: 'app.flights.error.404.title',
    body: 'app.flights.error.404.body',
    cta: 'app.flights.error.404.cta',
    image: 'flightNoResults',
  },
  [FlightError.SESSION_EXPIRED]: {
    title: 'app.flights.error.410.title',
    body: 'app.flights.error.410.body',
    cta: 'app.flights.error.410.cta',
    image: 'flightSessionExpired',
  },
  [FlightError.GENERIC_ERROR]: genericError,
  [FlightError.INPUT_ERROR]: genericError,
};

type FlightFunnelErrorScreenProps = { error: FlightError; onPress: () => void };

/** Takes the place of flights that could not be had. What its button does is up to its owner. */
export function FlightFunnelErrorScreen({ error, onPress }: FlightFunnelErrorScreenProps) {
  const { title, body, cta, image } = looks[error];
  const press = useCallback(() => onPress(), [onPress]);
  const message = {
    title: getLocalizedValueFor(title),
    body: getLocalizedValueFor(body),
    ctaTitleKey: cta,
    onPress: press,
  };
  return image ? (
    <ErrorScreen image={image} {...message} />
  ) : (
    <MotionErrorScreen source="error" loop={false} {...message} />
  );
}

/** The filters leave no flight. */
export function FlightFunnelNoResultsErrorScreen({ onPress }: { onPress: () => void }) {
  return (
    <ErrorScreen
      image="flightNoResultsAfterFilters"
      title={getLocalizedValueFor('app.flight.results.filter.error.title')}
      body={getLocalizedValueFor('app.flight.results.filter.error.body')}
      ctaTitleKey="app.flight.results.filter.error.cta"
      onPress={onPress}
    />
  );
}
