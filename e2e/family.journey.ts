import type { Page } from '@playwright/test';
import { expectNoBarriers } from './accessibility';
import { chooseDay } from './calendar';
import { chooseBirthday, saveCompanion } from './companions';
import { type App, expect, payByCard, test } from './fixtures';
import { choosePlace, find, flightCards } from './flightSearch';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const firstName = (page: Page) => page.getByRole('textbox', { name: 'First name(s)' });
const surname = (page: Page) => page.getByRole('textbox', { name: 'Surname(s)' });

/** For tomorrow, when the airlines have the boarding passes ready. */
async function findFlightsForFour({ page }: App): Promise<void> {
  await find(page);
  await choosePlace(page, 'Origin', 'Rome');
  await choosePlace(page, 'Destination', 'London');
  await button(page, /^Departing/).click();
  await chooseDay(page, 1);
  await page.getByRole('tab', { name: 'Add return' }).click();
  await chooseDay(page, 4);
  await button(page, /^Confirm/).click();
  await button(page, /^Travellers/).click();
  await button(page, 'Adults +1').click();
  for (const [index, age] of ['8 years', '5 years'].entries()) {
    await button(page, 'Children +1').click();
    await button(page, `Child ${index + 1}`).click();
    await page.getByRole('radio', { name: age }).click();
  }
  await button(page, 'Confirm').click();
  await find(page);
}

test('a family books flights with a saved companion and opens the second boarding pass without a network', async ({
  app,
  page,
  context,
}) => {
  test.slow();
  await app.open();
  await app.signInAs('Giulia');
  await saveCompanion(app);
  await page.getByRole('link', { name: 'Go back' }).click();
  await app.tab('Explore').click();
  await findFlightsForFour(app);
  await flightCards(page).first().click();
  await button(page, 'Continue').click();
  await expect(surname(page)).toHaveValue('Marchetti');
  await button(page, 'Continue').click();

  // The traveller who is signed in stands there already.
  await button(page, 'Luca M.').click();
  for (const [index, { title, name, age }] of [
    { title: 'Ms', name: 'Emma', age: 8 },
    { title: 'Mr', name: 'Leo', age: 5 },
  ].entries()) {
    await page.getByRole('radio', { name: title }).nth(index).click();
    await firstName(page).nth(index).fill(name);
    await surname(page).nth(index).fill('Marchetti');
    await chooseBirthday(page, `${new Date().getFullYear() - age}-01-01`);
  }
  await expectNoBarriers(page);

  await context.setOffline(true);
  await button(page, 'OK').click();
  await button(page, 'Continue').click();
  await expect(page.getByText('No internet connection')).toBeVisible();
  await context.setOffline(false);
  await expect(firstName(page).last()).toHaveValue('Leo');
  await button(page, 'Continue').click();

  const fare = page.getByRole('radio', { name: /^Premium/ });
  const price = (await fare.getAttribute('aria-label'))?.split(', ')[1] ?? '';
  await fare.click();
  await expect(page.getByText(`${price} / Traveller`).last()).toBeVisible();
  await button(page, 'Continue').click();

  const payment = page.frameLocator('iframe');
  await expect(payment.getByText('4 travellers · Premium fare')).toBeVisible();
  await payByCard(payment, '4242 4242 4242 0000');
  await expect(payment.getByText('Your bank refused this card')).toBeVisible();
  await payByCard(payment);
  await expect(payment.getByText('Thank you, Giulia!')).toBeVisible();
  await button(page, 'Done').click();

  await app.tab('My trips').click();
  await button(page, /^Rome - London .* CONFIRMED 4 travellers$/).click();
  await expectNoBarriers(page);
  // By the day, the flight back has its boarding passes, too.
  await button(page, 'Boarding pass(es)').first().click();
  const secondPass = button(page, 'View PDF, Luca Marchetti');
  const pass = page.getByRole('img', { name: 'Passenger Luca Marchetti' });
  await secondPass.click();
  await expect(pass).toBeVisible();
  await page.getByRole('link', { name: 'Go back' }).last().click();
  await expect(pass).toBeHidden();
  await context.setOffline(true);
  await button(page, 'OK').click();
  await secondPass.click();
  await expect(pass).toBeVisible();
  await expectNoBarriers(page);
});
