import { cryptography } from '@/device/cryptography';

/** Packages take their random values from the standard call, which phones lack. Has to run before they are loaded. */
const getRandomValues = <Values extends ArrayBufferView | null>(values: Values): Values => {
  if (values) {
    const { buffer, byteLength, byteOffset } = values;
    new Uint8Array(buffer, byteOffset, byteLength).set(cryptography.randomBytes(byteLength));
  }
  return values;
};

if (!globalThis.crypto?.getRandomValues) {
  Object.assign(globalThis, { crypto: { ...globalThis.crypto, getRandomValues, randomUUID: cryptography.uuid } });
}
