interface TooltipProps {
  title?: string;
  description?: string;
  position?: 'left' | 'right' | 'bottom';
  testIDForHover?: string;
}

/** Explanations appear under a pointer, which a phone hasn't got: the app draws nothing here. */
export function Tooltip(_props: TooltipProps) {
  return null;
}
