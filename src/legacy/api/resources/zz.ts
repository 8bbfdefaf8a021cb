/*
 * Six small readers, each taking a `FormQuestion` and getting one key from it; the last goes on
 * through the first entry of `options` to its `label`.
 */
import type { ApiPayload as Old } from '../ApiAction';
type Q = NonNullable<ReturnType<ReturnType<Old<'forms', 'QUERY'>['get']>['first']>>;
import type { FormQuestion } from './forms';
export const a = (x: FormQuestion): number => x.get('type');
export const b = (x: FormQuestion): number => x.get('placeholder');
export const c = (x: FormQuestion): number => x.get('options');
export const d = (x: FormQuestion): number => x.get('uid');
export const e = (x: FormQuestion): number => x.get('nope');
export const f = (x: FormQuestion): number => x.get('options')?.first()?.get('label');
