import type { Uuid } from './types/primitives.ts';

const kinds = {
  user: 'a0',
  merchant: 'a1',
  request: 'b0',
  quote: 'b1',
  message: 'b2',
  template: 'b3',
  review: 'b4',
  category: 'c0',
  group: 'c1',
  service: 'c2',
  form: 'c3',
  question: 'c4',
  answer: 'c5',
  incentive: 'c6',
  balance: 'd0',
} as const;

/** The same uuid at every start; its ends tell what it names. */
export const seedUuid = (kind: keyof typeof kinds, number: number): Uuid =>
  `${kinds[kind]}000000-0000-4000-8000-${String(number).padStart(12, '0')}`;
