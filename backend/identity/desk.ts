import type { Codes } from './codes';
import type { Directory } from './people/directory';
import type { Sessions } from './sessions';

/** What the parts of the identity service share. */
export interface Desk {
  directory: Directory;
  sessions: Sessions;
  codes: Codes;
}
