import {
  createContext,
  type ReactNode,
  type RefObject,
  useContext,
  useLayoutEffect,
  useRef,
} from 'react';
import { Platform, type ScrollView, View } from 'react-native';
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
    const height = isInFront ? measureHeight(view.current) : undefined;
    const growth = (height ?? 0) - (oldHeight.current ?? height ?? 0);
    oldHeight.current = height;
    const position = measurePosition(scroll.current);
    if (growth === 0 || position === undefined) return;
    // Browsers do it by themselves, except at the top.
    if (Platform.OS === 'web' && position > 0) return;
    scroll.current?.scrollTo({ y: Math.max(position + growth, 0), animated: false });
  });

  return <View ref={view}>{children}</View>;
}

// Both the phone's views and the browser's elements can be measured at once.
function measureHeight(view: View | null): number | undefined {
  return (view as Partial<Element> | null)?.getBoundingClientRect?.().height;
}

function measurePosition(scroll: ScrollView | null): number | undefined {
  return (scroll?.getNativeScrollRef?.() as Partial<Element> | null | undefined)?.scrollTop;
}
