import { packageManifest } from '@/legacy/environment/environment';

/** The numbers of a version such as "v3.30.0". */
export const getSemVer = (version: string): number[] =>
  version
    .replace('v', '')
    .split('.')
    .map((piece) => Number.parseInt(piece, 10));

/** Whether the app is older than the servers still support. What they leave out of a version doesn't count. */
export const isVersionBreaking = (minimum: string): boolean => {
  const own = getSemVer(packageManifest.version);
  const wanted = getSemVer(minimum);
  const place = own.findIndex((number, index) => number !== wanted[index]);
  return place >= 0 && (own[place] ?? 0) < (wanted[place] ?? 0);
};
