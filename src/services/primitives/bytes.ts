/**
 * Turns base64 into bytes and back by way of strings in which each character stands for one byte.
 */
export const fromBase64 = (base64: string): Uint8Array<ArrayBuffer> => {
  const units = atob(base64);
  const bytes = new Uint8Array(units.length);
  // A plain loop: whole photographs pass through here.
  for (let index = 0; index < units.length; index += 1) bytes[index] = units.charCodeAt(index);
  return bytes;
};

export const toBase64 = (bytes: Uint8Array): string =>
  btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
