import { readFileSync } from 'node:fs';
import { setTimeout as wait } from 'node:timers/promises';
import vm from 'node:vm';
import { deviceConstants, expoCore, keyValueStore, nativeModule } from './native';
import { requests, sendTo, webSockets } from './network';
import { allOf, type Drawn, Screen, textsOf } from './screen';
import {
  browser,
  dialogs,
  fetchModule,
  fileSystem,
  randomSource,
  secureStore,
  signInArithmetic,
} from './services';

type Emitter = { emit(name: string, details: unknown): void };
type Registry = { runApplication(name: string, settings: object): void };

/** Milliseconds from one picture to the next. */
const FRAME = 16;
/** How long it may take until what somebody waits for is there. */
const PATIENCE = 15_000;

/**
 * Runs the app's bundle for phones. React Native and the app are the real ones; this stands in for
 * the native side, and leads every request to a local auction house.
 */
export class Phone {
  /** What the app or React Native complained of. */
  readonly errors: string[] = [];
  /** The addresses that it opened in the browser, the newest last. */
  readonly inBrowser: string[] = [];
  /** What the system's dialogs said. */
  readonly alerts: string[] = [];
  readonly files = new Map<string, string | Uint8Array>();
  /** The files that it offered to other programs. */
  readonly shared: string[] = [];
  readonly #callable: Record<string, () => unknown> = {};
  readonly #screen = new Screen();

  constructor(
    private readonly bundle: string,
    private readonly house: string,
    private readonly launchUrl: string | null = null,
    private readonly storage = { entries: keyValueStore(), secrets: secureStore() },
  ) {
    const context = vm.createContext(this.#globals());
    vm.runInContext('globalThis.global = globalThis.window = globalThis', context);
    vm.runInContext(readFileSync(bundle, 'utf8'), context, { filename: bundle });
    const registry = this.#callable.AppRegistry?.() as Registry;
    registry.runApplication('main', { rootTag: 1, initialProps: {}, fabric: true });
  }

  /** Starts the app anew, with what it has stored. */
  restart(): Phone {
    return new Phone(this.bundle, this.house, null, this.storage);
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
    return this.#screen.shown.flatMap(textsOf);
  }

  /** Whether something on the screen has these properties. */
  draws(wanted: Record<string, unknown>): boolean {
    const isWanted = ({ props }: Drawn) =>
      Object.entries(wanted).every(([name, value]) => props[name] === value);
    return allOf(this.#screen.shown).some(isWanted);
  }

  /** Presses what has this name or label, once it is there and can be pressed. */
  async press(what: string): Promise<void> {
    this.#screen.touch(await this.#find(what), 'topClick', {});
  }

  async type(what: string, text: string): Promise<void> {
    this.#screen.touch(await this.#find(what), 'topChange', { text, eventCount: 1 });
  }

  /** Waits until this is so, and tells what is on the screen if it never is. */
  async waitFor<T>(find: () => T, what = 'It'): Promise<NonNullable<T>> {
    for (const end = Date.now() + PATIENCE; Date.now() < end; await wait(50)) {
      const found = find();
      if (found) return found;
    }
    const shown = JSON.stringify(this.texts().slice(-100));
    throw new Error(`${what} never came. Errors: ${this.errors}. Shown: ${shown}`);
  }

  async waitForText(text: string): Promise<void> {
    await this.waitFor(() => this.texts().includes(text), text);
  }

  /** By its test id, or as a screen reader would call it. The newest screen is drawn last. */
  #find(what: string): Promise<Drawn> {
    const isMeant = (one: Drawn) =>
      one.props.focusable &&
      [one.props.testID, one.props.accessibilityLabel ?? textsOf(one).join('')].includes(what);
    return this.waitFor(() => allOf(this.#screen.shown).findLast(isMeant), what);
  }

  readonly #emit = (name: string, details: unknown): void => {
    const emitter = this.#callable.RCTDeviceEventEmitter?.() as Emitter;
    emitter.emit(name, details);
  };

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
      nativeFabricUIManager: this.#screen.native,
      expo: expoCore({
        ExpoApplication: { nativeApplicationVersion: '1.0.0', nativeBuildVersion: '1' },
        ExponentConstants: { manifest: '{"version":"1.0.0"}' },
        ExpoFontLoader: { getLoadedFonts: () => [] },
        ExpoFetchModule: fetchModule(sendTo(this.house)),
        ExpoSecureStore: this.storage.secrets,
        FileSystem: fileSystem(this.files),
        ExpoSharing: { shareAsync: async (url: string) => void this.shared.push(url) },
        ExpoWebBrowser: browser(this.inBrowser),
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
      PlatformLocalStorage: this.storage.entries,
      NativeMicrotasksCxx: nativeModule({ queueMicrotask }),
      NativePerformanceCxx: nativeModule({ now: () => performance.now() }),
      IntentAndroid: nativeModule({
        getInitialURL: async () => this.launchUrl,
        canOpenURL: async () => true,
      }),
      ExceptionsManager: nativeModule({
        reportException: ({ message }: { message: string }) => this.errors.push(message),
      }),
      NativeDOMCxx: nativeModule({
        measureInWindow: (_: Drawn, done: (...sizes: number[]) => void) => done(0, 0, 412, 915),
      }),
      AmplifyRTNCore: signInArithmetic,
      DialogManagerAndroid: dialogs(this.alerts),
      RNGetRandomValues: randomSource,
      RNCNetInfo: nativeModule({
        getCurrentState: async () => ({
          type: 'wifi',
          isConnected: true,
          isInternetReachable: true,
          details: {},
        }),
      }),
      // Each flag that it doesn't know has its default.
      NativeReactNativeFeatureFlagsCxx: {},
      Networking: requests(sendTo(this.house), this.#emit),
      WebSocketModule: webSockets(this.house, this.#emit),
      RecaptchaEnterpriseReactNative: nativeModule({ execute: async () => 'a person' }),
      // Its library lists the functions before it uses them.
      RNFBAppModule: { NATIVE_FIREBASE_APPS: [], initializeApp: async () => null },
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
}
