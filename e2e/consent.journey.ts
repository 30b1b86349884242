import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';

const TRAVELLER = 'Giulia Marchetti';
const accept = (page: Page) => page.getByRole('button', { name: 'Accept all' }).click();
const deny = (page: Page) => page.getByRole('button', { name: 'Deny all' }).click();
async function allowMeasurementOnly(page: Page) {
  await page.getByRole('button', { name: 'Manage cookies' }).click();
  await page.getByRole('switch', { name: 'Measurement' }).click();
  await page.getByRole('button', { name: 'Save' }).click();
}

test('before a choice nothing tells who the traveller is, and there is no way past it', async ({
  app,
  page,
  outside,
}) => {
  await app.openAnew();
  await expect(page.getByRole('heading', { name: 'We value your privacy' })).toBeVisible();
  await page.getByRole('button', { name: 'Manage cookies' }).click();
  await page.getByRole('switch', { name: 'Select all' }).click();
  await page.getByRole('button', { name: 'Go back' }).click();
  await expect(page.getByRole('switch', { name: 'Select all' })).toBeHidden();
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Accept all' })).toBeVisible();
  await expect(app.tab('Explore')).toBeHidden();

  const event = await outside.waitFor('element_clicked', 'manageSettings');
  expect(event).toMatchObject({
    userId: null,
    parameters: { user_uid: '', user_session_id: '', mmp_user: '' },
  });
  expect((await outside.events()).filter(({ type }) => type !== 'analytics')).toEqual([]);
  expect(await outside.subConsents()).toEqual([]);
});

for (const { name, choose, codes, isMeasured, isIdentified, subConsents } of [
  {
    name: 'all accepted',
    choose: accept,
    codes: '0,2,3,4',
    isMeasured: true,
    isIdentified: true,
    subConsents: ['GRANTED', 'GRANTED', 'GRANTED', 'GRANTED'],
  },
  {
    name: 'all denied',
    choose: deny,
    codes: '0',
    isMeasured: false,
    isIdentified: false,
    subConsents: ['GRANTED', 'DENIED', 'DENIED', 'DENIED'],
  },
  {
    name: 'only measurement allowed',
    choose: allowMeasurementOnly,
    codes: '0,3',
    isMeasured: true,
    isIdentified: false,
    subConsents: ['GRANTED', 'DENIED', 'GRANTED', 'DENIED'],
  },
]) {
  test(`with ${name} exactly that leaves the device`, async ({ app, page, outside }) => {
    await app.openAnew();
    await choose(page);
    await expect(app.tab('Explore')).toBeVisible();
    await app.signInAs(TRAVELLER);

    const event = await outside.waitFor('sign_in', 'login_success');
    expect(event.userProperties?.consent).toBe(codes);
    expect(event.consentMode).toEqual({
      analytics_storage: true,
      ad_storage: codes === '0,2,3,4',
      ad_user_data: codes === '0,2,3,4',
      ad_personalization: codes === '0,2,3,4',
    });
    expect(Boolean(event.userId)).toBe(isIdentified);
    expect(Boolean(event.parameters?.user_accountId)).toBe(isIdentified);
    expect(Boolean(event.parameters?.mmp_user)).toBe(isMeasured);
    const types = (await outside.events()).map(({ type }) => type);
    expect(types.includes('attribution_start')).toBe(isMeasured);

    const [TECHNICAL, DATA_TRANSFER, MEASUREMENT, PERSONALISATION] = subConsents;
    expect(await outside.subConsents()).toEqual([{ TECHNICAL, DATA_TRANSFER, MEASUREMENT, PERSONALISATION }]);
  });
}

test('a choice can be taken back later, and then nothing is measured any more', async ({
  app,
  page,
  outside,
}) => {
  await app.openAnew();
  await accept(page);
  await app.tab('Sign in').click();
  await page.getByRole('button', { name: 'Cookie settings' }).click();
  await expect(page.getByRole('switch', { name: 'Select all' })).toBeChecked();
  await page.getByRole('switch', { name: 'Select all' }).click();
  await expect(page.getByRole('switch', { name: 'Technical cookies' })).toBeDisabled();
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(app.tab('Sign in')).toBeVisible();

  await outside.waitFor('attribution_sdk_stop');
  await expect.poll(() => outside.subConsents()).toHaveLength(2);
  expect((await outside.subConsents())[1]).toMatchObject({ TECHNICAL: 'GRANTED', MEASUREMENT: 'DENIED' });

  await page.reload();
  await app.tab('Sign in').click();
  await page.getByRole('button', { name: 'Cookie settings' }).click();
  await expect(page.getByRole('switch', { name: 'Measurement' })).not.toBeChecked();
});
