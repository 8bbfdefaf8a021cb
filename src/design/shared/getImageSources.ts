type Variant = 'xs' | 's' | 'm' | 'l' | 'xl' | 'source';

type Input = { baseUrl: string; path: string; variants: readonly [Variant, Variant] };

/** Addresses of a picture in two sizes. The original lies beside the folders of its variants. */
export const getImageSources = ({ baseUrl, path, variants }: Input): { src: string; src2x: string } => {
  const addressOf = (variant: Variant) => (variant === 'source' ? [baseUrl, path] : [baseUrl, variant, path]).join('/');
  return { src: addressOf(variants[0]), src2x: addressOf(variants[1]) };
};
