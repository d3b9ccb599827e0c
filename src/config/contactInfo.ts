import { settings } from './deployment/settings';
import { env } from './env';

/** Where the legal notices lead. */
export const CONTACT_INFO = settings.contactInfo;

const directors: Record<string, string> & { DEV: string } = settings.defaultConsignmentDirector;

/** Looks after sellers who have no consignment director of their own. */
export const defaultConsignmentDirector = directors[env.name] ?? directors.DEV;
