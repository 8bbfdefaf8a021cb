/** Italian has one form for exactly 1 and another for every other number, 0 included. */
export const getPluralCategory = (value: number | string): 'one' | 'other' => (Number(value) === 1 ? 'one' : 'other');
