/*
 * Draws the pages of a pretend bank as complete HTML strings with their styles, icons and scripts
 * inside. drawBankPage asks for a yes or no, posts it to the checkout's address, shows the outcome
 * for 1.2 seconds and then messages the parent window; drawLostPage can only be closed. Both wrap
 * their content in frame and start their script with TELL, which supplies the messaging and the
 * ways to cancel.
 */
import { findRestaurant } from '../../data/restaurants';
import type { Checkout } from '../../records/orders';

/**
 * Writes each sign as a numeric reference, so < becomes &#60;. One pass over the text keeps the &
 * of a new reference from being replaced again. Single quotes stay as they are, so the result fits
 * text and double-quoted attributes only.
 */
const escape = (text: string): string =>
  text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

/**
 * Indian grouping with at least two decimals: 123456.5 becomes ₹1,23,456.50.
 */
const rupees = (amount: number): string =>
  `₹${amount.toLocaleString('en-IN', { minimumFractionDigits: 2 })}`;

const SHIELD = `<svg viewBox="0 0 32 32" width="32" height="32" aria-hidden="true"><path d="M16 2 4 6.5V15c0 7.4 5 12.7 12 15 7-2.3 12-7.6 12-15V6.5z" fill="#0b5c4a"/><path d="m10.5 16 4 4 7.5-8.5" fill="none" stroke="#fff" stroke-width="2.8" stroke-linecap="round" stroke-linejoin="round"/></svg>`;
/**
 * Drawn in currentColor, so it follows the text colour of the note it stands in, as CROSS follows
 * its button.
 */
const LOCK = `<svg viewBox="0 0 16 16" width="14" height="14" aria-hidden="true"><rect x="3" y="7" width="10" height="7" rx="1.5" fill="currentColor"/><path d="M5 7V5a3 3 0 0 1 6 0v2" fill="none" stroke="currentColor" stroke-width="1.6"/></svg>`;
const CROSS = `<svg viewBox="0 0 24 24" width="22" height="22" aria-hidden="true"><path d="m6 6 12 12M18 6 6 18" stroke="currentColor" stroke-width="2" stroke-linecap="round"/></svg>`;

/**
 * The look hangs on class names that the script of drawBankPage sets. is-over on the body swaps
 * the question for the .end section and hides the close button, which still keeps its room in the
 * header. A second class on .end (wait, paid, declined or late) colours the circle and reveals one
 * of the three icon paths, all hidden otherwise. Rename them in both places.
 */
const STYLE = `
* { box-sizing: border-box; }
html, body { height: 100%; margin: 0; }
body { display: flex; flex-direction: column; background: #f3f6f5; color: #16211e;
  font: 15px/1.5 Poppins-Regular, "Helvetica Neue", Arial, sans-serif; }
header { display: flex; align-items: center; gap: 10px; padding: 14px 8px 14px 20px; background: #fff;
  border-bottom: 1px solid #dfe6e4; font-weight: 700; font-size: 17px; }
header button { margin-left: auto; width: 44px; height: 44px; border: 0; background: none; color: #4d5a56; display: grid;
  place-items: center; cursor: pointer; border-radius: 22px; }
main { flex: 1; overflow: auto; padding: 28px 20px; }
.to { text-align: center; color: #4d5a56; }
.to b { display: block; color: #16211e; font-size: 40px; line-height: 1.25; letter-spacing: -.5px; }
dl { margin: 26px 0 0; background: #fff; border: 1px solid #dfe6e4; border-radius: 14px; padding: 4px 16px; }
dl div { display: flex; justify-content: space-between; gap: 20px; padding: 13px 0; }
dl div + div { border-top: 1px solid #edf1f0; }
dt { color: #4d5a56; white-space: nowrap; }
dd { margin: 0; text-align: right; font-weight: 600; overflow-wrap: anywhere; }
footer { padding: 16px 20px calc(20px + env(safe-area-inset-bottom)); background: #fff; border-top: 1px solid #dfe6e4; }
footer button { display: block; width: 100%; min-height: 52px; border-radius: 12px; font: inherit; font-weight: 700;
  font-size: 16px; cursor: pointer; border: 0; }
.yes { background: #0b5c4a; color: #fff; }
.no { background: none; color: #a8322a; margin-top: 6px; min-height: 46px !important; }
button:active { opacity: .75; }
:focus-visible { outline: 3px solid #0b5c4a66; outline-offset: 2px; }
.note { display: flex; align-items: center; justify-content: center; gap: 6px; margin: 10px 0 0; color: #5c6965; font-size: 12.5px; }
.end { display: none; flex: 1; flex-direction: column; align-items: center; justify-content: center; gap: 14px; padding: 30px;
  text-align: center; }
.end i { width: 68px; height: 68px; border-radius: 50%; display: grid; place-items: center; font-style: normal; }
.end strong { font-size: 20px; }
.end span { color: #4d5a56; }
.wait i { border: 4px solid #cfdad7; border-top-color: #0b5c4a; animation: turn .9s linear infinite; }
.paid i { background: #0b5c4a; } .declined i { background: #a8322a; } .late i { background: #b7791f; }
.end path { display: none; }
.paid .tick, .declined .cross, .late .clock { display: block; }
.is-over main, .is-over footer { display: none; }
.is-over header button { visibility: hidden; }
.is-over .end { display: flex; }
@keyframes turn { to { transform: rotate(1turn); } }
@media (prefers-reduced-motion: reduce) { .wait i { animation-duration: 4s; } }
`;

