/*
 * Turns short descriptions of questions into the request form of each tag. A tag's own questions
 * come from the table by its name, or from one general question, and are joined with questions
 * common to all forms. Each form has three variants that reuse these parts at different lengths.
 * The uuids are derived from the tag's id and the position of a question or option, so they stay
 * the same between runs as long as ids and order do.
 */
import { seedUuid } from './seedUuid.ts';
import { seedTags } from './tags.ts';
import type { Tag } from './types/catalogue.ts';
import type { ChoiceOption, Form, FormQuestion } from './types/forms.ts';

/** A choice by its options, several at once if the title asks for more than one; or free text by its hint. */
type Concept = { title: string; info?: string; placeholder?: string; uuid?: string; several?: true } & (
  | { options: string[]; fillable?: string; indifferent?: string }
  | { options?: never }
);

/** The app grades the length of what is typed into this one question. */
const gradedQuestion = '34c1c03c-da66-4685-9873-bd5aa3bc9566';

/**
 * Keyed by the tag's exact name; a renamed tag falls back to the general question. Order matters:
 * the first question is the required one and, if it has options, the one that carries the price
 * policy. Moving a question also changes its derived uuids.
 */
const concepts: Record<string, Concept[]> = {
  Idraulico: [
    {
      title: 'Di quale intervento hai bisogno?',
      options: [
        'Riparazione di una perdita',
        'Scarico otturato',
        'Sostituzione di un rubinetto',
        'Installazione di sanitari',
      ],
      fillable: 'Altro',
    },
    {
      title: 'In quali ambienti si deve intervenire?',
      info: 'Puoi scegliere più di una risposta',
      several: true,
      options: ['Bagno', 'Cucina', 'Lavanderia', 'Esterno'],
      indifferent: 'Non saprei',
    },
    {
      title: 'Descrivi il lavoro al professionista',
      info: 'Più dettagli fornisci, più preciso sarà il preventivo',
      placeholder: 'Per esempio: da ieri il lavandino del bagno perde dal sifone…',
      uuid: gradedQuestion,
    },
  ],
  Pulizie: [
    { title: 'Che cosa vuoi far pulire?', options: ['Appartamento', 'Villa', 'Ufficio', 'Scale condominiali'] },
    {
      title: 'Con quale frequenza?',
      options: ['Una sola volta', 'Ogni settimana', 'Ogni due settimane'],
      fillable: 'Altro',
    },
    { title: 'Quanto è grande lo spazio?', options: ['Fino a 50 m²', 'Da 50 a 100 m²', 'Oltre 100 m²'] },
  ],
  Imbianchino: [
    { title: 'Quante stanze vuoi imbiancare?', options: ['1', '2', '3', '4 o più'] },
    { title: 'Che cosa si deve dipingere?', several: true, options: ['Pareti', 'Soffitti', 'Porte', 'Facciata'] },
    { title: 'Vuoi aggiungere qualcosa?', placeholder: 'Colori, stato delle pareti, mobili da spostare…' },
  ],
  Psicologo: [
    {
      title: 'Per chi cerchi uno psicologo?',
      options: ['Per me', 'Per la coppia', 'Per un figlio'],
      fillable: 'Altro',
    },
    {
      title: 'Come preferisci gli incontri?',
      several: true,
      options: ['In studio', 'In videochiamata'],
      indifferent: 'È indifferente',
    },
  ],
  Trasloco: [
    { title: 'Quante stanze devi traslocare?', options: ['Monolocale', '2 locali', '3 locali', '4 locali o più'] },
    { title: 'A quale piano si trova la casa?', options: ['Piano terra', '1° o 2° piano', '3° piano o oltre'] },
    { title: 'Dove devono arrivare i mobili?', placeholder: 'Indirizzo di arrivo, piano e ascensore' },
  ],
};

/**
 * Serves tags without an entry in the table, and the QUESTION variant of every form.
 */
const anyJob: Concept[] = [
  { title: 'Descrivi che cosa ti serve', placeholder: 'Racconta al professionista il lavoro da svolgere' },
];

/**
 * Position 7 is also used for the QUESTION variant, so a tag can have at most seven concepts (0 to
 * 6) before their numbers meet.
 */
function createConceptQuestion(tag: Tag, concept: Concept, index: number): FormQuestion {
  // Leaves ten numbers to each question and ten questions to each tag. For tag 3 the question at
  // index 2 gets 320, and its options take 320 to 329.
  const number = tag.id * 100 + index * 10;
  // A fixed `uuid` replaces only the derived one of the question; `uid` and the answers' uuids
  // still come from `number`.
  const { title, info = null, uuid = seedUuid('question', number) } = concept;
  const uid = `concept-${number}`;
  if (concept.options === undefined) {
    const { placeholder = '' } = concept;
    // Free text has no options, so its single answer can take the first number of the ten.
    const choiceOptionUuid = seedUuid('answer', number);
    return { type: 'textarea', uid, uuid, title, info, placeholder, choiceOptionUuid, required: index === 0 };
  }
  // `place` must stay below ten, or the uuid would equal one from the next question.
  const option = (label: string, place: number, indifferent = false): ChoiceOption => ({
    uuid: seedUuid('answer', number + place),
    label,
    indifferent,
    fillable: false,
  });
  const options = concept.options.map((label, place) => option(label, place));
  // Places 8 and 9 are kept for the two special options however many ordinary ones there are, so
  // adding an ordinary option doesn't change their uuids. That leaves 0 to 7, eight in all, for
  // the ordinary ones.
  if (concept.indifferent !== undefined) options.push(option(concept.indifferent, 8, true));
  if (concept.fillable !== undefined) {
    // The later `fillable: true` overrides the false set by `option`.
    options.push({ ...option(concept.fillable, 9), fillable: true, placeholder: 'Scrivi qui la tua risposta' });
  }
  return {
    type: concept.several ? 'multiple-choice' : 'single-choice',
    uid,
    uuid,
    title,
    info,
    required: index === 0,
    jobPreference: true,
    pricePolicy: index === 0,
    pricePolicyType: index === 0 ? 'base' : null,
    options,
  };
}

