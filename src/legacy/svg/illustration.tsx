import { type Layer, Picture } from './Picture';

type Drawing = {
  height: number;
  layers: readonly Layer[];
  /** The size itself, unless it says otherwise. */
  viewBox?: string;
  width: number;
};

/** Makes a picture that always has the same size and colours. */
export const illustration = ({ height, layers, width, viewBox = `0 0 ${width} ${height}` }: Drawing) => {
  const Illustration = () => <Picture height={height} layers={layers} viewBox={viewBox} width={width} />;
  return Illustration;
};
