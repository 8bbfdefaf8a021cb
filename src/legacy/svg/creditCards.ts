/*
 * Draws the payment card pictures, each a coloured card with the brand's layers on top, in the 32
 * by 32 view box of `creditCard`. Two brands are lettered by `write`, which strings single-stroke
 * letters into one path; the others bring filled outlines or a plain stripe.
 */
import { creditCard } from './creditCard';
import { box } from './outlines';

/** Letters as one stroke each, from the upper left corner of a cell 2 wide and 3 high. */
const letters: Readonly<Record<string, string>> = {
  A: 'm0 3l1-3l1 3m-1.7-1h1.4',
  C: 'm1.9 .5q-.3-.5-.9-.5q-1 0-1 1.5q0 1.5 1 1.5q.6 0 .9-.5',
  E: 'm1.8 0h-1.8v3h1.8m-1.8-1.5h1.5',
  I: 'm.6 0v3',
  M: 'm-.1 3v-3l1.1 1.8l1.1-1.8v3',
  N: 'm0 3v-3l1.9 3v-3',
  P: 'm0 3v-3h1q.9 0 .9 .9q0 .9-.9 .9h-1',
  R: 'm0 3v-3h1q.9 0 .9 .8q0 .8-.9 .8h-1m.9 0l1 1.4',
  S: 'm1.8 .4q-.3-.4-.9-.4q-.8 0-.8 .7q0 .7 .8 .8q1 .1 1 .8q0 .7-1 .7q-.7 0-1-.5',
  X: 'l2 3m0-3l-2 3',
  a: 'm2 .8v2.2m0-1.1a1 1.1 0 1 0 0 .01',
  e: 'm0 1.9h2a1 1.1 0 1 0-.3 .8',
  o: 'm0 1.9a1 1.1 0 1 1 0 .01',
  p: 'm0 .8v3.3m0-2.2a1 1.1 0 1 1 0 .01',
  s: 'm1.7 1.1q-.3-.3-.8-.3q-.8 0-.8 .5q0 .5 .8 .6q.9 .1 .9 .6q0 .5-.9 .5q-.6 0-.9-.3',
  t: 'm.5 0v2.4q0 .6 .8 .6m-1.3-2.2h1.3',
  y: 'm0 .8l1 2.2m1-2.2l-1.5 3.3',
};

/**
 * Sets text in one line from its upper left corner. Each character needs an entry in `letters`, in
 * the same case; there is no fallback. For `postepay` from 5.2, the letters start at 5.2, 8.1,
 * 11.0, 13.9, 16.0, 18.9, 21.8 and 24.7.
 */
const write = (text: string, left: number, top: number) => {
  let x = left;
  return [...text]
    .map((letter) => {
      // The absolute `M` places each letter on its own, wherever the stroke before it ended; the
      // outlines themselves must stay relative. Rounding drops the residue of repeated
      // floating-point addition.
      const outline = `M${x.toFixed(1)} ${top}${letters[letter]}`;
      // A set of the two narrow letters, `I` and `t`, not a word.
      x += 'It'.includes(letter) ? 2.1 : 2.9;
      return outline;
    })
    .join('');
};

/**
 * Needs no fill, as `Picture` turns filling off. The width is in view box units, so it scales with
 * the card.
 */
const lettering = { strokeLinecap: 'round', strokeLinejoin: 'round', strokeWidth: 0.7 } as const;

/**
 * Two lines can be joined into one path because each letter begins with its own `M`. The second
 * line is a letter shorter and starts further right to stay centred.
 */
export const AmericanExpressCreditCardIllustration = creditCard('#007ECD', [
  { ...lettering, stroke: '#FFF', d: write('AMERICAN', 5.2, 11.4) + write('EXPRESS', 6.3, 16.8) },
]);

export const PostePayCreditCardIllustration = creditCard('#f9df35', [
  { ...lettering, stroke: '#0057a1', d: write('postepay', 5.2, 13.6) },
]);