/**
 * This and the other constant questions below are the same objects in every form, so changing one
 * in place would change it for all tags.
 */
const attachment: FormQuestion = {
  type: 'attachment',
  uid: 'attachment',
  title: 'Vuoi aggiungere delle foto?',
  info: 'Aiutano i professionisti a capire il lavoro',
  placeholder: 'Descrivi le foto',
  required: false,
};

const when: FormQuestion = {
  type: 'when',
  uid: 'when',
  title: 'Quando ti serve?',
  info: null,
  options: [
    { label: 'Entro una settimana', value: 'within-7-days' },
    { label: 'Entro due settimane', value: 'within-15-days' },
    { label: 'Entro un mese', value: 'within-30-days' },
    { label: 'In una data precisa', value: 'date' },
    { label: 'In un mese preciso', value: 'month' },
    { label: 'Non ho fretta', value: 'no-date' },
  ],
};

/**
 * Made anew for each tag, since the hint and `precise` depend on whether the tag needs an exact
 * address.
 */
const where = (precise: boolean): FormQuestion => ({
  type: 'where',
  uid: 'where',
  title: 'Dove ti serve?',
  info: precise ? 'Indica via e numero civico' : null,
  precise,
});

const email: FormQuestion = {
  type: 'email',
  uid: 'email',
  title: 'A quale indirizzo vuoi ricevere i preventivi?',
  info: null,
  placeholder: 'nome@esempio.it',
};

const name: FormQuestion = {
  type: 'name',
  uid: 'name',
  title: 'Come ti chiami?',
  info: null,
  placeholder: 'Nome e cognome',
};

const phone: FormQuestion = {
  type: 'phone',
  uid: 'phone',
  title: 'Qual è il tuo numero di telefono?',
  info: 'Ti invieremo un codice per verificarlo',
  placeholder: 'Numero di cellulare',
};

const contactMethod: FormQuestion = {
  type: 'contact-method',
  uid: 'contact-method',
  title: 'Come preferisci essere contattato?',
  info: null,
  options: [
    { label: 'Telefonata', value: 'contactableViaPhoneCall' },
    { label: 'WhatsApp', value: 'contactableViaWhatsApp' },
    { label: 'Solo messaggi su Tarvelino', value: 'contactableViaChat' },
  ],
};

/** In this form the customer is asked how before the number: the app then sends the answer in another shape. */
const contactMethodFirst = 'Imbianchino';

function createForm(tag: Tag): Form {
  const questions = (concepts[tag.name] ?? anyJob).map((concept, index) => createConceptQuestion(tag, concept, index));
  const contact =
    tag.name === contactMethodFirst ? [contactMethod, email, name, phone] : [email, name, phone, contactMethod];
  const common = [when, where(tag.requirePreciseLocation), ...contact];
  // An empty list adds nothing when spread, so the optional pages need no condition where the
  // variants are put together.
  const infoPage: FormQuestion[] = tag.name === 'Pulizie' ? [{ type: 'info-page', uid: 'info-page' }] : [];
  const merchants: FormQuestion[] = tag.name === 'Idraulico' ? [{ type: 'merchants', uid: 'merchants' }] : [];
  // Numbers 0 and 9 of a tag's ten belong to the form and its structure, which leaves 1 to 8 for
  // variants. Tag 4 has form 40, variants 41 to 43 and structure 49.
  const variant = (number: number, asked: FormQuestion[]) => ({
    uuid: seedUuid('form', tag.id * 10 + number),
    questions: asked,
  });
  // For Idraulico, QUOTE holds eleven questions: three of its own, the attachment, the merchants
  // and six common ones. AVAILABILITY keeps only the first of its own, with the same uuid, and so
  // has seven.
  return {
    tagId: tag.id,
    uuid: seedUuid('form', tag.id * 10),
    tagStructureUuid: seedUuid('form', tag.id * 10 + 9),
    variants: {
      QUOTE: variant(1, [...infoPage, ...questions, attachment, ...merchants, ...common]),
      AVAILABILITY: variant(2, [...questions.slice(0, 1), ...common]),
      QUESTION: variant(3, [...anyJob.map((concept) => createConceptQuestion(tag, concept, 7)), ...common]),
    },
  };
}

/** Nobody has written this tag's form yet. */
const withoutForm = 'Sgombero cantine';

/**
 * A tag that is filtered out has no entry at all, so a search by `tagId` finds nothing for it.
 * `map` also passes an index, which `createForm` ignores; a second parameter there would receive
 * it.
 */
export const seedForms = (): Form[] =>
  seedTags()
    .filter((tag) => tag.name !== withoutForm)
    .map(createForm);
