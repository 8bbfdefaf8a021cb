/*
 * Holds the wording of the maintenance and redirect screens in Italian, German, Spanish and
 * French, and picks one set by country. A country without a set of its own gets the Italian one,
 * so a caller has no missing text to deal with. Everything is a constant in the bundle, which
 * makes the lookup synchronous and independent of storage and network.
 */
import type { Country } from '@/services/localization/countries';

/** They stand in the code since these screens have to show whatever else doesn't load. */
type Texts = {
  /**
   * Exactly two lines: the tuple makes a translation with one or three fail to compile.
   */
  maintenance: { title: string; lines: readonly [string, string] };
  redirect: {
    title: string;
    subtitle: string;
    pro: { label: string; cta: string };
    consumer: { label: string; cta: string };
  };
};

/**
 * Stands apart from the other sets because it is the fallback: its type is the full `Texts`, so
 * what `getTexts` returns is complete.
 */
const italian: Texts = {
  maintenance: {
    title: 'Torneremo presto',
    lines: [
      'Tarvelino è in manutenzione in questo momento.',
      'Stiamo apportando alcune modifiche per migliorare il servizio.',
    ],
  },
  redirect: {
    title: 'Scarica la nuova app',
    subtitle: 'Questa app non è più supportata.',
    pro: { label: 'Sei un professionista?', cta: "Scarica l'app per professionisti" },
    consumer: { label: 'Vuoi fare una richiesta?', cta: "Scarica l'app per i clienti" },
  },
};

/**
 * `Partial` lets a country be left out without a compile error, and it then shows Italian. An
 * entry that is there has to be whole, since no single text falls back by itself.
 */
const others: Partial<Record<Country, Texts>> = {
  DE: {
    maintenance: {
      title: 'Wir sind bald wieder da',
      lines: ['Tarvelino wird zur Zeit gewartet.', 'Wir nehmen einige Änderungen vor, um den Service zu verbessern.'],
    },
    redirect: {
      title: 'Lade die neue App herunter',
      subtitle: 'Diese App wird nicht mehr unterstützt.',
      pro: { label: 'Bist du ein Profi?', cta: 'Lade die Profi-App herunter' },
      consumer: { label: 'Willst du eine Anfrage stellen?', cta: 'Lade die Kunden-App herunter' },
    },
  },
  ES: {
    maintenance: {
      title: 'Volveremos pronto',
      lines: [
        'Tarvelino está en mantenimiento en este momento.',
        'Estamos realizando algunos cambios para mejorar el servicio.',
      ],
    },
    redirect: {
      title: 'Descarga la nueva aplicación',
      subtitle: 'Esta aplicación ya no está soportada.',
      pro: { label: '¿Eres un profesional?', cta: 'Descarga la aplicación Pro' },
      consumer: { label: '¿Quieres hacer una solicitud?', cta: 'Descarga la aplicación para los clientes' },
    },
  },
  FR: {
    maintenance: {
      title: 'Nous reviendrons bientôt',
      lines: [
        'Tarvelino est en maintenance en ce moment.',
        'Nous apportons quelques modifications pour améliorer le service.',
      ],
    },
    redirect: {
      title: 'Téléchargez la nouvelle application',
      subtitle: "Cette application n'est plus prise en charge.",
      pro: { label: 'Êtes-vous un professionnel ?', cta: "Téléchargez l'application Pro" },
      consumer: { label: 'Souhaitez-vous faire une demande ?', cta: "Téléchargez l'application pour les clients" },
    },
  },
};

/**
 * `DE` finds its entry; `IT` has none here, so `??` yields the Italian set.
 */
export const getTexts = (country: Country): Texts => others[country] ?? italian;
