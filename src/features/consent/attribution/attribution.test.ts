import '../../../core/config/registration';
import '../../../core/services/registration';
import '../registration';
import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { aConsentChoice } from '../../../core/services/consent/consentBuilders';
import { ConsentType } from '../../../core/services/consent/consentVocabulary';
import { attributionStore } from '../../../core/stores/attributionStore';
import { consentStore } from '../../../core/stores/consentStore';
import { updateAttributionUserId } from '../../../core/user/analytics/updateAttributionUserId';
import { clock } from '../../../platform/clock';
import { installAttribution } from '../../../platform/installAttribution';
import { telemetry } from '../../../platform/telemetry';
import { getDeepLinkParamsIfAvailable } from './getDeepLinkParamsIfAvailable';
import { onConversionData } from './initializeAttributionSDK';
import { launchAttributionTracking } from './launchAttributionTracking';
import { logAttributionEvent } from './logAttributionEvent';
import { paramParserHelper } from './paramParserHelper';
import { splitAndDecodeUrlParams } from './splitAndDecodeUrlParams';
import { stopAttributionTracking } from './stopAttributionTracking';
import { updateAttributionMmpParams } from './updateAttributionMmpParams';

const DAY = 86_400;
const dispatchLink = jest.fn(async () => undefined);
const now = jest.spyOn(clock, 'now');
const setNow = (seconds: number) => now.mockReturnValue(seconds * 1000);
const eventNames = () => telemetry.recent().map(({ name, type }) => name ?? type);
const openLink = (query: string) =>
  installAttribution.performOnAppAttribution(`https://link.example/x?${query}`, jest.fn(), jest.fn());

beforeAll(() => {
  diContainer.register(ServiceKeys.DispatchLink, () => dispatchLink);
});

beforeEach(async () => {
  setNow(100 * DAY);
  await stopAttributionTracking();
  attributionStore.setState({ gclidInfo: undefined, campaign: undefined, user: undefined });
  consentStore.setState({ consentDetails: aConsentChoice([ConsentType.Measurement]) });
  dispatchLink.mockClear();
});

test('measures once started; until then product analytics takes the events', async () => {
  await launchAttributionTracking(false);
  expect(attributionStore.getState()).toMatchObject({ hasInitialized: false, user: undefined });
  await logAttributionEvent('af_search', { price: 1 });
  expect(telemetry.recent().at(-1)).toMatchObject({ type: 'analytics', name: 'af_search' });

  await launchAttributionTracking();
  expect(attributionStore.getState()).toMatchObject({ hasInitialized: true, user: expect.any(String) });
  await logAttributionEvent('af_search', { price: 1 });
  expect(telemetry.recent().at(-1)).toMatchObject({ type: 'attribution_event', name: 'af_search' });

  const events = eventNames().length;
  await launchAttributionTracking();
  expect(eventNames()).toHaveLength(events);
});

test('forgets the account when it stops, since nobody can tell it of a sign-out then', async () => {
  await launchAttributionTracking();
  updateAttributionUserId('account');
  await stopAttributionTracking();
  await launchAttributionTracking();
  await logAttributionEvent('af_search');
  expect(telemetry.recent().at(-1)).toMatchObject({ name: 'af_search', userId: null });
});

test('opens a link once, however often the service was launched', async () => {
  await launchAttributionTracking(false);
  await launchAttributionTracking(false);
  openLink('deep_link_value=flights%2Fresults&deep_link_sub1=a&deep_link_sub2=&campaign=summer');
  await Promise.resolve();
  await new Promise(setImmediate);
  expect(dispatchLink.mock.calls).toEqual([['flights/results', { deep_link_sub1: 'a' }]]);
  expect(attributionStore.getState().campaign).toBe('summer');
  expect(telemetry.recent().at(-1)).toMatchObject({
    name: 'mmp_app_open',
    parameters: { mmp_link: expect.stringContaining('link.example'), deep_link_value: 'flights/results' },
  });

  openLink('campaign=winter');
  expect(attributionStore.getState().campaign).toBe('winter');
  expect(dispatchLink).toHaveBeenCalledTimes(1);
});

