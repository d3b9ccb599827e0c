import { Dimensions, type View } from 'react-native';

/** Whether any of a view lies within the window. One that can't be measured counts as seen. */
export function isInSight(view: View | null): boolean {
  // Both the phone's views and the browser's elements have it.
  const place = (view as Partial<Element> | null)?.getBoundingClientRect?.();
  if (!place) return true;
  const { width, height } = Dimensions.get('window');
  return place.bottom > 0 && place.top < height && place.right > 0 && place.left < width;
}
