/*
 * Stands in for the device services that the app calls: requests, token storage, random bytes,
 * sign-in arithmetic, browser, files and dialogs. State lives in memory, either in a closure or in
 * a list or map that the caller passes in and can inspect later. Requests leave through the given
 * `send`, so the caller decides where they go.
 */
import { randomBytes } from 'node:crypto';
import { power } from '../../backend/identity/arithmetic';
import { nativeModule, SharedObject } from './native';
import type { Send } from './network';

interface RequestSettings {
  method?: string;
  headers?: [string, string][];
}

/**
 * Holds an empty reply until `NativeRequest.start` fills it in; the getters read whatever reply is
 * current.
 */
class NativeResponse extends SharedObject {
  reply = new Response();
  body = '';
  get _rawHeaders() {
    return [...this.reply.headers];
  }
  get status() {
    return this.reply.status;
  }
  get statusText() {
    return this.reply.statusText;
  }
  get url() {
    return this.reply.url;
  }
  get redirected() {
    return this.reply.redirected;
  }
  async text() {
    return this.body;
  }
}

/** What the phone's `fetch` is made of. */
export function fetchModule(send: Send) {
  class NativeRequest extends SharedObject {
    constructor(private readonly response: NativeResponse) {
      super();
    }

    /**
     * Resolves once the whole body has arrived. The body of a `Response` can be read a single
     * time, so the text is kept, and `text()` may be called repeatedly. Request bodies are decoded
     * as UTF-8, which suits text but not arbitrary bytes.
     */
    async start(url: string, settings: RequestSettings, body: Uint8Array | null) {
      const { method = 'GET', headers = [] } = settings;
      this.response.reply = await send(url, {
        method,
        headers: Object.fromEntries(headers),
        body: body ? new TextDecoder().decode(body) : undefined,
      });
      this.response.body = await this.response.reply.text();
    }

    cancel() {}
  }
  return { NativeRequest, NativeResponse };
}

/** The store that the phone keeps tokens in. */
export function secureStore() {
  const entries = new Map<string, string>();
  return {
    getValueWithKeyAsync: async (key: string) => entries.get(key) ?? null,
    // The value comes before the key here, unlike in `Map.set`.
    setValueWithKeyAsync: async (value: string, key: string) => void entries.set(key, value),
    deleteValueWithKeyAsync: async (key: string) => void entries.delete(key),
  };
}

export const randomSource = nativeModule({
  // `length` counts bytes, not characters: 16 bytes make 24 characters of base64.
  getRandomBase64: (length: number) => randomBytes(length).toString('base64'),
});

/**
 * The numbers arrive as hexadecimal digits without a prefix: `ff` becomes `255n`.
 */
const readNumbers = (payload: Record<string, string>) =>
  Object.fromEntries(
    Object.entries(payload).map(([name, digits]) => [name, BigInt(`0x${digits}`)]),
  );

/** What the identity library has the phone calculate, to prove a password without sending it. */
export const signInArithmetic = nativeModule({
  async computeModPow(payload: Record<'base' | 'exponent' | 'divisor', string>) {
    const { base = 0n, exponent = 0n, divisor } = readNumbers(payload);
    return power(base, exponent, divisor).toString(16);
  },
  async computeS(payload: Record<'g' | 'x' | 'k' | 'a' | 'b' | 'u', string>) {
    const { g = 0n, x = 0n, k = 0n, a = 0n, b = 0n, u = 0n } = readNumbers(payload);
    // The client's shared secret in SRP. With g=2, x=3, k=3, b=30, a=4 and u=5, and before any
    // modulus, the base is 30 - 3 * 8 = 6 and the exponent 4 + 5 * 3 = 19. The difference can be
    // negative, so `power` has to cope with that.
    return power(b - k * power(g, x), a + u * x).toString(16);
  },
});

/** The browser. Pages are never closed: one in a task of its own comes back in place of the next. */
export function browser(opened: string[]) {
  let ownTask: string | undefined;
  return {
    getCustomTabsSupportingBrowsersAsync: async () => ({ browserPackages: ['browser'] }),
    async openBrowserAsync(url: string, { createTask = true }: { createTask?: boolean }) {
      // The first address opened with `createTask` stays. Opening A and then B that way records A
      // twice; B with `createTask: false` records B.
      if (createTask) ownTask ??= url;
      opened.push((createTask && ownTask) || url);
    },
  };
}

/** The device's files, by address. Folders need not be made. */
export function fileSystem(files: Map<string, string | Uint8Array>) {
  // Serves for files and folders alike. Content is kept by address, so a second write replaces the
  // first, and `create` alone leaves no entry.
  class Place extends SharedObject {
    constructor(readonly uri: string) {
      super();
    }
    validatePath() {}
    create() {}
    write(content: string | Uint8Array) {
      files.set(this.uri, content);
    }
  }
  return {
    FileSystemDirectory: Place,
    FileSystemFile: Place,
    documentDirectory: 'file:///documents/',
    cacheDirectory: 'file:///cache/',
  };
}

/** The system's dialogs. A new one closes at once, and what it said stays. */
export function dialogs(alerts: string[]): object {
  return nativeModule({
    getConstants: () => ({ buttonClicked: 'clicked', dismissed: 'dismissed', buttonPositive: -1 }),
    showAlert(
      { title, message }: { title: string; message: string },
      _fail: unknown,
      answer: (action: string, button: number) => void,
    ) {
      alerts.push(`${title}: ${message}`);
      // Must agree with `buttonClicked` and `buttonPositive` above, by which the app recognises a
      // press of the positive button. The text is recorded first, so a dialog opened by the answer
      // comes after it.
      answer('clicked', -1);
    },
  });
}
