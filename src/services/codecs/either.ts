/** Results that are either a failure (`left`) or a success (`right`). */
export { type Either, isLeft, isRight, left, right } from 'fp-ts/Either';
export { pipe } from 'fp-ts/function';
