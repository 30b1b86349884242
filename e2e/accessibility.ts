import AxeBuilder from '@axe-core/playwright';
import { expect, type Page } from '@playwright/test';

const SERIOUS = ['serious', 'critical'];

/** What of the screen in front keeps a traveller from using it: too little contrast, no name, no way by keyboard. */
async function findBarriers(page: Page): Promise<string[]> {
  const { violations } = await new AxeBuilder({ page }).analyze();
  return violations
    .filter(({ impact }) => SERIOUS.includes(impact ?? ''))
    .flatMap(({ id, nodes }) =>
      nodes.map(({ target, failureSummary = '' }) => `${id} ${target.join(' ')}: ${failureSummary}`),
    );
}

/** Journeys call it wherever they stop. What still moves is given time to arrive. */
export async function expectNoBarriers(page: Page): Promise<void> {
  await expect(async () => expect(await findBarriers(page)).toEqual([])).toPass({ timeout: 30_000 });
}
