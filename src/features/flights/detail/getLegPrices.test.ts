import { aFlightLeg, aFlightOffer, aFlightSegment, aReturnLeg } from '../flightBuilders';
import { flightHelper } from '../offer/flightHelper';
import { _getLegPrices } from './getLegPrices';

const solandaBack = aReturnLeg({
  segments: [aFlightSegment({ airlineCode: 'S9', airlineName: 'Solanda' })],
  displayValue: undefined,
});
const mixed = aFlightOffer({ inbound: solandaBack });

test('a round trip of two airlines is priced by leg', () => {
  expect(
    _getLegPrices(
      () => true,
      flightHelper,
      () => true,
      mixed,
    ),
  ).toEqual([
    { airline: 'Britannic Airways', price: '€62.00' },
    { airline: 'Solanda', price: '' },
  ]);
});

test.each([
  ['one way', aFlightOffer(), true, true],
  ['one airline', aFlightOffer({ inbound: aReturnLeg() }), true, true],
  ['the switch off', mixed, false, true],
  ['other airlines', mixed, true, false],
])('with %s there is nothing to break down', (_, flight, isEnabled, isSuchAirline) => {
  expect(
    _getLegPrices(
      () => isSuchAirline,
      flightHelper,
      () => isEnabled,
      flight,
    ),
  ).toEqual([]);
});

test('legs are priced as they are flown', () => {
  const [out] = _getLegPrices(
    () => true,
    flightHelper,
    () => true,
    {
      outbound: aFlightLeg({ displayValue: '€10.00' }),
      inbound: solandaBack,
    },
  );
  expect(out.price).toBe('€10.00');
});
