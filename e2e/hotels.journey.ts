import { chooseDays } from './calendar';
import { expect, test } from './fixtures';
import { find } from './flightSearch';
import { chooseCity, findHotels, hotelCard, totalIn } from './hotelSearch';

test('hotels are narrowed down, sorted, and one is chosen on the map', async ({ app, page }) => {
  test.slow();
  await app.open();
  await app.tab('Hotels').click();
  await findHotels(page, 'Rome, Italy');
  const count = page.getByTestId('HotelResultsFiltersNumberOfResultsText');
  const readCount = async () => Number.parseInt((await count.textContent()) ?? '', 10);
  const all = await readCount();

  await page.getByRole('button', { name: 'Filter' }).click();
  await page.getByRole('checkbox', { name: /^Stars: 4/ }).click();
  await page.getByRole('checkbox', { name: /^Swimming pool/ }).click();
  const show = page.getByRole('button', { name: /^Show \d+ results/ });
  await expect(page.getByRole('checkbox', { name: /^Swimming pool/ })).toBeChecked();
  await show.click();
  await expect(show).toBeHidden();

  await page.getByRole('button', { name: 'Sort' }).click();
  // By chance the first two may have this order before, and scrolling would begin too soon.
  const sorted = page.waitForResponse(/sort=price_asc/);
  await page.getByRole('radio', { name: 'Price (lowest first)' }).click();
  await sorted;
  await expect(page.getByRole('button', { name: 'Sort' })).toBeEnabled();
  await expect(async () => {
    const cards = await Promise.all(
      [0, 1].map((index) => hotelCard(page, index).textContent({ timeout: 1000 })),
    );
    const [cheapest, next] = cards.map(totalIn);
    expect(cheapest).toBeLessThanOrEqual(next);
  }).toPass();
  await expect(hotelCard(page, 0).getByLabel('Stars: 4')).toBeVisible();
  expect(await readCount()).toBeLessThan(all);

  // Keyboard and screen readers meet the cards as they lie on the screen, also when the list has reused some.
  for (const index of [2, 3, 4, 5, 6]) {
    // The list may give the card to another hotel just then.
    await expect(() => hotelCard(page, index).scrollIntoViewIfNeeded({ timeout: 2000 })).toPass();
  }
  const areInOrder = () =>
    page.getByTestId(/^HotelCard#\d+Clickable$/).evaluateAll((cards) => {
      const places = cards.map((card) => card.getBoundingClientRect().top);
      return places.length > 1 && places.every((place, index) => index === 0 || place > places[index - 1]);
    });
  await expect.poll(areInOrder).toBe(true);

  await page.getByRole('button', { name: 'Map' }).click();
  const marker = page.getByRole('button', { name: /, £\d+$/ }).first();
  const [name, price] = ((await marker.getAttribute('aria-label')) ?? '').split(', ');
  await marker.click();
  const card = page.getByRole('button', { name: `${name} Stars: 4` });
  await expect(card).toContainText(`${price}/night`);
  await card.click();
  await expect(page.getByRole('heading', { name })).toBeVisible();
  await expect(page.getByText(`from ${price}`)).toBeVisible();
});

test('a search that is changed while it still runs leaves the hotels of the next one alone', async ({
  app,
  page,
}) => {
  await app.open();
  await app.tab('Hotels').click();
  let calls = 0;
  let release = () => {};
  const isReleased = new Promise<void>((resolve) => {
    release = resolve;
  });
  await page.route(/searchHotel\?destination=1001/, async (route) => {
    calls += 1;
    if (calls > 1) {
      await isReleased;
    }
    // Nobody may be waiting for it any more.
    await route.continue().catch(() => {});
  });
  await chooseCity(page, 'Rome, Italy');
  await find(page);
  await expect(page.getByText('in Rome, Italy').first()).toBeVisible();
  await expect.poll(() => calls).toBe(2);

  await page.getByRole('button', { name: 'Go back' }).last().click();
  await chooseCity(page, 'Paris, France');
  await find(page);
  await expect(page.getByText('in Paris, France').first()).toBeVisible();
  release();
  await expect(hotelCard(page, 0)).toContainText('in Paris');
});

test('photos of a hotel are turned with the mouse and the keys', async ({ app, page }) => {
  await app.open();
  await app.tab('Hotels').click();
  await findHotels(page, 'Rome, Italy');
  // Whoever turns them at once stays at the second one when the rest of the hotel comes.
  await app.tellSandbox('POST', 'failures', { path: '*/registry/accomodation/*', delay: 2500, times: 1 });
  await hotelCard(page, 0).click();
  const turn = async () => {
    await page.getByTestId('HotelDetailGalleryCarousel').hover();
    await page.mouse.move(330, 200);
    await page.mouse.down();
    await page.mouse.move(60, 200, { steps: 5 });
    await page.mouse.up();
  };
  await turn();
  const photos = page.getByRole('button', { name: 'Show all photos' });
  await expect(photos).toContainText('2/');
  await turn();
  await expect(photos).toContainText('3/');

  await photos.click();
  await page.getByRole('button', { name: /^Photo 4 of/ }).click();
  const viewer = page.getByTestId('FullScreenImagePages');
  await viewer.click();
  await page.keyboard.press('ArrowRight');
  await expect(viewer).toHaveAccessibleName(/^Photo 5 of/);
});

test('a stay is moved on the hotel page, and a room that is lost while choosing leaves the others', async ({
  app,
  page,
}) => {
  test.slow();
  await app.open();
  await app.tab('Hotels').click();
  await findHotels(page, 'Rome, Italy');
  const width = () => hotelCard(page, 0).evaluate((card) => card.clientWidth);
  const usual = await width();
  // The second time the cards are there while their screen still grows into place.
  await page.goBack();
  await find(page);
  expect(await width()).toBe(usual);
  await hotelCard(page, 0).click();
  await page
    .getByRole('button', { name: /^\w{3}, \d+ \w{3} - / })
    .last()
    .click();
  await chooseDays(page, 40, 44);
  await page.getByRole('button', { name: 'Choose room' }).click();

  const rooms = page.getByTestId('RoomCard');
  await expect(rooms.first()).toContainText('4 nights');
  const lost = await rooms.first().getByRole('heading').first().textContent();
  await app.tellSandbox('POST', 'failures', {
    path: '*/shopping/selections',
    status: 409,
    body: { errors: ['SELECTION_ERROR'] },
    times: 1,
  });
  const book = rooms.first().getByRole('button', { name: 'Book this room' });
  await book.click();
  await page.getByRole('button', { name: 'Choose another room' }).click();
  const room = rooms.first().getByRole('heading').first();
  await expect(room).not.toHaveText(lost ?? '');
  const chosen = await room.textContent();
  await book.click();
  await expect(page.frameLocator('iframe').getByText(`${chosen}, `)).toBeVisible();
});
