/**
 * Hears the texts that one other window posts, with the origin of the page that spoke. Any window may post to ours,
 * so nothing else counts. Gives the way to stop.
 */
export function hearWindow(
  speaker: () => Window | null | undefined,
  onText: (text: string, origin: string) => void,
): () => void {
  const listener = ({ data, origin, source }: MessageEvent<unknown>) => {
    if (source && source === speaker() && typeof data === 'string') onText(data, origin);
  };
  window.addEventListener('message', listener);
  return () => window.removeEventListener('message', listener);
}
