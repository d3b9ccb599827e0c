import { createContext } from 'react';

/** Whether the fields below can't be changed for now: what is sent stays as it was sent. */
export const FormLock = createContext(false);
