import { test as base, expect, type APIRequestContext, type Page } from '@playwright/test';

export const CODE = '123456';

export interface ServiceCall {
  service: string;
  call: string;
  args: unknown[];
}

/** What a journey asks of the make-believe backend. */
export class Sandbox {
  constructor(private readonly request: APIRequestContext) {}

  async reset(options: { seed?: string; now?: string } = {}): Promise<void> {
    await expect(
      await this.request.post('/sandbox/reset', { data: { seed: 'everyone', ...options } }),
    ).toBeOK();
  }

  /** The next reply of a path fails or is late. */
  async disturb(failure: {
    path: string;
    method?: string;
    status?: number;
    body?: unknown;
    delay_ms?: number;
    times?: number;
  }): Promise<void> {
    await expect(await this.request.post('/sandbox/failures', { data: failure })).toBeOK();
  }

  async serviceCalls(): Promise<ServiceCall[]> {
    return (await this.request.get('/services/calls')).json();
  }
}

/** Every journey starts at lunchtime on a Friday, with nothing done yet. */
export const test = base.extend<{ sandbox: Sandbox }>({
  sandbox: [
    async ({ request }, use) => {
      const sandbox = new Sandbox(request);
      await sandbox.reset({ now: '2027-01-08T13:00:00+05:30' });
      await request.delete('/services/calls');
      await use(sandbox);
    },
    { auto: true },
  ],
});

export { expect };

/** From the first picture to the field for the code. */
export async function askForCode(page: Page, mobile: string): Promise<void> {
  await page.goto('/');
  await page.getByRole('button', { name: 'Get started' }).click();
  await page.getByPlaceholder('10-digit mobile number').fill(mobile);
  await page.getByRole('button', { name: 'Get otp' }).click();
  await expect(page.getByText(`sent on`)).toBeVisible();
}

export async function signIn(page: Page, mobile: string, code = CODE): Promise<void> {
  await askForCode(page, mobile);
  await page.keyboard.type(code);
  await page.getByRole('button', { name: 'Verify otp' }).click();
}
