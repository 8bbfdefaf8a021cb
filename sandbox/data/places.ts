/*
 * Builds the seed addresses for three Italian towns: the towns themselves, streets with a house
 * number, and rougher areas. Streets and areas are stored as offsets from a town's centre, so
 * seedAddresses first gets the towns and then turns the offsets into coordinates through its inner
 * place function. The city name ties the tables together: a key in streets or a town in areas has
 * to equal the city of a seeded town.
 */
import type { Address, AddressType, Province, Town } from './types/places.ts';

/**
 * The provinces are created once for the module, so towns from separate seedTowns calls point at
 * the same province objects. A change made through one town would show in the other lists too.
 */
const milano: Province = { id: 61, name: 'Milano', shortName: 'MI', latitude: 45.4642, longitude: 9.19 };
const monza: Province = { id: 62, name: 'Monza e Brianza', shortName: 'MB', latitude: 45.5845, longitude: 9.2744 };
const bergamo: Province = { id: 63, name: 'Bergamo', shortName: 'BG', latitude: 45.6983, longitude: 9.6773 };

export const seedTowns = (): Town[] => [
  { id: 71, slug: 'milano', city: 'Milano', zip: '20121', latitude: 45.4642, longitude: 9.19, province: milano },
  { id: 72, slug: 'monza', city: 'Monza', zip: '20900', latitude: 45.5845, longitude: 9.2744, province: monza },
  { id: 73, slug: 'bergamo', city: 'Bergamo', zip: '24121', latitude: 45.6983, longitude: 9.6773, province: bergamo },
];

/** Streets with a house number, and their distance from the centre of town in thousandths of a degree. */
const streets: Record<string, [street: string, zip: string, north: number, east: number][]> = {
  Milano: [
    ['Via Torino 12', '20123', -3, -5],
    ['Via Torino 45', '20123', -4, -7],
    ['Corso Buenos Aires 33', '20124', 15, 17],
    ['Via Padova 88', '20131', 29, 38],
    ['Viale Monza 140', '20127', 34, 33],
    ['Via Solari 19', '20144', -8, -27],
    ['Ripa di Porta Ticinese 55', '20143', -13, -18],
    ['Via Lorenteggio 201', '20147', -11, -56],
    ['Via Paolo Sarpi 27', '20154', 18, -14],
    ['Viale Certosa 96', '20156', 33, -45],
    ['Corso Lodi 51', '20139', -17, 19],
    ['Via Ripamonti 114', '20141', -28, 11],
    ['Via Washington 70', '20146', -1, -35],
    ['Via Farini 40', '20159', 25, -8],
  ],
  Monza: [
    ['Via Carlo Alberto 8', '20900', 1, 0],
    ['Via Italia 21', '20900', -1, 1],
    ['Via Lecco 64', '20900', 4, 10],
    ['Viale Cesare Battisti 30', '20900', 6, -7],
    ['Via Borgazzi 92', '20900', -12, -6],
    ['Via Manzoni 17', '20900', -2, -5],
    ['Via Buonarroti 48', '20900', -9, 14],
    ['Via San Rocco 5', '20900', -14, 3],
    ['Viale Libertà 103', '20900', -1, 24],
    ['Via Bergamo 36', '20900', -3, 9],
  ],
  Bergamo: [
    ['Via Borgo Palazzo 72', '24125', -5, 13],
    ['Via Pignolo 15', '24121', 1, 6],
    ['Via Sant’Alessandro 29', '24122', -3, -10],
    ['Via Broseta 58', '24128', -5, -21],
    ['Via Corridoni 41', '24124', 13, 18],
    ['Via Moroni 120', '24127', -14, -13],
    ['Viale Papa Giovanni XXIII 9', '24121', -6, -4],
    ['Via San Bernardino 84', '24126', -12, -17],
    ['Via Gombito 6', '24129', 6, -14],
  ],
};

/** Places without a house number: too rough for a job that needs an exact address. */
const areas: [fullAddress: string, addressType: AddressType, town: string, north: number, east: number][] = [
  ['Isola, Milano MI, Italia', 'neighborhood', 'Milano', 24, -2],
  ['Via Padova, Milano MI, Italia', 'route', 'Milano', 29, 38],
  ['20121 Milano MI, Italia', 'postal_code', 'Milano', 5, 0],
  ['Provincia di Bergamo, Italia', 'administrative_area_level_2', 'Bergamo', 0, 0],
];

export function seedAddresses(): Address[] {
  const towns = seedTowns();
  // Moves from the centre of town by the given thousandths of a degree. For the first Milano
  // street, -3 and -5 turn 45.4642 and 9.19 into 45.4612 and 9.185.
  const place = (city: string, north: number, east: number) => {
    const town = towns.find((candidate) => candidate.city === city);
    if (town === undefined) throw new Error(`There is no town ${city}`);
    // Four decimals match the towns' own coordinates and drop the tails that floating-point
    // addition can leave.
    const round = (degrees: number) => Math.round(degrees * 10_000) / 10_000;
    return {
      town,
      latitude: round(town.latitude + north / 1000),
      longitude: round(town.longitude + east / 1000),
      townId: town.id,
    };
  };
  // The order is fixed: 3 localities, 33 streets, 4 areas. createRequest picks a street by its
  // position, so adding, removing or moving a row in streets gives existing requests another
  // address.
  return [
    ...towns.map(({ id, city, province, latitude, longitude }) => ({
      addressType: 'locality' as const,
      fullAddress: `${city} ${province.shortName}, Italia`,
      latitude,
      longitude,
      townId: id,
    })),
    ...Object.entries(streets).flatMap(([city, rows]) =>
      rows.map(([street, zip, north, east]) => {
        // The town is split off so that the whole object doesn't end up in the address; it is
        // still needed for the province's short name.
        const { town, ...point } = place(city, north, east);
        // createRequest cuts this text at the first comma to get the street, so the street has to
        // come first and contain no comma itself.
        const fullAddress = `${street}, ${zip} ${city} ${town.province.shortName}, Italia`;
        return { addressType: 'street_address' as const, fullAddress, ...point };
      }),
    ),
    ...areas.map(([fullAddress, addressType, city, north, east]) => {
      const { town: _town, ...point } = place(city, north, east);
      return { addressType, fullAddress, ...point };
    }),
  ];
}
