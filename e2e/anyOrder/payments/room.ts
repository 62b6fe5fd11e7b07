import { pass, stopClock } from '../time';
import { openBackend, type BankEnd, type Rules } from './backend';
import { createDevice, type Device, type Surroundings } from './device';
import { findFaults, type Press, type Told } from './findFaults';
import { createNetwork } from './network';

/** For tests: a phone and a second tab with one cart, a backend and a bank behind them, and a clock that jumps. */

const HOUR = 3_600_000;
/** What the app remembers of times stays true: each story begins after the one before. */
let now = Date.parse('2027-03-05T12:30:00+05:30');
stopClock(now);

const phone = createDevice('phone');
const tab = createDevice('tab', phone.app);
export const devices = { phone, tab };
export type Name = keyof typeof devices;

/** How often all stories met what: one in which hardly anything is paid shows nothing. */
export const seen: Record<string, number> = {};
const count = (what: string, times: number) => void (seen[what] = (seen[what] ?? 0) + times);

export function openRoom(rules: Rules, names: readonly Name[]) {
  const start = (now += HOUR);
  jest.setSystemTime(start);
  const used = names.map((name) => devices[name]);
  const story: string[] = [JSON.stringify(rules)];
  const note = (line: string) =>
    void story.push(`${((Date.now() - start) / 1000).toFixed(1).padStart(8)} ${line}`);
  const backend = openBackend(rules);
  const network = createNetwork(backend, note);
  const presses: Press[] = [];
  const told: Told[] = [];
  const openRequests: string[] = [];

  const surroundings = (name: Name): Surroundings => ({
    backend,
    network,
    note,
    press: (way, cart) => presses.push({ ...cart, way, at: Date.now(), device: name }),
    tell: (words, about) => void told.push({ ...about, words, at: Date.now() }),
    leaveRequest: (id) => void openRequests.push(id),
  });

  /** Whoever waits for an answer that never comes. */
  const whoWaits = (device: Device) => {
    const isStuck =
      device.isCovered() ||
      (device.page() === 'cart' && device.isWaiting()) ||
      (device.page() === 'options' && ['begun', 'verifying'].includes(device.step()!));
    return isStuck ? [`${device.name} waits for ever on the page ${device.page()}.`] : [];
  };

  return {
    note,
    pass,
    meet: network.meet,
    hasRequests: () => openRequests.length > 0,
    /** In the UPI app, after the page that asked for it has gone. */
    approveRequest: (end: BankEnd) => backend.decide(openRequests.shift()!, end),

    /** Everybody has the same cart open. */
    async enter(): Promise<void> {
      await phone.app.keyValueStore.clear();
      for (const name of names) {
        const device = devices[name];
        device.enter(surroundings(name));
        await device.openMenu();
        if (!device.hasCart()) device.add('Dosa');
        device.openCart();
        await pass(1000);
      }
    },
    async leave(): Promise<void> {
      used.forEach((device) => device.close());
      now = Date.now();
    },

    /** Trouble is over, whoever was cut off comes back, and everybody looks once more. */
    async judge(): Promise<void> {
      note('— trouble is over');
      network.calm();
      for (const device of used) {
        await pass(10 * 60_000);
        if (device.bank()) device.bank()!.end(false);
      }
      await pass(10 * 60_000);
      const faults = used.flatMap(whoWaits);
      // A bank has a day to say yes.
      await pass(25 * HOUR);
      for (const device of used) {
        if (!device.isSignedIn()) await device.open();
        await pass(60_000);
        device.close();
        await device.open();
        await pass(60_000);
        if (device.hasCart()) device.openCart();
        await pass(60_000);
      }
      backend.hear();
      faults.push(...findFaults({ backend, presses, told, questions: network.questions }));
      const paid = [...backend.payments.values()].filter(backend.isPaid);
      count('presses', presses.length);
      count('paid at the bank', paid.length);
      count('orders in cash', backend.orders.filter(({ payment }) => payment.isCash).length);
      for (const { words } of told) count(words.replace(/\d+/g, 'N'), 1);
      if (faults.length > 0) throw new Error([...faults, ...story].join('\n'));
    },
  };
}

export type Room = ReturnType<typeof openRoom>;
