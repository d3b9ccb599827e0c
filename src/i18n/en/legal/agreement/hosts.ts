import { env } from '../../../../config/env';
import { OrvPageLinks } from '../../../../config/pageLinks';

const hostOf = (address: string) => address.replace(/^https?:\/\//, '');

/** Sites that the agreement names as one would say them. */
export const siteHost = hostOf(env.envURL);
export const arbitrationHost = hostOf(OrvPageLinks.adr);
export const internationalArbitrationHost = hostOf(OrvPageLinks.icdr);
