/*
 * Answers the catalogue's questions about tags: a list narrowed by a relation, one record, two
 * searches by name and recommendations for a merchant. Both searches read their text through the
 * same helper, fall back on popularity when it is blank, and answer with pages built by pageOf
 * from the same short suggestion. The recommendations walk from the tags in the query to their
 * services and on to the services that those recommend.
 */
import { Hono } from 'hono';
import type { Tag } from '../../data/types/catalogue.ts';
import type { State } from '../../data/types/state.ts';
import type { Area, Call } from '../../http/Area.ts';
import { pageOf } from '../../http/answers.ts';
import { requireCaller } from '../../http/callers.ts';
import { requireByIdentifier } from '../../http/requireByIdentifier.ts';
import { related } from '../../state/find.ts';
import { popularTags } from '../../state/popularTags.ts';
import { searchByName } from '../../state/searchByName.ts';
import { tagRecord, tagReference } from '../../views/tagRecord.ts';
import { tagsOfRelation } from './tagsOfRelation.ts';

/** What a customer can ask for. */
export const tags: Area = new Hono();

tags.get('/api/v1/tags', (call) => call.json(tagsOfRelation(call).map(tagReference)));

tags.get('/api/v1/tags/:tag', (call) =>
  call.json(tagRecord(requireByIdentifier(call.var.state.tags, call.req.param('tag')))),
);

const activeTags = ({ tags: all }: State) => all.filter(({ active }) => active);

const suggestion = ({ id, name, uuid }: Pick<Tag, 'id' | 'name' | 'uuid'>) => ({
  id,
  name,
  uuid,
  uuid_nodash: uuid.replaceAll('-', ''),
});

const searchedText = (call: Call) => call.req.query('q')?.trim() ?? '';

tags.get('/api/v1/search/tags', (call) => {
  const { state } = call.var;
  const text = searchedText(call);
  // The text is already trimmed, so a missing q and one of spaces both get the popular tags.
  const found = text === '' ? popularTags(state) : searchByName(activeTags(state), text);
  return call.json(pageOf(call, found, 5).map((tag) => ({ ...suggestion(tag), features: tag.features })));
});

tags.get('/api/v1/search/services', (call) => {
  const { state } = call.var;
  const text = searchedText(call);
  // Popular tags can share a service; the set keeps the first place of each. Service ids 3, 7, 3
  // become 3, 7.
  const popularIds = new Set(popularTags(state).map(({ serviceId }) => serviceId));
  const found =
    text === '' ? [...popularIds].map((id) => related(state.services, id)) : searchByName(state.services, text);
  return call.json(pageOf(call, found, 5).map(suggestion));
});

/** Tags that go well with those a merchant has: first others of the same services, then of their neighbours. */
tags.get('/api/v1/recommendations/tags', (call) => {
  requireCaller(call, 'MERCHANT');
  const { state } = call.var;
  // Dropping empty pieces makes an empty parameter or a trailing comma count as no uuid at all.
  const ownUuids = call.req.query('filter[tagUuids]')?.split(',').filter(Boolean) ?? [];
  const own = ownUuids.map((uuid) => requireByIdentifier(state.tags, uuid));
  const services = own.map(({ serviceId }) => related(state.services, serviceId));
  // Order is rank here. If own service 1 recommends 4 and 1, the list is 1, 4, 1, and the set
  // below reduces it to 1, 4.
  const serviceIds = [
    ...services.map(({ id }) => id),
    ...services.flatMap(({ recommendations }) => recommendations.map(({ serviceId }) => serviceId)),
  ];
  const candidates =
    own.length === 0
      ? popularTags(state)
      : [...new Set(serviceIds)].flatMap((id) => activeTags(state).filter(({ serviceId }) => serviceId === id));
  // The comparison is by object identity, so it needs lookups that hand out the state's own tag
  // objects.
  return call.json(
    pageOf(
      call,
      candidates.filter((tag) => !own.includes(tag)),
    ).map(tagRecord),
  );
});
