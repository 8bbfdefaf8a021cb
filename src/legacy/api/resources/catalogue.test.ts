/*
 * Feeds sample answers for suggested services, a single service and the taxonomy tree through
 * their decoders and mappers, and compares what comes out. An answer that the decoder refuses
 * reads as undefined. Throughout, numeric ids are expected back as strings.
 */
import { readAnswer } from './shared/readAnswer';
import {
  makeGetTagsDecoder as makeSuggestedTagsDecoder,
  makeGetTagsMapper as makeSuggestedTagsMapper,
} from './suggestions';
import { makeGetTagDecoder, makeGetTagMapper } from './tags';
import { makeGetTaxonomyTreeDecoder, makeGetTaxonomyTreeMapper } from './taxonomy';

const suggestion = { id: 3, name: 'Idraulico', uuid: 'tag-3', uuid_nodash: 'tag3' };
/**
 * One flag that gets dropped and one that is kept.
 */
const features = ['OTHER', 'SERP_PAGE'];

it('suggests services with the features that the app knows', () => {
  // The first suggestion has no `features` and must come out with an empty list. The second also
  // has `added`, which is dropped here.
  const answer = [suggestion, { ...suggestion, added: 1, features }];
  expect(readAnswer(makeSuggestedTagsDecoder(), makeSuggestedTagsMapper(), answer)).toEqual([
    { ...suggestion, features: [], id: '3' },
    { ...suggestion, features: ['SERP_PAGE'], id: '3' },
  ]);
});

it('reads a service in full', () => {
  const tag = {
    active: true,
    features,
    id: 3,
    name: 'Idraulico',
    requirePreciseLocation: true,
    slug: 'idraulico',
    uuid: 'tag-3',
  };
  // Here `added` is kept, the number in `service` becomes a string and the missing
  // `governmentIncentives` becomes an empty list.
  expect(readAnswer(makeGetTagDecoder(), makeGetTagMapper(), { ...tag, added: 1, service: 12 })).toEqual({
    ...tag,
    added: 1,
    features: ['SERP_PAGE'],
    governmentIncentives: [],
    id: '3',
    service: '12',
  });
  // The same service without `added` and `service` is refused.
  expect(readAnswer(makeGetTagDecoder(), makeGetTagMapper(), tag)).toBeUndefined();
});

it('reads the tree of services, with every picture in all sizes', () => {
  const urls = { l: 'l', m: 'm', s: 's', source: 'source', xl: 'xl', xs: 'xs' };
  const imagePath = { mimeType: 'image/png', name: 'casa.png', path: 'casa.png', size: 1200, urls };
  const category = { id: 1, imagePath, name: 'Casa', slug: 'casa' };
  const services = [{ id: 3, name: 'Idraulico' }];
  // `change` is spread last, so it can replace any field of the one category.
  const read = (change: object) =>
    readAnswer(makeGetTaxonomyTreeDecoder(), makeGetTaxonomyTreeMapper(), [
      { ...category, serviceGroups: [{ id: 2, name: 'Impianti', services }], ...change },
    ]);
  expect(read({})).toEqual([
    {
      ...category,
      id: '1',
      serviceGroups: [{ id: '2', name: 'Impianti', services: [{ id: '3', name: 'Idraulico' }] }],
    },
  ]);
  // A single missing size refuses the whole tree.
  expect(read({ imagePath: { ...imagePath, urls: { ...urls, xl: undefined } } })).toBeUndefined();
});
