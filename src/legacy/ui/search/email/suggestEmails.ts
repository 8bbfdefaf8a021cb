import leven from 'leven';

/** Where people have their mailboxes, the most popular first. */
export const emailSuggestions: Readonly<Record<string, readonly string[]>> = {
  IT: [
    'gmail.com',
    'libero.it',
    'hotmail.it',
    'hotmail.com',
    'yahoo.it',
    'alice.it',
    'virgilio.it',
    'tiscali.it',
    'live.it',
    'icloud.com',
    'outlook.it',
    'yahoo.com',
    'outlook.com',
    'tin.it',
    'msn.com',
    'fastwebnet.it',
    'tim.it',
    'email.it',
    'inwind.it',
    'iol.it',
    'me.com',
    'live.com',
    'pec.it',
    'poste.it',
    'vodafone.it',
  ],
};

const SUGGESTION_COUNT = 5;

/** Completes an address that has got as far as its "@", with the providers that are closest to what follows. */
export const suggestEmails = (text: string, country: string | undefined) => {
  const [local, typed] = text.split('@');
  if (typed === undefined) return [];
  return (emailSuggestions[country ?? ''] ?? [])
    .map((domain) => ({ domain, likeness: domain.length - leven(domain, typed) }))
    .filter(({ likeness }) => likeness >= typed.length - 2)
    .map(({ domain, likeness }) => ({ domain, weight: likeness + (domain.startsWith(typed) ? 1 : 0) }))
    .sort((one, other) => other.weight - one.weight)
    .slice(0, SUGGESTION_COUNT)
    .map(({ domain }) => ({ id: domain, name: `${local}@${domain}` }));
};
