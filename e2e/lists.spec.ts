/*
 * Takes a list of restaurants through its whole life in one test, from the invitation in the feed
 * to its deletion. The steps build on each other: the two restaurants picked at the start are what
 * the later counts, the note and the removal refer to. The helpers cover the way to a named list
 * and the search for a restaurant, and each leaves the page where the next step begins.
 */
import type { Page } from '@playwright/test';

import { expect, inMumbai, scrollUntilDrawn, signIn, skipTour, test } from './sandbox';

// With a mouse and a keyboard on the desk.
test.use({ ...inMumbai, hasTouch: false });
test.beforeEach(async ({ page }) => {
  await skipTour(page);
  // An init script runs before the scripts of the page at each load, so the mark is there when the
  // app first looks for it.
  await page.addInitScript(() => localStorage.setItem('PostCoachMarklist', 'shown'));
});

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

/** The feed invites people to make a list, some way down. */
async function beginList(page: Page, name: string): Promise<void> {
  await signIn(page, '9876543210');
  await page.getByRole('tab', { name: 'FEED' }).click();
  const invitation = button(page, 'CREATE A LIST');
  await scrollUntilDrawn(page, invitation);
  await invitation.click();
  await page.getByRole('textbox', { name: 'Name your list' }).fill(name);
  await button(page, 'PROCEED TO SELECT RESTAURANTS').click();
}

async function pick(page: Page, search: string, name: RegExp): Promise<void> {
  await page.getByRole('textbox', { name: 'Search for a restaurant' }).fill(search);
  const row = page.getByRole('checkbox', { name });
  // Places that only the map service knows come when they are asked for.
  await expect(async () => {
    const more = button(page, 'LOAD MORE >');
    // More is asked for only while the row is missing. If the button isn't there yet, the click
    // gives up after 2 seconds and `toPass` tries again.
    if (!(await row.isVisible())) await more.click({ timeout: 2000 });
    await expect(row).toBeVisible({ timeout: 2000 });
  }).toPass();
  await row.click();
  // Waits for the tick, so that a following search can't overtake the choice.
  await expect(row).toBeChecked();
}

test('a list is made, noted, opened to all, shared, shortened and deleted', async ({ page }) => {
  await beginList(page, 'Cats and coffee');
  await pick(page, 'butter paper', /Butter Paper Bakes, Worli/);
  await pick(page, 'cat on', /Cat on the Counter/);
  await button(page, 'CONFIRM SELECTION').click();
  await page.getByRole('textbox', { name: 'Description' }).pressSequentially('Bring a laser.');
  await button(page, 'SAVE LIST').click();

  const title = page.getByRole('heading', { name: 'Cats and coffee' });
  const restaurant = (name: string) => page.getByRole('link', { name });
  await expect(title).toBeVisible();
  // Nobody has chosen who may see the list, so this is also the check that it begins as private.
  await expect(page.getByText('Private • 2 restaurants')).toBeVisible();
  await expect(page.getByText('Bring a laser.')).toBeVisible();
  await expect(restaurant('Cat on the Counter')).toBeVisible();

  await button(page, 'Add note').first().click();
  await page.getByRole('textbox', { name: 'Add a note' }).fill('Ask for the window');
  // Pressed twice in a row: the note has to be saved and the field closed all the same.
  await button(page, 'SAVE NOTE').dblclick();
  await expect(page.getByRole('textbox', { name: 'Add a note' })).toBeHidden();
  await expect(page.getByText('Ask for the window')).toBeVisible();

  await button(page, 'List settings').click();
  await button(page, /^Private/).click();
  await page.getByRole('radio', { name: /^Public/ }).click();
  await button(page, 'SAVE LIST').click();
  await expect(page.getByText('Public • 2 restaurants')).toBeVisible();
  // Saving the settings again must not lose the note, which was written separately.
  await expect(page.getByText('Ask for the window')).toBeVisible();

  await button(page, 'Share').click();
  await expect(page.getByText('Share post')).toBeVisible();
  await button(page, 'Close').click();
  await expect(page.getByText('Share post')).toBeHidden();

  // A drag uncovers the way out, and the pager around the row stays where it is.
  const { x, y } = (await restaurant('Butter Paper Bakes').boundingBox())!;
  // From x + 200 to x + 60 the pointer goes 140 pixels to the left and only 5 down, in five moves,
  // so that it counts as a drag along the row.
  await page.mouse.move(x + 200, y + 20);
  await page.mouse.down();
  await page.mouse.move(x + 60, y + 25, { steps: 5 });
  await page.mouse.up();
  // The second press must not take the neighbour along: of two restaurants one is left, and it is
  // the other one.
  await button(page, 'Remove Butter Paper Bakes').dblclick();
  await expect(page.getByText('Public • 1 restaurant')).toBeVisible();
  await expect(restaurant('Cat on the Counter')).toBeInViewport();

  await button(page, 'Delete list').click();
  await button(page, 'YES, DELETE LIST').click();
  await expect(page.getByRole('heading', { name: 'Feed' })).toBeVisible();
  await expect(page.getByText('Cats and coffee')).toHaveCount(0);
});
