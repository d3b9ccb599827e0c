import { nativeModule } from './native';

/** Something that the app draws, by the name of its native view. */
export interface Drawn {
  name: string;
  props: Record<string, unknown>;
  children: Drawn[];
  /** What React knows it by. */
  handle: object;
}

/** These and all that is in them, from top to bottom. */
export const allOf = (drawn: Drawn[]): Drawn[] =>
  drawn.flatMap((one) => [one, ...allOf(one.children)]);

export const textsOf = (drawn: Drawn): string[] =>
  allOf([drawn]).flatMap(({ props }) => (typeof props.text === 'string' ? [props.text] : []));

type EventHandler = (handle: object, name: string, details: object) => void;

/** React Native's own numbers for what a press changes, and for everything else. */
const AT_ONCE = 2;
const SOON = 32;

/** Nothing is laid out here: every view is as large as the screen. */
const frame = { x: 0, y: 0, width: 412, height: 915 };
const sizes = [0, 0, frame.width, frame.height] as const;

/** What React Native draws with. Views are never changed, only replaced. */
export class Screen {
  shown: Drawn[] = [];
  readonly #measured = new WeakSet<object>();
  #priority = SOON;
  #sendEvent: EventHandler = () => undefined;

  /** Somebody touches what is drawn. */
  touch({ handle }: Drawn, event: string, details: object): void {
    this.#priority = AT_ONCE;
    this.#sendEvent(handle, event, details);
    this.#priority = SOON;
  }

  /** Tells a new view what it asks for: its size, and the space of the status bar. */
  readonly #measure = ({ name, props, handle }: Drawn): void => {
    if (this.#measured.has(handle)) return;
    this.#measured.add(handle);
    if (props.onLayout) this.#sendEvent(handle, 'topLayout', { layout: frame });
    if (name !== 'RNCSafeAreaProvider') return;
    const insets = { top: 24, right: 0, bottom: 0, left: 0 };
    this.#sendEvent(handle, 'topInsetsChange', { insets, frame });
  };

  readonly native = nativeModule({
    createNode: (_tag: number, name: string, _root: number, props: object, handle: object) => ({
      name,
      props: { ...props },
      children: [],
      handle,
    }),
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
      this.shown = shown;
      setTimeout(() => allOf(this.shown).forEach(this.#measure));
    },
    registerEventHandler: (handler: EventHandler) => {
      this.#sendEvent = handler;
    },
    measure: (_: Drawn, done: (...all: number[]) => void) => done(...sizes, 0, 0),
    measureInWindow: (_: Drawn, done: (...all: number[]) => void) => done(...sizes),
    getBoundingClientRect: () => sizes,
    unstable_DefaultEventPriority: SOON,
    unstable_DiscreteEventPriority: AT_ONCE,
    unstable_getCurrentEventPriority: () => this.#priority,
  });
}

function change(one: Drawn, props: object, children: Drawn[]): Drawn {
  return { ...one, props: { ...one.props, ...props }, children };
}
