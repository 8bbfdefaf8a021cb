import { cryptography } from '@/device/cryptography';

/** A random UUID, version 4. */
export const uuid = (): string => cryptography.uuid();
