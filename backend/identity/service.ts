/*
 * Builds the identity service's state once, registers the routes that answer for it, and ties it
 * to the house. The directory is filled before anything is served. One desk with the directory,
 * sessions and codes then goes to each set of routes, so they all work on the same users. A reset
 * changes these objects in place and replaces none of them.
 */
import type { House, Service } from '../core/house';
import { Codes } from './codes';
import { serveControls } from './controls';
import type { Desk } from './desk';
import { serveHostedPages } from './hostedPages/hostedPages';
import { knowsAccessKey } from './identityPool';
import { serveJsonApis } from './jsonApis';
import { Directory } from './people/directory';
import { serveFederatedUsers } from './people/federatedUsers';
import { hashPassword } from './people/passwords';
import { serveProfile } from './people/profile';
import { READY_MADE_PASSWORD, readyMadeUsers } from './people/readyMade';
import { serveUserStatus } from './people/userStatus';
import { Sessions } from './sessions';
import { StepUp } from './stepUp';

/** Plays the identity service with its hosted pages, and the services around the user's record. */
export const identityService: Service = async (house: House) => {
  const directory = new Directory();
  const desk: Desk = {
    directory,
    sessions: new Sessions(directory),
    codes: new Codes((email, purpose, code) => house.tell('code', { email, purpose, code })),
  };
  // Kept for the resets as well, so that the hashing runs only once.
  const passwordHash = hashPassword(READY_MADE_PASSWORD);
  directory.reset(readyMadeUsers(passwordHash));

  house.identity = {
    personOfToken(token) {
      const user = desk.sessions.userOf(token);
      if (!user) return undefined;
      const { id, email, givenName, familyName } = user;
      return { id, email, name: `${givenName} ${familyName}`.trim() };
    },
    knowsAccessKey,
  };

  // Made ahead of the routes because the profile and the controls take this same instance, and so
  // see the grants that its verify call records.
  const stepUp = new StepUp(desk);
  await serveJsonApis(house.http, desk);
  await serveHostedPages(house, desk);
  serveUserStatus(house.http, desk);
  stepUp.serve(house);
  serveProfile(house, desk, stepUp);
  serveFederatedUsers(house, desk);
  serveControls(house.http, desk, stepUp);

  house.onReset(() => {
    directory.reset(readyMadeUsers(passwordHash));
    desk.codes.reset();
    desk.sessions.reset();
    stepUp.reset();
  });
};
