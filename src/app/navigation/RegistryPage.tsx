import type { ReactElement } from 'react';

/** The phone has no root screen for the pages of the registry. */
export function getRegistryScreens(_Stack: unknown): ReactElement | null {
  return null;
}
