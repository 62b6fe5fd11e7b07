/*
 * Pays for a cart in the ways the app offers and breaks the payment at different points: a refused
 * card, a failing check, a reload and a second tab. The tests begin with `openCart`, go through
 * the payment page or pay straight from the cart, and end at `expectOrder`. Through `sandbox` they
 * change what the server and its clock do. After a reload or in a new tab, `comeBack` leads to the
 * restaurants again, where the cart is opened anew.
 */
import type { Page } from '@playwright/test';

import { expect, hearOfDelivery, openFood, openRestaurant, signInForFood, skipTour, test } from './sandbox';

test.use({
  permissions: ['geolocation'],
  geolocation: { latitude: 12.9716, longitude: 77.6412 },
});
test.beforeEach(({ page }) => skipTour(page));

/** A cart with one dish that goes home. */
async function openCart(page: Page): Promise<void> {
  await signInForFood(page, '9876543210');
  await openRestaurant(page, 'Bellandur Bengali Kitchen');
  await page.getByRole('button', { name: 'Add Kosha Mangsho' }).first().click();
  await page.getByRole('button', { name: /VIEW CART/ }).click();
  const home = page.getByRole('button', { name: /^Home/ });
  // Right after the press before it, one in the same place doesn't count.
  await expect(async () => {
    // Each try first looks whether the addresses are already there, so a slow but successful press
    // isn't followed by a second one. The short timeouts leave room for further tries.
    const select = page.getByRole('button', { name: 'SELECT OR ADD ADDRESS' });
    if (!(await home.isVisible())) await select.click({ timeout: 2000 });
    await expect(home).toBeVisible({ timeout: 2000 });
  }).toPass();
  await home.click();
}

/** To the restaurants of a new run, which may ask about the last place until it has found the person. */
async function comeBack(page: Page): Promise<void> {
  // Playwright runs this handler whenever the button stands in the way of a later action, and it
  // stays registered for this page. If the question never comes, nothing happens.
  await page.addLocatorHandler(page.getByRole('button', { name: 'CONTINUE' }), (button) =>
    button.click(),
  );
  await openFood(page);
}

/** From the cart to the page with all ways to pay. */
const openPayment = (page: Page) => page.getByRole('button', { name: /^Pay using/ }).click();

/**
 * The bank's page lies in a frame of its own, so its button can't be found from the page directly.
 */
const approve = (page: Page) =>
  page
    .frameLocator('[title="Sandbox Bank"]')
    .getByRole('button', { name: 'Approve payment' })
    .click();