test('only the first launch tells where the installation came from', () => {
  onConversionData({ data: { is_first_launch: false, campaign: 'old' } });
  onConversionData({});
  expect(attributionStore.getState().campaign).toBeUndefined();
  onConversionData({ data: { is_first_launch: true, campaign: 'first', af_channel: '', channel: 'mail' } });
  expect(attributionStore.getState()).toMatchObject({ campaign: 'first', channel: 'mail' });
  updateAttributionMmpParams({ campaign: '' });
  expect(attributionStore.getState().campaign).toBe('first');
});

describe('an ad click', () => {
  const see = (gclid: string | undefined, day: number) => {
    setNow(day * DAY);
    updateAttributionMmpParams({ gclid });
    return attributionStore.getState().gclidInfo;
  };

  test('lives 90 days from its first time, and ends with a link that has none', () => {
    expect(see('g1', 100)).toEqual({ gclid: 'g1', storedSince: 100 * DAY });
    expect(see('g1', 190)).toEqual({ gclid: 'g1', storedSince: 100 * DAY });
    expect(see('g1', 191)).toEqual({ gclid: 'g1', storedSince: 191 * DAY });
    expect(see('g2', 192)).toEqual({ gclid: 'g2', storedSince: 192 * DAY });
    expect(see(undefined, 193)).toBeUndefined();
  });

  test.each([
    ['kept', 190 * DAY, [ConsentType.Measurement], false],
    ['too old', 190 * DAY + 1, [ConsentType.Measurement], false],
    ['not to be measured', 100 * DAY, [], false],
    ['kept', 100 * DAY, [], true],
    ['too old', 191 * DAY, [], true],
  ])('at a launch: %s', async (outcome, time, accepted, isStarting) => {
    see('g1', 100);
    setNow(time);
    consentStore.setState({ consentDetails: aConsentChoice(accepted) });
    await launchAttributionTracking(isStarting);
    expect(attributionStore.getState().gclidInfo?.gclid).toBe(outcome === 'kept' ? 'g1' : undefined);
  });
});

test('ten named parameters travel with a link', () => {
  const data = { deep_link_sub1: 'a', deep_link_sub2: '', deep_link_sub10: 'j', deep_link_sub11: 'k' };
  expect(getDeepLinkParamsIfAvailable(data)).toEqual({ deep_link_sub1: 'a', deep_link_sub10: 'j' });
  expect(getDeepLinkParamsIfAvailable()).toEqual({});
});

test('parameters inside of values are told too, up to one that can’t be decoded', () => {
  const long = 'x'.repeat(120);
  expect(
    splitAndDecodeUrlParams({
      link: `https://a.example/?c=a%20b&d=${long}`,
      n: 5,
      broken: 'e=%',
      later: 'f=1',
    }),
  ).toEqual({
    link: expect.any(String),
    n: 5,
    broken: 'e=%',
    later: 'f=1',
    c: 'a b',
    d: long.slice(0, 100),
  });
});

test.each([
  [
    'parseParamsAmpersandAndEqualEncoded',
    'vt://w?type=a%20b&id=5=6&bare',
    { type: 'a%20b', id: '5', bare: '' },
  ],
  ['parseParamsAmpersandAndEqualEncoded', 'vt://w', {}],
  ['parseParamsAmpersandAndColonEncoded', 'a:1&b:2&a:3', { a: '3', b: '2' }],
  ['parseParamsPipeAndEqualEncoded', 'a=1=2|b=|=c', { a: '1' }],
  ['parseParamsPipeAndPoundEncoded', 'a£1|b£2', { a: '1', b: '2' }],
] as const)('%s reads %s', (parser, text, expected) => {
  expect(paramParserHelper[parser](text)).toEqual(expected);
  expect(paramParserHelper[parser]()).toEqual({});
});
