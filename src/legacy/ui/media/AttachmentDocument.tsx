/*
 * Shows an icon, the name and, where the type is a known one, the file's ending. The tile around
 * it handles presses and sets the size; here only padding and icon shrink on small windows.
 */
import { extensions, type MimeType } from '../../model/entities/uploads/fileTypes';
import { AttachmentIcon } from '../../svg/icons';
import { Column } from '../layout/boxes';
import { useViewSize } from '../layout/useViewSize';
import { colors } from '../theme/colors';
import { BodySmall } from '../typography/texts';

/** What a tile shows of a file that is no picture. */
export const AttachmentDocument = ({ mimeType, name }: { mimeType: string | undefined; name: string }) => {
  const { viewportIsSmallOnly } = useViewSize();
  const extension: string | undefined = extensions[mimeType as MimeType];
  // "application/pdf" gives ".pdf"; a missing or unlisted type leaves this undefined, and the line
  // isn't drawn.
  const ending = extension && `.${extension}`;
  return (
    <Column align="center" justify="space-evenly" style={{ padding: viewportIsSmallOnly ? 4 : 8 }}>
      <AttachmentIcon fill={colors.blue600} size={viewportIsSmallOnly ? 24 : 32} />
      <BodySmall accent bold ellipsis>
        {name}
      </BodySmall>
      {ending && <BodySmall secondary>{ending}</BodySmall>}
    </Column>
  );
};
