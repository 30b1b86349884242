import '../../../app/registrationRoot';
import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithProviders } from '../../../../testing/renderWithProviders';
import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { aFlightOffer, aFlightSegment, aReturnLeg, someSearchOptions } from '../flightBuilders';
import { FlightResultsCard } from './FlightResultsCard';

test('beside the fee of a card stands a button that no other one hides', async () => {
  diContainer.register(ServiceKeys.IsFeatureFlagEnabled, () => () => true);
  diContainer.register(ServiceKeys.ShouldApplyRyanairLogic, () => () => true);
  const onPress = jest.fn();
  const flight = aFlightOffer({
    inbound: aReturnLeg({ segments: [aFlightSegment({ airlineCode: 'S9', airlineName: 'Solanda' })] }),
    agencyCommission: {
      currencyCode: 'EUR',
      amountAsNumber: 900,
      decimalDigits: 2,
      displayValue: '€9.00',
      displayValueRounded: '€9',
    },
  });
  await renderWithProviders(
    <FlightResultsCard
      flight={flight}
      searchOptions={someSearchOptions()}
      testID="card"
      shouldShowAgencyFees
      onPress={onPress}
    />,
  );
  expect(screen.getByTestId('cardPressableTestID').props.accessible).toBe(false);
  await fireEvent.press(screen.getByRole('button', { name: /€9 agency fee incl\.$/ }));
  expect(onPress).toHaveBeenCalledTimes(1);
  await fireEvent.press(screen.getByRole('button', { name: 'Price details' }));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Solanda flight')).toBeOnTheScreen();
});
