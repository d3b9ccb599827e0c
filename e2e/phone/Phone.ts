import { readFileSync } from 'node:fs';
import vm from 'node:vm';
import { deviceConstants, expoCore, keyValueStore, nativeModule } from './native';
import { fetchModule, randomSource, type Send, secureStore } from './services';

/** Something that the app draws, by the name of its native view. */
interface Drawn {
  name: string;
  props: Record<string, unknown>;
  children: Drawn[];
  /** What React knows it by. */
  handle: unknown;
}

type Emitter = { emit(name: string, details: unknown): void };
type Registry = { runApplication(name: string, settings: object): void };

interface NetworkCall {
  method: string;
  url: string;
  id: number;
  headers: [string, string][];
  text?: string;
}

/** Milliseconds from one picture to the next. */
const FRAME = 16;

/**
 * Runs the app's bundle for phones. React Native and the app are the real ones; this stands in for
 * the native side, and leads every request to a local auction house.
 */
export class Phone {
  /** What the app or React Native complained of. */
  readonly errors: string[] = [];
  /** The addresses that it opened in the browser, the newest last. */
  readonly inBrowser: string[] = [];
  readonly #callable: Record<string, () => unknown> = {};
  #shown: Drawn[] = [];
  #sendEvent: (handle: unknown, name: string, details: object) => void = () => undefined;

  constructor(
    bundle: string,
    private readonly house: string,
    private readonly launchUrl: string | null = null,
  ) {
    const context = vm.createContext(this.#globals());
    vm.runInContext('globalThis.global = globalThis.window = globalThis', context);
    vm.runInContext(readFileSync(bundle, 'utf8'), context, { filename: bundle });
    const registry = this.#callable.AppRegistry?.() as Registry;
    registry.runApplication('main', { rootTag: 1, initialProps: {}, fabric: true });
  }

  /** Opens an address with the running app. */
  open(url: string): void {
    this.#emit('url', { url });
  }

  /** The back button, or the gesture that stands for it. */
  goBack(): void {
    this.#emit('hardwareBackPress', null);
  }

  /** The keyboard comes up, as high as it is given, or goes. */
  showKeyboard(height: number): void {
    const endCoordinates = { screenX: 0, screenY: 915 - height, width: 412, height };
    const event = { duration: 0, easing: 'keyboard', endCoordinates };
    this.#emit(height > 0 ? 'keyboardDidShow' : 'keyboardDidHide', event);
  }

  /** Every text on the screen, from top to bottom. */
  texts(): string[] {
    return this.#all().flatMap(({ props }) => (typeof props.text === 'string' ? [props.text] : []));
  }

  /** Whether something on the screen has these properties. */
  draws(wanted: Record<string, unknown>): boolean {
    const isWanted = ({ props }: Drawn) =>
      Object.entries(wanted).every(([name, value]) => props[name] === value);
    return this.#all().some(isWanted);
  }

  press(testId: string): void {
    this.#sendEvent(this.#find(testId).handle, 'topClick', {});
  }

  #find(testId: string): Drawn {
    const found = this.#all().find(({ props }) => props.testID === testId);
    if (!found) throw new Error(`Nothing on the screen is ${testId}`);
    return found;
  }

