import { behaviour } from './behaviour';
import type { Declared } from './declared';

/** Any module may be asked for these: parts of Expo's base class, and constants of older packages. */
const ASKED_OF_ALL = /^(__expo_module_name__|ViewPrototypes|listeners|removeListeners|[A-Z_]+)$/;

/** The base class of older modules that send events. */
const emitter = (): object => ({ addListener: () => undefined, removeListeners: () => undefined });

const modules = new Map<string, object | null>();

/** A native module as the installed package declares it; null when there is none. */
export function nativeModule(name: string, base = emitter): object | null {
  if (!modules.has(name)) {
    const declared = outside.findDeclared(name);
    modules.set(name, declared ? standIn(name, declared, base()) : null);
  }
  return modules.get(name)!;
}

function standIn(name: string, declared: Record<string, Declared>, target: object): object {
  const own = behaviour[name] ?? {};
  for (const key of Object.keys(own))
    if (typeof own[key] === 'function' && !declared[key]) throw new Error(`${name} has no ${key}`);

  const functions: Record<string, unknown> = {};
  for (const [key, { answer, takes }] of Object.entries(declared)) {
    if (!answer) continue;
    const act = key in own ? own[key] : answer;
    functions[key] = (...given: unknown[]) => {
      if (takes !== undefined && given.length !== takes)
        outside.faults.add(`${name}.${key} takes ${takes} arguments, not ${given.length}`);
      return typeof act === 'function' ? act(...given) : act;
    };
  }
  Object.assign(target, own, functions);
  for (const [key, { isClass }] of Object.entries(declared)) {
    if (!isClass || own[key]) continue;
    const Shared = class extends expo.SharedObject {};
    // Which class has which function isn't known here: each has all.
    Object.assign(Shared.prototype, functions);
    Object.assign(target, { [key]: Shared });
  }

  return new Proxy(target, {
    get(_, key, self) {
      const isKnown =
        typeof key === 'symbol' || key in target || key in declared || ASKED_OF_ALL.test(key);
      if (!isKnown) outside.faults.add(`${name} has no ${key}`);
      return Reflect.get(target, key, self);
    },
  });
}