/** The confirmation leads on to the order. */
async function expectOrder(page: Page): Promise<void> {
  await expect(page.getByText('AWESOMESAUCE!')).toBeVisible();
  await expect(page.getByText(/^Order #\d+$/)).toBeVisible();
}

async function payByCard(page: Page, number: string): Promise<void> {
  await page.getByRole('button', { name: 'ADD CREDIT / DEBIT CARD' }).click();
  // The fields lead on by themselves.
  await page.getByLabel('Card number').pressSequentially(number);
  // `keyboard.type` writes to whatever has the focus. Without these checks, digits could land in
  // the field before, for example the expiry at the end of the card number.
  await expect(page.getByLabel('Valid through')).toBeFocused();
  await page.keyboard.type('1230');
  await expect(page.getByLabel('CVV')).toBeFocused();
  await page.keyboard.type('123');
  await page.getByLabel('Name on card').fill('Priya Menon');
  await page.keyboard.press('Enter');
  await page.getByRole('button', { name: /^PROCEED TO PAY ₹/ }).click();
  await approve(page);
}

test('a card that is refused, and another one that pays', async ({ page, sandbox }) => {
  await openCart(page);
  await openPayment(page);
  await payByCard(page, '4000000000000002');
  await expect(page.getByText('VERIFYING PAYMENT!')).toBeVisible();
  await expect(page.getByText(/Your bank declined/)).toBeVisible();
  await page.getByRole('button', { name: 'RETRY PAYMENT' }).click();
  await payByCard(page, '4111111111111111');
  await expectOrder(page);

  // The record must contain the purchase first; otherwise an empty record would pass the check
  // that no card number is in it.
  const told = JSON.stringify(await sandbox.serviceCalls());
  expect(told).toContain('Purchase');
  expect(told).not.toMatch(/4000000000000002|4111111111111111/);
  // The first seven digits are enough here, so a number that was stored cut short is found as
  // well.
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toMatch(/4000000|4111111/);
});

test('cash on delivery: a reminder of the amount, and the order until it is there', async ({
  page,
  sandbox,
}) => {
  await openCart(page);
  await openPayment(page);
  await page.getByRole('radio', { name: 'Cash on Delivery' }).click();
  await page.getByRole('button', { name: 'PLACE ORDER' }).click();
  await expect(page.getByText(/ensure you have ₹\d+ in cash/)).toBeVisible();
  await page.getByRole('button', { name: 'GOT IT, PLACE MY ORDER' }).click();
  await expect(page.getByText('Placing cash on delivery order')).toBeVisible();
  await expectOrder(page);
  await expect(page.getByText(/Please keep ₹[\d.]+ in cash/)).toBeVisible();

  // Listening begins before the clock moves, as the news could otherwise arrive before anybody
  // waits for it.
  const delivered = hearOfDelivery(page);
  await sandbox.change('clock', { advance_minutes: 5 });
  await delivered;
  await expect(page.getByText(/Please keep ₹/)).toBeHidden();
});

/** Chooses cash and says yes to the reminder. */
async function orderInCash(page: Page): Promise<void> {
  await openPayment(page);
  await page.getByRole('radio', { name: 'Cash on Delivery' }).click();
  await page.getByRole('button', { name: 'PLACE ORDER' }).click();
  await page.getByRole('button', { name: 'GOT IT, PLACE MY ORDER' }).click();
}

test('a cash order that fails and is left is placed by its next press alone', async ({
  page,
  sandbox,
}) => {
  const commands: string[] = [];
  page.on('request', (request) => {
    // An address ending in `/v2/payments` gives "payments", and one ending in
    // `/v2/payments/verify` gives "payments/verify". Others don't match, and the empty array
    // leaves `command` undefined.
    const [, command] = /\/v2\/(payments(\/verify)?)$/.exec(request.url()) ?? [];
    if (command) commands.push(command);
  });
  await openCart(page);
  // The failures have to be set before the order is placed. Three of them use up the three checks
  // expected below, so a later check gets a normal answer.
  await sandbox.change('failures', { path: '/v2/payments/verify', status: 503, times: 3 });
  await orderInCash(page);
  await expect(page.getByRole('heading', { name: 'Order not confirmed' })).toBeVisible();
  const check = 'payments/verify';
  // `splice(0)` returns the commands and empties the list at once, so the later expectations count
  // only what came after this point.
  expect(commands.splice(0)).toEqual(['payments', check, check, check]);

  await page.getByRole('button', { name: 'Close' }).click();
  await page.getByRole('link', { name: 'Bellandur Bengali Kitchen' }).click();
  await expect(page.getByRole('button', { name: /VIEW CART/ })).toBeVisible();
  await page.reload();
  await comeBack(page);
  await page.getByRole('button', { name: /Bellandur.*VIEW CART/ }).click();
  await expect(page.getByText('Kosha Mangsho')).toBeVisible();
  // Neither leaving the cart, reloading nor opening it again may send a command by itself.
  expect(commands).toEqual([]);

  await orderInCash(page);
  await expectOrder(page);
  // The new press only checks the payment that already exists. A second "payments" here would mean
  // that the order had been started twice.
  expect(commands).toEqual([check]);
});

test('one touch pays with the UPI id that was used last', async ({ page }) => {
  await openCart(page);
  await expect(page.getByRole('button', { name: /^Pay using priya.menon@/ })).toBeVisible();
  await page.getByRole('button', { name: /^PAY ₹/ }).click();
  await approve(page);
  await expectOrder(page);
});

test('a reload in the middle of a payment: the cart finds out that it was paid', async ({
  page,
  sandbox,
}) => {
  await openCart(page);
  // The bank has to be told before the payment starts. The result is then still open when the page
  // reloads, which is what the cart must cope with.
  await sandbox.change('bank', { next: 'late' });
  await page.getByRole('button', { name: /^PAY ₹/ }).click();
  await approve(page);
  await expect(page.getByText('VERIFYING PAYMENT!')).toBeVisible();
  await page.reload();
  await comeBack(page);
  await page.getByRole('button', { name: /Bellandur.*VIEW CART/ }).click();
  // The clock moves on only once the cart is open again, so it's this cart that learns of the
  // payment, without another press.
  await sandbox.change('clock', { advance_minutes: 1 });
  await expectOrder(page);
});

test('a cart that was paid for in another tab leads to its order', async ({ page, context }) => {
  await openCart(page);
  const other = await context.newPage();
  // The hook before each test prepares only `page`; a tab opened by hand needs its own call,
  // before it loads anything.
  await skipTour(other);
  await other.goto('/');
  await comeBack(other);
  await other.getByRole('button', { name: /Bellandur.*VIEW CART/ }).click();
  const pay = (tab: Page) => tab.getByRole('button', { name: /^PAY ₹/ });
  // The other tab must show its pay button before the first one pays, so that it holds a cart that
  // still looks unpaid.
  await expect(pay(other)).toBeVisible();

  await pay(page).click();
  await approve(page);
  await expectOrder(page);
  // No approval follows this press: the tab must come to the order without paying a second time.
  await pay(other).click();
  await expectOrder(other);
});
