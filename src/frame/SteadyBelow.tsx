import {
  createContext,
  type ReactNode,
  type RefObject,
  useContext,
  useLayoutEffect,
  useRef,
} from 'react';
import { type ScrollView, View } from 'react-native';
import { useIsInFront } from './useIsInFront';

/** The scroll view of the screen. */
export const ScreenScroll = createContext<RefObject<ScrollView | null>>({ current: null });

/**
 * Around what appears and goes above other content: the page scrolls by its height, so that what is
 * under the finger stays there.
 */
export function SteadyBelow({ children }: { children: ReactNode }) {
  const scroll = useContext(ScreenScroll);
  const isInFront = useIsInFront();
  const view = useRef<View>(null);
  const oldHeight = useRef<number>(undefined);

  useLayoutEffect(() => {
    const scrolled = scroll.current?.getNativeScrollRef?.() as Partial<HTMLElement> | null;
    // Browsers do the same by themselves, but not near the top: it must not be done twice.
    if (scrolled?.style) scrolled.style.overflowAnchor = 'none';
    const height = isInFront ? measureHeight(view.current) : undefined;
    const growth = (height ?? 0) - (oldHeight.current ?? height ?? 0);
    oldHeight.current = height;
    const position = scrolled?.scrollTop;
    if (growth === 0 || position === undefined) return;
    scroll.current?.scrollTo({ y: Math.max(position + growth, 0), animated: false });
  });

  return <View ref={view}>{children}</View>;
}

// Both the phone's views and the browser's elements can be measured at once.
function measureHeight(view: View | null): number | undefined {
  return (view as Partial<Element> | null)?.getBoundingClientRect?.().height;
}
