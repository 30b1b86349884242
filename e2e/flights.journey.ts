import { expect, payByCard, test, webPagesOnly } from './fixtures';
import { choosePlace, find, flightCards } from './flightSearch';

test('a flight is found, looked at and paid', async ({ app, page }) => {
  await app.configure(webPagesOnly);
  await app.open();
  await find(page);
  await choosePlace(page, 'Origin', 'Rome');
  await choosePlace(page, 'Destination', 'London');
  await find(page);

  const card = page.getByTestId('#5FlightResultsPressableTestID');
  await card.scrollIntoViewIfNeeded();
  await card.click();
  await expect(page.getByRole('heading', { name: 'Rome - London' })).toBeVisible();
  const placeOf = async () => (await card.boundingBox())?.y ?? Number.NaN;
  const place = await placeOf();
  await page.getByRole('button', { name: 'Continue' }).click();

  // Whoever hesitates finds the list where it was.
  const payment = page.frameLocator('iframe');
  await expect(payment.getByText('Rome – London')).toBeVisible();
  await page.getByRole('link', { name: 'Close' }).click();
  await expect.poll(placeOf).toBe(place);

  await card.click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await payment.getByLabel('First name').fill('Ada');
  await payment.getByLabel('Last name').fill('Lovelace');
  await payment.getByLabel('E-mail').fill('ada@travellers.example');
  await payByCard(payment);
  await expect(payment.getByText('Thank you, Ada!')).toBeVisible();
  await page.getByRole('button', { name: 'Done' }).click();
  await expect(app.tab('Explore')).toBeVisible();
});

test('a search that answers late leaves the flights of the next one alone', async ({ app, page }) => {
  await app.open();
  await app.tellSandbox('POST', 'failures', { path: '/v1/search', delay: 3000, times: 1 });
  await find(page);
  await choosePlace(page, 'Origin', 'Rome');
  await choosePlace(page, 'Destination', 'London');
  const late = page.waitForResponse((response) => {
    const isFirst = response.request().postData()?.includes('LON') ?? false;
    return isFirst && response.url().includes('/v1/search?');
  });
  await find(page);
  await page.getByRole('button', { name: 'Go back' }).last().click();
  await choosePlace(page, 'Destination', 'Paris');
  await find(page);
  await expect(flightCards(page).first()).toHaveAccessibleName(/ - \d\d:\d\d (CDG|ORY|BVA), /);

  await late;
  await page.waitForTimeout(500);
  await expect(flightCards(page).first()).toHaveAccessibleName(/ - \d\d:\d\d (CDG|ORY|BVA), /);
});
