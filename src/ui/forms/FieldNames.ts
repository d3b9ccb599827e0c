import { createContext } from 'react';

interface Names {
  /** Native ids of the caption, and of the line that helps or complains. */
  labelId?: string;
  messageId?: string;
  message?: string;
}

/** By what an input is called and explained, for screen readers. */
export const FieldNames = createContext<Names>({});
