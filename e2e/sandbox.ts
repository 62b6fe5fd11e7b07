import { resolve } from 'node:path';

import {
  test as base,
  expect,
  type APIRequestContext,
  type FrameLocator,
  type Locator,
  type Page,
} from '@playwright/test';

import { createSandbox } from '../sandbox/server';
import type { ServiceCall } from '../sandbox/types/services';

export const CODE = '123456';

/** What a journey asks of the make-believe backend. */
export class Sandbox {
  constructor(private readonly request: APIRequestContext) {}

  async reset(options: { seed?: string; now?: string } = {}): Promise<void> {
    await expect(
      await this.request.post('/sandbox/reset', { data: { seed: 'everyone', ...options } }),
    ).toBeOK();
  }

  /** Turns one of its knobs: the clock, the bank, the kitchens, the feature flags, replies that fail. */
  async change(
    knob: 'clock' | 'bank' | 'kitchen' | 'flags' | 'failures',
    data: object,
  ): Promise<void> {
    await expect(await this.request.post(`/sandbox/${knob}`, { data })).toBeOK();
  }

  async serviceCalls(): Promise<ServiceCall[]> {
    return (await this.request.get('/services/calls')).json();
  }
}

/**
 * Journeys run side by side, each worker against a sandbox of its own. Every journey starts at
 * lunchtime on a Friday, with nothing done yet.
 */
export const test = base.extend<{ sandbox: Sandbox }, { address: string }>({
  address: [
    // eslint-disable-next-line no-empty-pattern -- The runner reads from here what a fixture needs.
    async ({}, use) => {
      const server = await createSandbox({ code: CODE, app: resolve('dist'), plainPictures: true });
      await use(await server.listen({ port: 0, host: '127.0.0.1' }));
      await server.close();
    },
    { scope: 'worker' },
  ],
  baseURL: [({ address }, use) => use(address), { scope: 'test' }],
  sandbox: [
    async ({ request }, use) => {
      const sandbox = new Sandbox(request);
      await sandbox.reset({ now: '2027-01-08T13:00:00+05:30' });
      await use(sandbox);
    },
    { auto: true },
  ],
});

export { expect };

/** Settings for `test.use`: the browser tells where it is. */
export const inMumbai = {
  permissions: ['geolocation'],
  geolocation: { latitude: 19.076, longitude: 72.8777 },
};

/** Keeps the tour for a first visit away from the restaurants. */
export async function skipTour(page: Page): Promise<void> {
  await page.addInitScript(() => localStorage.setItem('coachmark_showed', 'showed'));
}

/** Closes the tour whenever it comes up: an early sign-out forgets that it was skipped. */
export async function closeTour(page: Page): Promise<void> {
  const beside = page.getByRole('button', { name: 'Close' }).last();
  await page.addLocatorHandler(page.getByRole('button', { name: 'NEXT', exact: true }), () =>
    beside.click({ position: { x: 5, y: 5 } }),
  );
}

/** What a signed-out app shows: its first page, which leads on by itself after eight seconds, or the next. */
export const wayIn = (page: Page | FrameLocator): Locator =>
  page
    .getByRole('button', { name: 'Get started' })
    .or(page.getByPlaceholder('10-digit mobile number'))
    .filter({ visible: true })
    .first();

/** Goes from the first page to the field for the code. */
export async function askForCode(page: Page, mobile: string): Promise<void> {
  await page.goto('/');
  await enterNumber(page, mobile);
}

/** Goes on to the field for the code from wherever the sign-in was opened. */
export async function enterNumber(page: Page, mobile: string): Promise<void> {
  await wayIn(page).click();
  // The feed's own sign-in may lie below.
  await page.getByPlaceholder('10-digit mobile number').filter({ visible: true }).fill(mobile);
  await page.getByRole('button', { name: 'Get otp' }).click();
  await expect(page.getByText('sent on')).toBeVisible();
}

export async function signIn(page: Page, mobile: string, code = CODE): Promise<void> {
  await askForCode(page, mobile);
  await page.keyboard.type(code);
  await page.getByRole('button', { name: 'Verify otp' }).click();
}

/** What the app asks of a new number. */
export async function introduceOneself(page: Page): Promise<void> {
  await page.getByLabel('Full name').fill('Asha Rao');
  await page.getByLabel('Email').fill('asha.rao@example.com');
  await page.getByRole('button', { name: '@hungry_asha' }).click();
  await page.getByRole('checkbox', { name: /above 18/ }).click();
  await page.getByRole('button', { name: 'Continue' }).click();
}

/** From the hub, with which the app opens, to the restaurants. */
export const openFood = (page: Page): Promise<void> =>
  page.getByRole('tab', { name: 'FOOD' }).click();

export async function signInForFood(page: Page, mobile: string): Promise<void> {
  await signIn(page, mobile);
  await openFood(page);
}

/** The backend no longer accepts the token: whoever looks at FOOD is a guest from then on. */
export async function loseSession(page: Page): Promise<void> {
  const refused = page.waitForResponse((response) => response.status() === 401);
  await page.route('**/v1/**', (route) => route.fulfill({ status: 401, json: {} }));
  await openFood(page);
  // What is still loading may ask first: Home is then gone.
  await page
    .getByRole('radio', { name: 'PICKUP' })
    .click({ timeout: 2000 })
    .catch(() => undefined);
  await refused;
  await page.unroute('**/v1/**');
}

/** Scrolls Home to the restaurants, past the sections above them. */
export async function scrollToRestaurants(page: Page): Promise<void> {
  const heading = page.getByRole('heading', { name: 'All restaurants' });
  await page.mouse.move(195, 500);
  await expect(async () => {
    // Small steps: a busy machine is late to draw, and must not pass it by.
    await page.mouse.wheel(0, 300);
    await expect(heading).toBeInViewport({ timeout: 500 });
  }).toPass({ intervals: [0] });
}

/** Scrolls down until a list has drawn it. A press then brings it into view. */
export async function scrollUntilDrawn(page: Page, target: Locator): Promise<void> {
  await page.mouse.move(195, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 600);
    await expect(target).toBeAttached({ timeout: 200 });
  }).toPass({ intervals: [0] });
}

/** Finds a restaurant by its name, wherever Home has it, and opens its menu. */
export async function openRestaurant(page: Page, name: string): Promise<void> {
  await page.getByRole('button', { name: 'Search for dishes and restaurants' }).click();
  await page.getByRole('textbox', { name: 'Search for dishes and restaurants' }).fill(name);
  await page.getByRole('button', { name: `${name} Restaurant` }).click();
}

/** Resolves once the app has learned that its order is there. An earlier answer may still be on its way. */
export const hearOfDelivery = (page: Page): Promise<unknown> =>
  page.waitForResponse(
    async (reply) =>
      /order_summary/.test(reply.url()) && (await reply.json()).order_status === 'Delivered',
  );
