/*
 * Builds the people that a fresh state starts with. Short descriptions in three groups go through
 * createUser, which fills in whatever they leave out. Moments come from the timeline's ago, so
 * they are relative to it and not fixed dates. The groups keep apart by id: 1 to 12 for the demo
 * accounts, 21 to 38 for the people they meet, 41 to 45 for the competitors.
 */
import { demoPassword } from './demoAccounts.ts';
import { seedUuid } from './seedUuid.ts';
import type { Timeline } from './timeline.ts';
import type { CustomerPhone, NotificationSettings, User } from './types/accounts.ts';

/**
 * Users created without settings of their own all refer to this one object. A change for one user
 * has to put a new object in its place, since writing into this one would reach the others too.
 */
export const defaultNotifications: NotificationSettings = {
  global: { marketing: false, whatsapp: false },
  merchant: {
    messages: { email: 'ANY', push: 'ANY', sms: 'NEVER' },
    others: { email: 'ANY', push: 'ANY', sms: 'NEVER' },
    requests: { email: 'ANY', push: 'ANY', sms: 'NEVER' },
  },
};

/**
 * Five fields must be given; any other field of a user may be added to override its default.
 */
type Person = Pick<User, 'id' | 'email' | 'name' | 'surname' | 'roles'> & Partial<User>;

/**
 * The person is spread last, so a key that is present wins over the default, even with null as its
 * value. The empty phones and devices are new arrays on each call, unlike the shared
 * notifications.
 */
export const createUser = (person: Person): User => ({
  uuid: seedUuid('user', person.id),
  password: demoPassword,
  canceled: false,
  passwordChangedAt: null,
  social: null,
  reviewMarks: { leaveAReview: null, requestMaker: null },
  notifications: defaultNotifications,
  whatsappConsent: false,
  phones: [],
  devices: [],
  presence: 'heartbeat',
  lastHeartbeatAt: null,
  ...person,
});

/**
 * The middle group is computed from its index. Index 2, for example, gives id 23 and a phone
 * number ending in 32, which stays pending because 2 % 3 is 2, and was last updated 3 + 2 = 5 days
 * ago. New names at the end of that list would reach id 41 after two more.
 */
export function seedUsers({ ago }: Timeline): User[] {
  const phone = (number: string, verified: boolean, days: number): CustomerPhone => ({
    number,
    validationStatus: 'VALID',
    verificationStatus: verified ? 'VERIFIED' : 'PENDING',
    lastUpdatedAt: ago({ days }),
    codeSentAt: null,
  });
  const passwordChangedAt = ago({ days: 90 });
  // Spread at the start of an entry, so that fields after it can replace these: id 5 sets
  // passwordChangedAt back to null and id 11 has two roles. "satisfies" checks the roles against
  // User; without it they would widen to string[] and no longer fit Person.
  const merchant = { roles: ['MERCHANT'], passwordChangedAt } satisfies Partial<User>;

  const demo: Person[] = [
    {
      id: 1,
      email: 'carla@demo.example',
      name: 'Carla',
      surname: 'Bianchi',
      roles: ['CUSTOMER'],
      passwordChangedAt,
      phones: [phone('3471234567', true, 2), phone('3339876543', false, 1)],
      devices: [{ id: 51, vendorId: 'older-phone', applicationId: 'f0000000-0000-4000-8000-000000000001' }],
      reviewMarks: { leaveAReview: null, requestMaker: ago({ days: 200 }) },
    },
    { id: 2, email: 'nino@demo.example', name: 'Nino', surname: 'Ferri', roles: ['CUSTOMER'] },
    {
      id: 3,
      email: 'sofia@demo.example',
      name: 'Sofia',
      surname: 'Greco',
      roles: ['CUSTOMER'],
      social: { provider: 'google', only: true },
    },
    {
      ...merchant,
      id: 4,
      email: 'marco@demo.example',
      name: 'Marco',
      surname: 'Rinaldi',
      social: { provider: 'google', only: false },
      presence: 'online',
    },
    { ...merchant, id: 5, email: 'piera@demo.example', name: 'Piera', surname: 'Conti', passwordChangedAt: null },
    { ...merchant, id: 6, email: 'lello@demo.example', name: 'Raffaele', surname: 'Esposito', presence: 'offline' },
    { ...merchant, id: 7, email: 'rita@demo.example', name: 'Rita', surname: 'Moretti', presence: 'online' },
    { ...merchant, id: 8, email: 'ivo@demo.example', name: 'Ivo', surname: 'Galli', presence: 'offline' },
    { ...merchant, id: 9, email: 'zeno@demo.example', name: 'Zeno', surname: 'Marini', presence: 'offline' },
    { ...merchant, id: 10, email: 'flavia@demo.example', name: 'Flavia', surname: 'Costa', presence: 'online' },
    {
      ...merchant,
      id: 11,
      email: 'bice@demo.example',
      name: 'Beatrice',
      surname: 'Lombardi',
      roles: ['CUSTOMER', 'MERCHANT'],
      phones: [phone('3401122334', true, 12)],
      presence: 'online',
    },
    {
      id: 12,
      email: 'oscar@demo.example',
      name: 'Oscar',
      surname: 'Riva',
      roles: ['BACKOFFICE_OPERATOR'],
      passwordChangedAt,
    },
  ];

  /** People whom the demo accounts meet. */
  const others: Person[] = [
    ['Giulia', 'Fontana'],
    ['Andrea', 'Colombo'],
    ['Chiara', 'Ricci'],
    ['Luca', 'Gatti'],
    ['Martina', 'Serra'],
    ['Davide', 'Pellegrini'],
    ['Elena', 'Barbieri'],
    ['Stefano', 'Villa'],
    ['Francesca', 'Monti'],
    ['Paolo', 'Sala'],
    ['Silvia', 'Rossetti'],
    ['Giorgio', 'Mancini'],
    ['Valentina', 'Leone'],
    ['Roberto', 'De Luca'],
    ['Anna', 'Ferraro'],
    ['Matteo', 'Bassi'],
    ['Ilaria', 'Testa'],
    ['Federico', 'Grassi'],
  ].map(([name = '', surname = ''], index) => ({
    id: 21 + index,
    email: `${name}.${surname}@posta.example`.toLowerCase().replace(' ', ''),
    name,
    surname,
    roles: ['CUSTOMER'],
    passwordChangedAt,
    phones: [phone(`34955512${String(30 + index)}`, index % 3 !== 2, 3 + index)],
  }));

  /** Merchants who quote carla's requests beside the demo accounts. */
  const competitors: Person[] = [
    { ...merchant, id: 41, email: 'info@idraulicaverdi.example', name: 'Sergio', surname: 'Verdi', presence: 'online' },
    { ...merchant, id: 42, email: 'ciao@puliziebrillanti.example', name: 'Olga', surname: 'Neri', presence: 'offline' },
    { ...merchant, id: 43, email: 'studio@casaviva.example', name: 'Tommaso', surname: 'Longo', presence: 'offline' },
    { ...merchant, id: 44, email: 'info@termolago.example', name: 'Dario', surname: 'Bruni', presence: 'offline' },
    { ...merchant, id: 45, email: 'info@idrobrianza.example', name: 'Nadia', surname: 'Farina', presence: 'online' },
  ];

  return [...demo, ...others, ...competitors].map(createUser);
}
