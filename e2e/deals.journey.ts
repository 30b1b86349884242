import type { Page } from '@playwright/test';
import { expectNoBarriers } from './accessibility';
import { expect, payByCard, test } from './fixtures';
import { typePlace } from './flightSearch';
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

test('flash sales from another city are narrowed down, and one leads to its page at its price', async ({
  app,
  page,
}) => {
  test.slow();
  await app.open();
  await app.tab('Flash Sales').click();
  await button(page, 'From: London (LON)').click();
  await typePlace(page, 'Berlin');
  await button(page, /^Berlin/).click();
  await expect(button(page, 'From: Berlin (BER)')).toBeVisible();
  await expectNoBarriers(page);

  // The list stays where it is while another tab shows; a second tap leads to its top.
  const farDown = page.getByTestId('FlashSalesCard#13Clickable');
  await page.getByTestId('FlashSalesCard#0Clickable').hover();
  await page.mouse.wheel(0, 6000);
  await expect(farDown).toBeInViewport();
  await app.tab('Explore').click();
  await app.tab('Flash Sales').click();
  await expect(farDown).toBeInViewport();
  await app.tab('Flash Sales').click();

  await button(page, 'Filter').click();
  await expect(button(page, 'Reset all')).toBeDisabled();
  await page.getByRole('switch', { name: /free cancellation/ }).click();
  const apply = button(page, /^Show \d+ results/);
  await expect(button(page, 'Reset all')).toBeEnabled();
  await expectNoBarriers(page);
  const [count] = /\d+/.exec((await apply.textContent()) ?? '') ?? [];
  await apply.click();
  await expect(page.getByText(`${count} results for Flash Sale deals`)).toBeVisible();

  const card = page.getByTestId('FlashSalesCard#0Clickable');
  await expect(card).toContainText('Free accommodation cancellation');
  const price = Number(/£([\d,]+)\/person/.exec((await card.textContent()) ?? '')?.[1].replace(',', ''));
  await card.click();
  // Per person, the card leaves out half a pound.
  const total = new RegExp(`^Select: .* £(${2 * price}|${2 * price + 1})$`);
  await expect(page.frameLocator('iframe').getByRole('link', { name: total }).first()).toBeVisible();
});
