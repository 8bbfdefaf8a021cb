/** The codecs of plain values: `t.string`, `t.literal('IT')`, `t.type({ … })`, and `t.TypeOf` for their types. */
export * as t from 'io-ts';
