import { JSONConfigDeviceLanguageExtractor } from '../../../core/config/jsonConfigDeviceLanguageExtractor';
import { NativeSearchProductsFactory } from './nativeSearchProductsFactory';

const recordErrorByName = jest.fn(async () => undefined);
// The mock is shared by all cases, so a call left from one would spoil the check that nothing was
// reported.
beforeEach(() => recordErrorByName.mockClear());

/**
 * The text is parsed on reading, so invalid JSON throws inside the factory's own call.
 */
const readTabs = (config: string) =>
  new NativeSearchProductsFactory(
    new JSONConfigDeviceLanguageExtractor({ getCurrentDisplayedLanguageKey: () => 'en-GB' }),
    { recordErrorByName },
    { getConfigurationAsJson: () => JSON.parse(config) },
  )
    .make()
    .map(({ type }) => type);

test.each([
  [
    'of the displayed language',
    '{"de":{"products":["dp"]},"en-GB":{"products":["flight","dp"]}}',
    ['flight', 'dp'],
  ],
  ['of the first language where it has none', '{"de":{"products":["dp"]},"fr":{"products":[]}}', ['dp']],
  ['that the app knows', '{"en-GB":{"products":["holiday","cruise"]}}', ['holiday']],
  ['flights where the market names none', '{"en-GB":{"products":[]}}', ['flight']],
  ['flights where the list is missing', '{"en-GB":{}}', ['flight']],
])('offers the products %s', (_name, config, types) => {
  expect(readTabs(config)).toEqual(types);
  // An empty or missing list leads to flights without a report.
  expect(recordErrorByName).not.toHaveBeenCalled();
});

// The first has no language to choose from, the second fails in parsing; both end in the same
// report.
test.each(['{}', 'no json'])('offers flights and reports a configuration like %s', (config) => {
  expect(readTabs(config)).toEqual(['flight']);
  expect(recordErrorByName).toHaveBeenCalledWith('FailedRetrievalOfSearchProducts');
});