/**
 * The header comes before the content because TELL, which runs inside the content, looks up the
 * close button at once and would find null if it came later.
 */
const frame = (content: string): string => `<!doctype html>
<html lang="en"><head><meta charset="utf-8"><title>Sandbox Bank</title>
<meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover">
<style>${STYLE}</style></head><body>
<header>${SHIELD}Sandbox Bank<button type="button" aria-label="Cancel payment" id="close">${CROSS}</button></header>
${content}
</body></html>`;

/** Tells the app that opened the page how it ended. */
const TELL = `
const tell = (message) => parent.postMessage({ checkout: message }, '*');
const close = () => tell({});
document.getElementById('close').onclick = close;
addEventListener('keydown', ({ key }) => {
  if (key === 'Escape' && !document.body.className) close();
});
`;

/**
 * Nothing sets a class on the body here, so both Escape and the close button keep working. Either
 * one sends an empty message, with neither proof nor failure.
 */
export const drawLostPage = (): string =>
  frame(`<main><p class="to">This payment has expired. Please go back and try again.</p></main>
<script>${TELL}</script>`);

/** Where the person says yes or no to a payment. */
export function drawBankPage(id: string, { payment, instrument }: Checkout): string {
  const { bill, restaurantId } = payment.draft;
  // Only the value is escaped; the name goes in as it is and has to be a fixed label.
  const row = (name: string, value: string) =>
    `<div><dt>${name}</dt><dd>${escape(value)}</dd></div>`;
  // Setting is-over before the request hides both buttons, so a second answer can't be pressed,
  // and turns Escape off. A failed connection or a reply that isn't JSON ends in the catch, whose
  // reply has no end and therefore looks declined. silent shares the look of late. The beacon goes
  // out before tell because the parent may remove the page on that message, and a beacon survives
  // this where a plain request could be cut off.
  return frame(`<main>
<p class="to">You are paying Morsle<b>${rupees(bill.total)}</b></p>
<dl>
${row('For', findRestaurant(restaurantId)!.name)}
${row('Paid with', instrument.title)}
${row('Reference', payment.id.slice(-8).toUpperCase())}
</dl>
</main>
<footer>
<button type="button" class="yes" id="yes">Approve payment</button>
<button type="button" class="no" id="no">Decline</button>
<p class="note">${LOCK}For trying things out: no real money moves</p>
</footer>
<section class="end wait" aria-live="polite"><i><svg viewBox="0 0 24 24" width="36" height="36" fill="none" stroke="#fff"
stroke-width="2.6" stroke-linecap="round" stroke-linejoin="round" aria-hidden="true"><path class="tick" d="m5 12.5 4.5 4.5L19 7.5"/>
<path class="cross" d="m6.5 6.5 11 11m0-11-11 11"/><path class="clock" d="M12 6v6.500l4 2.5"/></svg></i>
<strong>Talking to your bank…</strong><span>Please don’t close this page.</span></section>
<script>${TELL}
const [end, title, text] = ['.end', '.end strong', '.end span'].map((one) => document.querySelector(one));
const answer = async (approves) => {
  document.body.className = 'is-over';
  let reply;
  try {
    const response = await fetch('/bank/checkouts/${id}', {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ approves }),
    });
    reply = await response.json();
  } catch {
    reply = { message: 'Your bank could not be reached' };
  }
  const look = { paid: 'paid', late: 'late', silent: 'late' }[reply.end] || 'declined';
  end.className = 'end ' + look;
  title.textContent = reply.message;
  text.textContent = 'Taking you back to Morsle…';
  setTimeout(() => {
    if (reply.proof) navigator.sendBeacon('/bank/checkouts/${id}/proof_out');
    tell({ proof: reply.proof, failure: reply.failure });
  }, 1200);
};
document.getElementById('yes').onclick = () => answer(true);
document.getElementById('no').onclick = () => answer(false);
</script>`);
}
