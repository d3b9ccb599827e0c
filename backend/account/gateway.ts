/*
 * Stores saved searches in memory under random ids, and adds device tokens to the holder's record.
 * Each route first requires a signed-in person. A request that names another user's id gets a 403,
 * whereas another person's search is answered like one that doesn't exist.
 */
import { randomUUID } from 'node:crypto';
import type { FastifyReply, FastifyRequest } from 'fastify';
import { type Fields, fieldsOf, textOf } from '../core/fields';
import type { House } from '../core/house';
import type { Holders } from './holders';

interface SavedSearch {
  savedSearchId: string;
  userId: string;
  name: string;
  url: string;
  linkUrl: string;
  emailEnabled: boolean;
  smsEnabled: boolean;
  icon?: string;
  matchCountAuction: number;
  matchCountMarketplace: number;
}

/**
 * Reads just the fields that the client may set. The id, the owner and the match counts stay out
 * of it, so an update can't change them. A switch is on only for a real true: leaving out
 * email_enabled turns the emails off.
 */
function readSearch(body: Fields) {
  const url = textOf(body, 'url');
  return {
    name: textOf(body, 'name'),
    url,
    linkUrl: url,
    emailEnabled: body.email_enabled === true,
    smsEnabled: body.sms_enabled === true,
    icon: textOf(body, 'icon') || undefined,
  };
}

/** Searches that people keep, and the phones that are to hear of new finds. */
export function serveGateway(house: House, holders: Holders): void {
  const { http } = house;
  const searches = new Map<string, SavedSearch>();
  house.onReset(() => searches.clear());

  // Gives undefined both for an unknown id and for somebody else's search, so callers can't tell
  // the two apart.
  const ownSearch = (request: FastifyRequest): SavedSearch | undefined => {
    const { id } = house.requirePerson(request);
    const search = searches.get((request.params as { id: string }).id);
    return search?.userId === id ? search : undefined;
  };
  const missing = (reply: FastifyReply) => reply.code(404).send({ message: 'No such search' });
  const forbidden = (reply: FastifyReply) => reply.code(403).send({ message: 'Not your own' });

  http.post('/prod/saved_search', (request, reply) => {
    const { id } = house.requirePerson(request);
    const body = fieldsOf(request.body);
    if (textOf(body, 'user_id') !== id) return forbidden(reply);
    // Nothing is new to a search that was just saved.
    const search: SavedSearch = {
      ...readSearch(body),
      savedSearchId: randomUUID(),
      userId: id,
      matchCountAuction: 0,
      matchCountMarketplace: 0,
    };
    searches.set(search.savedSearchId, search);
    return reply.send(search);
  });

  http.put('/prod/saved_search/:id', (request, reply) => {
    const search = ownSearch(request);
    if (!search) return missing(reply);
    // Changes the stored object itself, so the map needs no new entry and the search keeps its
    // place in the list.
    return reply.send(Object.assign(search, readSearch(fieldsOf(request.body))));
  });

  http.get('/prod/saved_search/:id', (request, reply) => {
    const search = ownSearch(request);
    return search ? reply.send(search) : missing(reply);
  });

  http.delete('/prod/saved_search/:id', (request, reply) => {
    const search = ownSearch(request);
    // Deleting has a reply shape of its own, with status and data, and keeps to it when nothing is
    // found.
    if (!search) return reply.code(404).send({ status: 404, data: [] });
    searches.delete(search.savedSearchId);
    return reply.send({ status: 200, data: [search] });
  });

  http.get<{ Params: { userId: string } }>('/prod/saved_search/user/:userId', (request, reply) => {
    const { id } = house.requirePerson(request);
    if (request.params.userId !== id) return forbidden(reply);
    // A map keeps the order of insertion, so the search saved first comes first.
    return reply.send([...searches.values()].filter(({ userId }) => userId === id));
  });

  http.post<{ Params: { userId: string } }>('/prod/userdevices/:userId', (request, reply) => {
    const { id } = house.requirePerson(request);
    if (request.params.userId !== id) return forbidden(reply);
    // The tokens are a set, so a phone that registers again isn't listed twice.
    holders.of(id).deviceTokens.add(textOf(fieldsOf(request.body), 'deviceToken'));
    return reply.send({ success: true });
  });
}
