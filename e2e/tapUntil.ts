import { expect, type Locator } from '@playwright/test';

/** The browser drops a tap on a page that it hasn't painted yet. */
export async function tapUntil(target: Locator, next: Locator): Promise<void> {
  await expect(async () => {
    // On a busy machine a tap can count as failed and have worked.
    if (!(await next.isVisible())) {
      await target.click({ timeout: 2000 });
    }
    await expect(next).toBeVisible({ timeout: 2000 });
  }).toPass();
}