  #all(): Drawn[] {
    const withChildren = (one: Drawn): Drawn[] => [one, ...one.children.flatMap(withChildren)];
    return this.#shown.flatMap(withChildren);
  }

  #emit(name: string, details: unknown): void {
    const emitter = this.#callable.RCTDeviceEventEmitter?.() as Emitter;
    emitter.emit(name, details);
  }

  #globals(): Record<string, unknown> {
    const { setTimeout, clearTimeout, setInterval, clearInterval, setImmediate, clearImmediate } =
      globalThis;
    const modules = this.#modules();
    return {
      ...{ setTimeout, clearTimeout, setInterval, clearInterval, setImmediate, clearImmediate },
      requestAnimationFrame: (draw: (time: number) => void) =>
        setTimeout(() => draw(performance.now()), FRAME),
      cancelAnimationFrame: clearTimeout,
      ...{ queueMicrotask, performance, TextEncoder, atob, btoa, Intl },
      console: { ...console, log: () => undefined, warn: () => undefined, error: () => undefined },
      __turboModuleProxy: (name: string) => modules(name),
      nativeModuleProxy: new Proxy({}, { get: (_, name) => modules(String(name)) }),
      nativeFabricUIManager: this.#views(),
      expo: expoCore({
        ExpoApplication: { nativeApplicationVersion: '1.0.0', nativeBuildVersion: '1' },
        ExponentConstants: { manifest: '{"version":"1.0.0"}' },
        ExpoFontLoader: { getLoadedFonts: () => [] },
        ExpoFetchModule: fetchModule(this.#send),
        ExpoSecureStore: secureStore(),
        ExpoWebBrowser: {
          getCustomTabsSupportingBrowsersAsync: async () => ({ browserPackages: ['browser'] }),
          openBrowserAsync: async (url: string) => void this.inBrowser.push(url),
        },
      }),
      RN$Bridgeless: true,
      RN$LegacyInterop_UIManager_getConstants: () => ({}),
      RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
      RN$registerCallableModule: (name: string, get: () => unknown) => {
        this.#callable[name] = get;
      },
    };
  }

  #modules(): (name: string) => object | null {
    const known: Record<string, object> = {
      PlatformLocalStorage: keyValueStore(),
      NativeMicrotasksCxx: nativeModule({ queueMicrotask }),
      NativePerformanceCxx: nativeModule({ now: () => performance.now() }),
      IntentAndroid: nativeModule({ getInitialURL: async () => this.launchUrl }),
      ExceptionsManager: nativeModule({
        reportException: ({ message }: { message: string }) => this.errors.push(message),
      }),
      NativeDOMCxx: nativeModule({
        measureInWindow: (_: Drawn, done: (...sizes: number[]) => void) => done(0, 0, 412, 915),
      }),
      RNGetRandomValues: randomSource,
      RNCNetInfo: nativeModule({
        getCurrentState: async () => ({
          type: 'wifi',
          isConnected: true,
          isInternetReachable: true,
          details: {},
        }),
      }),
      // Its library lists the functions before it uses them.
      RNFBAppModule: { NATIVE_FIREBASE_APPS: [], initializeApp: async () => null },
      Networking: nativeModule({
        sendRequest: (
          method: string,
          url: string,
          id: number,
          headers: [string, string][],
          data: { string?: string },
        ) => this.#request({ method, url, id, headers, text: data.string }),
      }),
    };
    for (const [name, constants] of Object.entries(deviceConstants)) {
      known[name] = nativeModule({ getConstants: () => constants });
    }
    return (name) => {
      if (name === 'EXDevLauncher') return null;
      known[name] ??= nativeModule();
      return known[name];
    };
  }

  /** All services are those of the house, whatever their address. */
  #send: Send = async (url, request) => {
    const { pathname, search } = new URL(url);
    if (pathname.endsWith('/vardata')) return this.#flags();
    // Flags that the phone decides on by itself: there are none.
    if (pathname.endsWith('/v2/flags')) return Response.json([]);
    return fetch(this.house + pathname + search, request);
  };

  /** In the form of the service that the phone asks. */
  async #flags(): Promise<Response> {
    const flags = (await (await fetch(`${this.house}/flags`)).json()) as Record<string, string>;
    const variants = Object.entries(flags).map(([key, value]) => [key, { key: value, value }]);
    return Response.json(Object.fromEntries(variants));
  }

  async #request({ method, url, id, headers, text }: NetworkCall): Promise<void> {
    try {
      const reply = await this.#send(url, {
        method,
        headers: Object.fromEntries(headers),
        body: method === 'GET' ? undefined : text,
      });
      const body = await reply.text();
      const replyHeaders = Object.fromEntries(reply.headers);
      this.#emit('didReceiveNetworkResponse', [id, reply.status, replyHeaders, url]);
      this.#emit('didReceiveNetworkData', [id, body]);
      this.#emit('didCompleteNetworkResponse', [id, null, false]);
    } catch (error) {
      this.#emit('didCompleteNetworkResponse', [id, String(error), false]);
    }
  }

  /** What React Native draws with: views are never changed, only replaced. */
  #views(): object {
    const create = (_tag: number, name: string, _root: number, props: object, handle: unknown) => {
      // Without its size and the space of the status bar the app shows nothing.
      if (name === 'RNCSafeAreaProvider') {
        const insets = { top: 24, right: 0, bottom: 0, left: 0 };
        const frame = { x: 0, y: 0, width: 412, height: 915 };
        setTimeout(() => this.#sendEvent(handle, 'topInsetsChange', { insets, frame }));
      }
      return { name, props: { ...props }, children: [], handle };
    };
    const change = (one: Drawn, props: object, children: Drawn[]): Drawn => ({
      ...one,
      props: { ...one.props, ...props },
      children,
    });
    return nativeModule({
      createNode: create,
      cloneNode: (one: Drawn) => change(one, {}, one.children),
      cloneNodeWithNewProps: (one: Drawn, props: object) => change(one, props, one.children),
      cloneNodeWithNewChildren: (one: Drawn, children: Drawn[] = []) => change(one, {}, children),
      cloneNodeWithNewChildrenAndProps: (one: Drawn, first: object, second: object) =>
        Array.isArray(first) ? change(one, second, first) : change(one, first, []),
      appendChild: (parent: Drawn, child: Drawn) => {
        parent.children.push(child);
        return parent;
      },
      createChildSet: () => [],
      appendChildToSet: (set: Drawn[], child: Drawn) => set.push(child),
      completeRoot: (_root: number, shown: Drawn[]) => {
        this.#shown = shown;
      },
      registerEventHandler: (handler: (handle: unknown, name: string, details: object) => void) => {
        this.#sendEvent = handler;
      },
      measure: (_: Drawn, done: (...sizes: number[]) => void) => done(0, 0, 412, 915, 0, 0),
      measureInWindow: (_: Drawn, done: (...sizes: number[]) => void) => done(0, 0, 412, 915),
      getBoundingClientRect: () => [0, 0, 412, 915],
      unstable_DefaultEventPriority: 32,
      unstable_DiscreteEventPriority: 2,
      unstable_getCurrentEventPriority: () => 32,
    });
  }
}
