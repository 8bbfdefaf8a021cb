/*
 * Answers a merchant's questions about services: which there are, which go with those already
 * selected, how they are grouped and how much demand one has near a place. The handlers only read
 * the shared state and build their answers anew for each call. Most of them reduce a service to
 * its id and name through one helper, so a field added there appears in several answers.
 */
import { Hono } from 'hono';
import type { Service } from '../../data/types/catalogue.ts';
import type { Area } from '../../http/Area.ts';
import { errorCodes, Refusal } from '../../http/Refusal.ts';
import { requireByIdentifier } from '../../http/requireByIdentifier.ts';
import { related } from '../../state/find.ts';
import { nearestTown } from '../../state/nearestTown.ts';
import { uploadRecord } from '../../views/uploadRecord.ts';
import { tagsOfRelation } from './tagsOfRelation.ts';

/** What a merchant can sign up for. */
export const services: Area = new Hono();

const reference = ({ id, name }: Service) => ({ id, name });

services.get('/api/v1/services', (call) => {
  // Several tags may lead to the same service. Filtering the services by a set lists each once, in
  // the order of the state.
  const serviceIds = new Set(tagsOfRelation(call).map(({ serviceId }) => serviceId));
  return call.json(call.var.state.services.filter(({ id }) => serviceIds.has(id)).map(reference));
});

services.get('/api/v1/subscription-categories/:categoryId/service-groups/:groupId/services', (call) => {
  const { state } = call.var;
  const category = requireByIdentifier(state.categories, call.req.param('categoryId'));
  const group = requireByIdentifier(state.serviceGroups, call.req.param('groupId'));
  // Both ids may exist and still not belong together, and then the path as a whole names nothing.
  if (group.categoryId !== category.id) throw new Refusal(404, 'The group belongs to another category');
  return call.json(state.services.filter(({ groupId }) => groupId === group.id).map(reference));
});

services.get('/api/v1/service-recommendations', (call) => {
  const { state } = call.var;
  // Empty pieces are dropped, so "3,,5" gives two ids and an empty parameter gives none.
  const selected = call.req.query('selectedServices')?.split(',').filter(Boolean) ?? [];
  const scores = new Map<number, number>();
  for (const { recommendations } of selected.map((id) => requireByIdentifier(state.services, id))) {
    for (const { serviceId, score } of recommendations) {
      // The ids from the query are text, hence the conversion before comparing. A service
      // recommended more than once keeps its best score: 0.4 from one and 0.9 from another give
      // 0.9, not the sum.
      if (!selected.includes(String(serviceId))) scores.set(serviceId, Math.max(score, scores.get(serviceId) ?? 0));
    }
  }
  // Highest score first; equal scores keep the order in which the services were first recommended.
  return call.json(
    [...scores]
      .sort(([, one], [, other]) => other - one)
      .map(([id, recommendationScore]) => ({ ...reference(related(state.services, id)), recommendationScore })),
  );
});

services.get('/api/v1/aggregate/merchant/subscription-taxonomy-tree', (call) => {
  const { state } = call.var;
  return call.json(
    state.categories.map(({ id: categoryId, name, slug, image }) => ({
      id: categoryId,
      name,
      slug,
      imagePath: uploadRecord(state, image),
      serviceGroups: state.serviceGroups
        .filter((group) => group.categoryId === categoryId)
        .map((group) => ({
          id: group.id,
          name: group.name,
          services: state.services.filter(({ groupId }) => groupId === group.id).map(reference),
        })),
    })),
  );
});

services.get('/api/v1/merchant-potential', (call) => {
  const { state } = call.var;
  const { lat = '', lng = '', serviceId } = call.req.query();
  const point = { latitude: Number.parseFloat(lat), longitude: Number.parseFloat(lng) };
  // The sum is NaN as soon as one of the two is, so a single check covers both. A missing
  // parameter becomes an empty text, which also parses to NaN.
  if (Number.isNaN(point.latitude + point.longitude)) {
    throw new Refusal(400, 'The query holds no coordinates', errorCodes.invalidParameter);
  }
  const { name, potential } = requireByIdentifier(state.services, serviceId);
  if (potential === null) throw new Refusal(404, 'Nobody has counted this service');
  return call.json({ location: nearestTown(state, point).city, service: name, ...potential });
});
