/*
 * Flattens one nested tree into the three lists of categories, groups and services, which refer to
 * each other by id. Services carry their ids in the tree, but those of categories and groups come
 * from their position, counted from 201 and 301. The three functions must walk the tree in the
 * same order, or the references would point to the wrong parent. Inserting a category or group
 * renumbers those behind it.
 */
import { seedUuid } from './seedUuid.ts';
import type { Category, Service, ServiceGroup } from './types/catalogue.ts';

/**
 * Ids stand only on services, because tags and the tables of potentials and neighbours name
 * services by id.
 */
type Tree = { category: string; groups: { group: string; services: [id: number, name: string][] }[] }[];

/** One category of each shape: several groups with an empty one, one group of several services, one of a single one. */
const tree: Tree = [
  {
    category: 'Casa e manutenzione',
    groups: [
      {
        group: 'Impianti',
        services: [
          [401, 'Idraulico'],
          [402, 'Caldaie'],
          [403, 'Elettricista'],
          [404, 'Antennista'],
        ],
      },
      {
        group: 'Lavori in casa',
        services: [
          [405, 'Imbianchino'],
          [406, 'Ristrutturazioni'],
          [407, 'Falegname'],
          [408, 'Fabbro'],
          [409, 'Piastrellista'],
          [410, 'Infissi e serramenti'],
          [411, 'Tende da sole'],
        ],
      },
      { group: 'Energie rinnovabili', services: [] },
    ],
  },
  {
    category: 'Pulizie, giardino e traslochi',
    groups: [
      {
        group: 'Servizi per la casa',
        services: [
          [412, 'Impresa di pulizie'],
          [413, 'Giardiniere'],
          [414, 'Disinfestazione'],
          [415, 'Traslochi'],
          [416, 'Sgomberi'],
        ],
      },
    ],
  },
  { category: 'Psicologia', groups: [{ group: 'Psicologi', services: [[417, 'Psicologo']] }] },
  {
    category: 'Benessere, lezioni ed eventi',
    groups: [
      {
        group: 'Benessere',
        services: [
          [418, 'Personal trainer'],
          [419, 'Nutrizionista'],
          [420, 'Massaggi'],
        ],
      },
      {
        group: 'Lezioni private',
        services: [
          [421, 'Lezioni di lingua'],
          [422, 'Ripetizioni'],
        ],
      },
      {
        group: 'Eventi e professionisti',
        services: [
          [423, 'Catering'],
          [424, 'Fotografo'],
          [425, 'Geometra'],
          [426, 'Certificazioni energetiche'],
        ],
      },
    ],
  },
];

/**
 * A run of other characters becomes a single hyphen: "Pulizie, giardino e traslochi" gives
 * "pulizie-giardino-e-traslochi". Accented letters and digits count as such characters too.
 */
const slugOf = (name: string) => name.toLowerCase().replace(/[^a-z]+/g, '-');

/**
 * `seedServiceGroups` computes the same 201 + index for `categoryId`, so both must change
 * together.
 */
export const seedCategories = (): Category[] =>
  tree.map(({ category }, index) => ({
    id: 201 + index,
    uuid: seedUuid('category', 201 + index),
    name: category,
    slug: slugOf(category),
    image: `subscription_category_image/${slugOf(category)}.png`,
  }));

/**
 * The first `index` counts categories, the second counts groups across all of them, hence the
 * flattening before the numbering. The empty group takes a number as well: it is 303, and "Servizi
 * per la casa" follows with 304.
 */
export const seedServiceGroups = (): ServiceGroup[] =>
  tree
    .flatMap(({ groups }, index) => groups.map(({ group }) => ({ categoryId: 201 + index, name: group })))
    .map((group, index) => ({ id: 301 + index, uuid: seedUuid('group', 301 + index), ...group }));

/** Monthly figures for a newcomer; the other services have none. */
const potentials: Record<number, Service['potential']> = {
  401: { type: 'earning', value: 1850 },
  403: { type: 'earning', value: 1600 },
  412: { type: 'demand', value: 74 },
  417: { type: 'demand', value: 38 },
};

/** Trades that a plumber is offered as well: more than the app shows at a time. */
const plumbersNeighbours = [
  402, 403, 406, 409, 405, 404, 410, 408, 407, 411, 416, 415, 414, 413, 412, 425, 426, 424, 423, 422, 421, 418,
];

/**
 * The order within a list is its ranking. Links go one way: 401 names 404, yet 404 has no list and
 * so recommends nothing.
 */
const neighbours: Record<number, number[]> = {
  401: plumbersNeighbours,
  402: [401, 403, 426],
  403: [404, 402, 401],
  405: [406, 409, 407],
  412: [416, 413, 414],
  415: [416],
  418: [419, 420],
};

export function seedServices(): Service[] {
  const groups = tree.flatMap((category) => category.groups);
  // `index` counts every group, empty ones included, just as `seedServiceGroups` does, so 301 +
  // index finds the right one. Scores fall by 4 per place: the plumber's 22 neighbours go from 100
  // down to 16, and a 27th would fall below zero.
  return groups.flatMap(({ services }, index) =>
    services.map(([id, name]) => ({
      id,
      uuid: seedUuid('service', id),
      groupId: 301 + index,
      name,
      recommendations: (neighbours[id] ?? []).map((serviceId, place) => ({ serviceId, score: 100 - place * 4 })),
      potential: potentials[id] ?? null,
    })),
  );
}
