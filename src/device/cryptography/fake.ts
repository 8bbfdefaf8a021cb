import { createHash } from 'node:crypto';
import { type Fake, operation, settable } from '../../testing/fakes';
import type { Cryptography } from './types';

/** Random values count up from here, so that a test knows them. */
export const cryptographyFake = settable(() => ({ next: 1 }));

const take = () => cryptographyFake.next++;

/** The digests are true ones. */
export const cryptography: Fake<Cryptography> = {
  randomBytes: operation((length: number) => Uint8Array.from({ length }, () => take() % 256)),
  uuid: operation(() => `00000000-0000-4000-8000-${String(take()).padStart(12, '0')}`),
  sha256: operation(async (text: string) => createHash('sha256').update(text, 'utf8').digest('hex')),
  md5: operation(async (bytes: Uint8Array) => new Uint8Array(createHash('md5').update(bytes).digest())),
};
