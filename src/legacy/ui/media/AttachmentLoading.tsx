import { Column } from '../layout/boxes';
import { useViewSize } from '../layout/useViewSize';
import { WaveLoader } from '../loaders/WaveLoader';

/** Fills a tile until its file is there. */
export const AttachmentLoading = () => {
  const { viewportIsSmallOnly } = useViewSize();
  return (
    <Column align="center" justify="center">
      <WaveLoader size={viewportIsSmallOnly ? 'SMALL' : 'MEDIUM'} />
    </Column>
  );
};
