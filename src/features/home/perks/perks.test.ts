import { JSONConfigDeviceLanguageExtractor } from '../../../core/config/jsonConfigDeviceLanguageExtractor';
import { getPaginatedPerks, getPerks } from './getPerks';

test.each([
  ['de', 'mobile_app.home.dp_upsell.atol.link', '/legal-content/DE/TXT/PDF/?uri=CELEX:32015L2302&from=IT'],
  ['en-GB', 'mobile_app.home.dp_upsell.atol.link_uk', '/terms/useful-information.html?'],
  ['nl', 'mobile_app.home.dp_upsell.atol.link', '/legal-content/EN/TXT/PDF/'],
])('in %s the protection of package travel is explained by its own law', (language, linkTextKey, address) => {
  const translations = { getCurrentDisplayedLanguageKey: () => language } as never;
  const [perk] = getPerks(translations, new JSONConfigDeviceLanguageExtractor(translations)).slice(-1);
  expect(perk).toMatchObject({ linkTextKey, link: expect.stringContaining(address) });
});

test('an odd perk has a page of its own', () => {
  expect(getPaginatedPerks(getPerks().slice(1)).map(({ length }) => length)).toEqual([2, 1]);
});
