/**
 * Imitates the native side that React Native and Expo expect, so that the app's bundle can run in
 * Node.js. `nativeModule` is the base: a proxy that uses the given members and invents harmless
 * answers for others. The key-value store is built on it, and `expoCore` adds classes on top,
 * since Expo's modules also export constructors.
 */
type Call = (...args: never[]) => unknown;

/** A native module: does what is given, and answers everything else with nothing. */
export function nativeModule(known: Record<string, unknown> = {}): object {
  return new Proxy(known, {
    has: () => true,
    // Given members come first, and inherited ones such as `toString` don't count. `then` must
    // stay undefined: otherwise `await` would take the module for a promise and wait forever, as
    // the invented function never calls back.
    get(target, name) {
      if (Object.hasOwn(target, name)) return target[String(name)];
      if (typeof name === 'symbol' || name === 'then') return undefined;
      if (name === 'getConstants') return () => ({});
      return () => Promise.resolve(null);
    },
  });
}

/** The device's key-value store. */
export function keyValueStore(): object {
  const entries = new Map<string, string>();
  return nativeModule({
    // The callback takes an error first, then pairs in the order of the keys. With only `a` stored
    // as `1`, asking for `a` and `b` gives `[['a', '1'], ['b', null]]`.
    multiGet: (keys: string[], done: Call) =>
      done(...([undefined, keys.map((key) => [key, entries.get(key) ?? null])] as never[])),
    multiSet(pairs: [string, string][], done: Call) {
      for (const [key, value] of pairs) entries.set(key, value);
      done();
    },
    multiRemove(keys: string[], done: Call) {
      for (const key of keys) entries.delete(key);
      done();
    },
  });
}

/**
 * `screen.ts` and `Phone.ts` write out the same 412 by 915; change them together.
 */
const screen = { width: 412, height: 915, scale: 2.625, fontScale: 1 };

/** What modules say about the device before anything is asked of them. */
export const deviceConstants = {
  PlatformConstants: {
    Version: 34,
    Release: '14',
    isTesting: false,
    reactNativeVersion: { major: 0, minor: 85, patch: 3 },
  },
  DeviceInfo: { Dimensions: { window: screen, screen } },
  SourceCode: { scriptURL: 'file:///app.js' },
  AppState: { initialAppState: 'active' },
  I18nManager: { isRTL: false, localeIdentifier: 'en_US' },
};

class EventEmitter {
  addListener() {
    return { remove: () => undefined };
  }
  removeListener() {}
  removeAllListeners() {}
  emit() {}
  listenerCount() {
    return 0;
  }
}

export class SharedObject extends EventEmitter {
  release() {}
}

/** The core that Expo's modules are built on, with the modules themselves. */
export function expoCore(known: Record<string, Record<string, unknown>>): object {
  // Keeps one object per module name, so that repeated reads give the same module.
  const made = new Map<string, object>();
  const modules = nativeModule();
  // A capital first letter is taken for a class that the app may extend or construct; other names
  // fall through to `nativeModule`.
  const classes = (name: string) =>
    /^[A-Z]/.test(name) ? class extends SharedObject {} : undefined;
  return {
    EventEmitter,
    SharedObject,
    SharedRef: class extends SharedObject {},
    NativeModule: class extends EventEmitter {},
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    modules: new Proxy(modules, {
      get(_, name) {
        if (typeof name === 'symbol') return undefined;
        const own = (part: string) =>
          known[name] && part in known[name] ? known[name][part] : classes(part);
        const module = made.get(name) ?? withClasses(nativeModule(known[name]), own);
        made.set(name, module);
        return module;
      },
    }),
  };
}

function withClasses(module: object, classes: (name: string) => unknown): object {
  return new Proxy(module, {
    // A falsy answer from `classes` falls through to the module, which then applies its own rules,
    // including the one for `then`.
    get: (target, name) => (typeof name === 'string' && classes(name)) || Reflect.get(target, name),
  });
}