/**
 * Two circles of radius 6.2 that cross at x 16, cut into three pieces: the shared lens, then the
 * left and right remainders. The pieces meet along the same arcs, so changing one means changing
 * its neighbours.
 */
export const MastercardCreditCardIllustration = creditCard('#353A48', [
  { fill: '#FF5E00', d: 'M16 10.65A6.2 6.2 0 0 1 16 20.68A6.2 6.2 0 0 1 16 10.65z' },
  { fill: '#ED0006', d: 'M16 10.65A6.2 6.2 0 1 0 16 20.68A6.2 6.2 0 0 1 16 10.65z' },
  { fill: '#F9A000', d: 'M16 10.65A6.2 6.2 0 1 1 16 20.68A6.2 6.2 0 0 0 16 10.65z' },
]);

/**
 * The last subpath, from `M21.22`, is the opening in the final letter. It runs in the opposite
 * direction to that letter's outline, which keeps it unfilled without a `fillRule`.
 */
export const VisaCreditCardIllustration = creditCard('#224dba', [
  {
    fill: '#fff',
    d: 'M7.23 12.43h1.17q.18 0 .29 .09q.12 .09 .14 .23l.68 3.56q.04 .22 .09 .49q.06 .28 .09 .56q.1-.28 .22-.55q.12-.27 .21-.5l1.51-3.56q.02-.06 .07-.12q.05-.05 .12-.1q.07-.04 .15-.07q.08-.03 .17-.03h1.17l-3.17 6.47h-1.32zM14.29 18.9h-1.45l.79-6.47h1.45zM19.06 13.73q-.08 .11-.16 .15q-.07 .05-.18 .05q-.1 0-.2-.06q-.11-.07-.23-.15q-.13-.08-.29-.15q-.17-.06-.39-.06q-.2 0-.36 .05q-.15 .06-.25 .16q-.1 .11-.15 .24q-.06 .14-.06 .31q0 .17 .1 .29q.1 .12 .27 .21q.17 .1 .38 .17q.2 .08 .42 .17q.22 .08 .43 .2q.22 .11 .38 .29q.17 .17 .27 .41q.1 .25 .1 .59q0 .49-.17 .92q-.17 .43-.48 .75q-.32 .32-.77 .51q-.45 .19-1.01 .19q-.28 0-.57-.06q-.28-.06-.54-.18q-.26-.11-.48-.26q-.22-.16-.38-.35l.52-.68q.06-.07 .15-.12q.09-.05 .19-.05q.12 0 .24 .09q.12 .08 .26 .19q.14 .1 .33 .19q.19 .09 .46 .09q.41 0 .63-.22q.22-.22 .22-.65q0-.2-.1-.33q-.1-.13-.27-.22q-.16-.09-.37-.16q-.21-.07-.42-.15q-.22-.08-.43-.18q-.21-.11-.37-.29q-.16-.17-.26-.43q-.1-.25-.1-.63q0-.43 .16-.83q.16-.39 .46-.7q.31-.31 .74-.49q.43-.18 .96-.18q.28 0 .54 .06q.26 .06 .49 .16q.22 .1 .41 .24q.18 .14 .31 .3zM24.77 18.9h-1.12q-.19 0-.3-.09q-.12-.08-.14-.23l-.2-1.16h-2.19l-.48 1.16q-.05 .13-.19 .22q-.15 .1-.32 .1h-1.14l3.09-6.47h1.49zM21.22 16.44h1.62l-.31-1.85q-.04-.23-.09-.47q-.04-.24-.08-.43q-.03 .11-.09 .24q-.06 .14-.11 .27q-.06 .12-.11 .23q-.05 .12-.07 .17z',
  },
]);

/** Of any card whose brand isn't known. */
export const UnknownCreditCardIllustration = creditCard('#E1E2E3', [
  { fill: '#343A43', fillOpacity: 0.6, d: box(0, 9, 32, 5.333) },
]);
