/*
 * Runs service actions through the entity reducers and checks what builds up over several answers
 * and what the latest answer alone decides.
 */
import { entitiesAfter } from '../entitiesAfter';

// What the server tells of relations is not what the service was looked up under.
const service = { id: 1, name: 'Idraulico', relations: { group: [1] } };

it('remember all that they were looked up under', () => {
  const services = entitiesAfter([
    ['SERVICES_GOT', { relations: { category: ['a'] }, services: [service] }],
    ['SERVICES_GOT', { relations: { merchant: ['m'] }, services: [service] }],
    ['SERVICES_GOT', { relations: { category: ['b'] }, services: [service] }],
  ]).get('services');
  // The sets grew from 'a' to 'a' and 'b', while the record's own `group: [1]` left no trace. The
  // numeric id became a text.
  expect(services.toJS()).toEqual({
    1: {
      id: '1',
      name: 'Idraulico',
      relations: { category: ['a', 'b'], group: [], merchant: ['m'], partnerLandingPage: [] },
    },
  });
});

it('are recommended only by the latest answer', () => {
  const services = entitiesAfter([
    ['RECOMMENDED_SERVICES_GOT', { services: [service, { id: 2 }] }],
    ['RECOMMENDED_SERVICES_GOT', { services: [{ id: 2 }, { id: 3 }] }],
  ]).get('services');
  // Service 1 is still held but missing from the second answer, so its flag falls back to false.
  expect(services.map((held) => held.get('recommended')).toJS()).toEqual({ 1: false, 2: true, 3: true });
});
