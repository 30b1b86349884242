import { chooseDays } from './calendar';
import { expect, payByCard, test } from './fixtures';
import { choosePlace, find } from './flightSearch';
import { chooseCity } from './hotelSearch';
import { tapUntil } from './tapUntil';

test('a package is chosen on the map and booked on its web page', async ({ app, page }) => {
  test.slow();
  await app.open();
  await app.tab('Flight + Hotel').click();
  await choosePlace(page, 'Origin', 'London');
  await chooseCity(page, 'Rome, Italy');
  await page.getByRole('button', { name: /^Departing/ }).click();
  await chooseDays(page, 30, 33);
  await find(page);
  await expect(page.getByText('Direct flight included').first()).toBeVisible();

  await page.getByRole('button', { name: 'Map' }).click();
  const marker = page.getByRole('button', { name: /, £\d+$/ }).first();
  const [name, price] = ((await marker.getAttribute('aria-label')) ?? '').split(', ');
  await marker.click();
  const card = page.getByRole('button', { name: `${name} Stars: ` });
  await expect(card).toContainText(`${price}/person`);
  const [total] = /£[\d,]+(?= total)/.exec((await card.textContent()) ?? '') ?? [];
  await card.click();

  const web = page.frameLocator('iframe');
  await tapUntil(
    web.getByRole('link', { name: `Select: Room only, ${total}` }),
    web.getByRole('button', { name: `Pay ${total}` }),
  );
  for (const [index, firstName] of ['Ada', 'Byron'].entries()) {
    await web.getByLabel('First name').nth(index).fill(firstName);
    await web.getByLabel('Last name').nth(index).fill('Lovelace');
  }
  await web.getByLabel('E-mail').fill('ada@travellers.example');
  await payByCard(web);
  await expect(web.getByText('Thank you, Ada!')).toBeVisible();
  await page.getByRole('button', { name: 'Done' }).click();
  await expect(app.tab('Explore')).toBeVisible();
});
