/** The password of every demo account. */
export const demoPassword = 'secret';

/** Who can be tried: `description` for whoever starts the server, `summary` for the Italian login page. */
export const demoAccounts = [
  {
    email: 'carla@demo.example',
    description: 'Customer with 26 requests in every state',
    summary: 'Cliente con 26 richieste',
  },
  {
    email: 'marco@demo.example',
    description: 'Plumber with a full inbox, credits and reviews',
    summary: 'Idraulico con molte richieste e conversazioni',
  },
  {
    email: 'bice@demo.example',
    description: 'Customer and merchant in one',
    summary: 'Cliente e professionista insieme',
  },
  {
    email: 'nino@demo.example',
    description: 'New customer without requests or a password',
    summary: 'Nuovo cliente, ancora senza richieste',
  },
  {
    email: 'piera@demo.example',
    description: 'New merchant with everything still to do',
    summary: 'Nuova professionista, profilo da completare',
  },
  {
    email: 'lello@demo.example',
    description: 'Merchant who has to verify a landline and send documents',
    summary: 'Professionista con numero fisso e documenti da verificare',
  },
  {
    email: 'rita@demo.example',
    description: 'Merchant whose phone number and data were refused',
    summary: 'Professionista con dati rifiutati',
  },
  {
    email: 'ivo@demo.example',
    description: 'Merchant whose automatic payment failed',
    summary: 'Professionista con un pagamento non riuscito',
  },
  {
    email: 'zeno@demo.example',
    description: 'Merchant without credits',
    summary: 'Professionista senza crediti',
  },
  {
    email: 'flavia@demo.example',
    description: 'Merchant with a flat rate',
    summary: 'Professionista con crediti illimitati',
  },
  {
    email: 'sofia@demo.example',
    description: 'Known through a social network only: use the Google login',
    summary: 'Solo accesso social, nessun account Tarvelino',
  },
  {
    email: 'oscar@demo.example',
    description: 'Back-office operator',
    summary: 'Operatore del servizio clienti',
  },
] as const;
