import type { Page } from '@playwright/test';
import { expectNoBarriers } from './accessibility';
import { expect, payByCard, test } from './fixtures';
import { totalIn } from './hotelSearch';
import { tapUntil } from './tapUntil';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

test('a daily deal leads to packages at its price, to the payment, and to a trip with flight and hotel', async ({
  app,
  page,
}) => {
  test.slow();
  await app.open();
  await app.signInAs('Giulia');
  await app.tab('Explore').click();
  const deal = button(page, /, Flight \+ Hotel, /).first();
  const [, city, stay, price] =
    /^(.+?), .*, (\d+ nights?) in .* (£[\d,]+) pp$/.exec((await deal.getAttribute('aria-label')) ?? '') ?? [];
  await expectNoBarriers(page);
  await deal.click();

  const card = page.getByTestId('DpCard#0Clickable');
  await expect(card).toContainText(`${price}/person`);
  await expect(card).toContainText(stay);
  const total = `£${totalIn(await card.textContent()).toLocaleString('en-GB')}`;
  await expectNoBarriers(page);
  await card.click();

  const web = page.frameLocator('iframe');
  const hotel = (await web.getByRole('heading', { level: 1 }).textContent()) ?? '';
  await expectNoBarriers(page);
  await tapUntil(
    web.getByRole('link', { name: `Select: Room only, ${total}` }),
    web.getByRole('button', { name: `Pay ${total}` }),
  );
  await expectNoBarriers(page);
  await web.getByLabel('First name').last().fill('Luca');
  await web.getByLabel('Last name').last().fill('Marchetti');
  await payByCard(web);
  await expect(web.getByText('Thank you, Giulia!')).toBeVisible();
  await button(page, 'Done').click();

  await app.tab('My trips').click();
  await button(page, new RegExp(`^London - ${city} `)).click();
  await expect(button(page, /^Departing /)).toBeVisible();
  await expect(page.getByText(hotel)).toBeVisible();
  await expectNoBarriers(page);
});
