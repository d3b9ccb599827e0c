import { randomBytes } from 'node:crypto';
import { nativeModule, SharedObject } from './native';
import type { Send } from './network';

interface RequestSettings {
  method?: string;
  headers?: [string, string][];
}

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
    setValueWithKeyAsync: async (value: string, key: string) => void entries.set(key, value),
    deleteValueWithKeyAsync: async (key: string) => void entries.delete(key),
  };
}

export const randomSource = nativeModule({
  getRandomBase64: (length: number) => randomBytes(length).toString('base64'),
});

/** The browser. Pages are never closed: one in a task of its own comes back in place of the next. */
export function browser(opened: string[]) {
  let ownTask: string | undefined;
  return {
    getCustomTabsSupportingBrowsersAsync: async () => ({ browserPackages: ['browser'] }),
    async openBrowserAsync(url: string, { createTask = true }: { createTask?: boolean }) {
      if (createTask) ownTask ??= url;
      opened.push((createTask && ownTask) || url);
    },
  };
}

/** The device's files, by address. Folders need not be made. */
export function fileSystem(files: Map<string, string | Uint8Array>) {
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
      answer('clicked', -1);
    },
  });
}
