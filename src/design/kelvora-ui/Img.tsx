import { Image } from 'react-native';

type Props = { src?: string; src2x: string; alt: string; width: number; height: number };

/** A picture that covers its box. Phones have dense screens, so they take the larger one. */
export function Img({ src2x, alt, width, height }: Props) {
  return (
    <Image
      source={{ uri: src2x }}
      accessible={alt !== ''}
      aria-label={alt}
      resizeMode="cover"
      style={{ width, height }}
    />
  );
}
