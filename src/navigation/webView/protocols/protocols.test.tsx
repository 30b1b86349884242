import type { PlatformData } from '../contract/platformData';
import { isActionMessage } from './actionMessage';
import { ClipboardWebviewProtocol } from './clipboardWebviewProtocol';
import { LogScreenViewWebViewProtocol } from './logScreenViewWebViewProtocol';
import { PurchaseWebViewProtocol } from './purchaseWebViewProtocol';
import { _trackPurchase } from './trackPurchase';

const conversion: PlatformData = {
  event: 'conversion',
  page: { category: 'DP' },
  transactionId: '7',
  transactionTotalEUR: 100,
  transactionVoucherAmountEUR: 20,
  transactionVoucherCode: 'SUN',
  transactionTakeRate: { percentage: 0.125 },
  user: { currency: 'EUR' },
};

test.each([
  ['as a list', [{ event: 'visit' }, conversion, { event: 'conversion', transactionId: '8' }], 1],
  ['as text', JSON.stringify([conversion]), 1],
  ['as the text of a single entry', JSON.stringify(conversion), 0],
  ['as no JSON', 'conversion', 0],
  ['without a purchase', [{ event: 'visit' }, null], 0],
  ['not at all', undefined, 0],
])('a purchase is tracked, then the trips load: data %s', async (_name, platformData, times) => {
  const steps: unknown[] = [];
  const protocol = new PurchaseWebViewProtocol(
    async ({ transactionId }) => void steps.push(transactionId),
    () => steps.push('trips'),
  );
  protocol.onMessage({ platformData });
  await new Promise(setImmediate);
  expect(steps).toEqual(times ? ['7', 'trips'] : []);
});

test.each([
  [true, { awin_cg: 'DP_APP', af_coupon_code: 'SUN' }],
  [false, {}],
])('the company’s share goes to attribution, with the affiliate: %s', async (hasAffiliate, affiliate) => {
  const log = jest.fn();
  const logPurchase = jest.fn();
  const logAttributionEvent = jest.fn();
  await _trackPurchase({ log, logPurchase }, logAttributionEvent, jest.fn(), () => hasAffiliate, conversion);
  const values = {
    af_revenue: 15,
    af_currency: 'EUR',
    af_order_id: '7',
    af_content_type: 'DP',
    ...affiliate,
  };
  expect(logAttributionEvent.mock.calls).toEqual([['af_purchase', values]]);
  expect(log).toHaveBeenCalledWith(
    'thankyou_page_shown',
    expect.objectContaining({ transaction_rev_eur: 15 }),
  );
  expect(logPurchase).toHaveBeenCalledWith(
    expect.objectContaining({ transaction_id: '7', items: undefined }),
  );
});

test('a page’s visits are logged as screen views', () => {
  const log = jest.fn();
  const businessProfiles = {
    getLanguageAndCountry: () => ({ language: 'fr', country: 'FR', region: 'fr' }) as const,
  };
  const protocol = new LogScreenViewWebViewProtocol(isActionMessage, businessProfiles, { log });
  protocol.onMessage({ action: 'LOG_SCREEN_VIEW', data: { event: 'visit', page: { section: 'results' } } });
  protocol.onMessage({ action: 'LOG_SCREEN_VIEW', data: { event: 'click' } });
  protocol.onMessage({ data: { event: 'visit' } });
  expect(log).toHaveBeenCalledTimes(1);
  expect(log).toHaveBeenCalledWith(
    'screen_view',
    expect.objectContaining({ page_section: 'results', country: 'fr', lang: 'fr', booking_id: undefined }),
  );
});

test('a page may write texts to the clipboard', () => {
  const setString = jest.fn();
  const protocol = new ClipboardWebviewProtocol(isActionMessage, { setString });
  protocol.onMessage({ action: 'WRITE_TO_CLIPBOARD', text: 'copied' });
  protocol.onMessage({ action: 'WRITE_TO_CLIPBOARD', text: '' });
  protocol.onMessage({ text: 'no action' });
  expect(setString.mock.calls).toEqual([['copied']]);
});
