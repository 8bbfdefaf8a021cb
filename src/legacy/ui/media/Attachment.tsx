/*
 * Draws an upload by its state. While it is pending the tile holds only a loader, so there is
 * nothing to press; afterwards a link fills it, around a picture or a document's name. The button
 * for removal is a sibling of that link and lies over its corner, so pressing it doesn't open the
 * file. Removal itself is left to the parent, which gets the whole record back.
 */
import { StyleSheet, View } from 'react-native';
import { useSpokenTexts } from '@/design/shared/spokenTexts';
import { imageMimeTypes } from '../../model/entities/uploads/fileTypes';
import { getSource } from '../../model/entities/uploads/getSource';
import { dimensions } from '../../model/entities/uploads/uploadLimits';
import { variants } from '../../model/entities/uploads/uploadVocabulary';
import { XCircleFilledIcon } from '../../svg/icons';
import { useViewSize } from '../layout/useViewSize';
import { NavLink } from '../links/NavLink';
import { colors } from '../theme/colors';
import { radius } from '../theme/sizes';
import { Button } from '../touchables/touchables';
import { AttachmentDocument } from './AttachmentDocument';
import { AttachmentImage } from './AttachmentImage';
import { AttachmentLoading } from './AttachmentLoading';
import type { AttachmentRecord } from './AttachmentRecord';

type Props<Upload> = {
  attachment: Upload;
  /** Decides the size. */
  category: keyof typeof dimensions;
  /** The last one of a row keeps no distance from a next one. */
  last?: boolean;
  onRemove?: (attachment: Upload) => void;
  /**
   * Once the file has been sent, this alone decides whether the cross is drawn; `onRemove` is only
   * what a press on it calls.
   */
  removable?: boolean;
};

/** The tile of an uploaded file: a picture, or the name of a document. It opens the file. */
export function Attachment<Upload extends AttachmentRecord>({
  attachment,
  category,
  last = false,
  onRemove,
  removable = false,
}: Props<Upload>) {
  const { viewportIsSmallOnly } = useViewSize();
  const spoken = useSpokenTexts();
  // An entry holds the regular measures with the small ones nested among them. Taking `small` out
  // leaves a plain size, fit for the style and for the picture's properties alike.
  const { small, ...medium } = dimensions[category];
  const size = viewportIsSmallOnly ? small : medium;
  // The link opens the source variant, while the picture below asks for the default one. Without
  // an address the link is disabled.
  const file = getSource(attachment, variants.SOURCE) ?? '';
  const name = attachment.get('name');
  const mimeType = attachment.get('mimeType');
  return (
    <View style={[styles.frame, size, last && styles.last]}>
      {attachment.get('pending') ? (
        <AttachmentLoading />
      ) : (
        <>
          <NavLink disabled={!file} external label={name} style={styles.link} to={file}>
            {imageMimeTypes.some((type) => type === mimeType) ? (
              <AttachmentImage {...size} uri={getSource(attachment)} />
            ) : (
              <AttachmentDocument mimeType={mimeType} name={name} />
            )}
          </NavLink>
          {removable && (
            <Button
              hitSlop={4}
              label={`${spoken.delete} ${name}`}
              onClick={() => onRemove?.(attachment)}
              style={styles.remove}
            >
              <XCircleFilledIcon fill={colors.lightBlue900} size={24} />
            </Button>
          )}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    borderColor: colors.blue100,
    borderRadius: radius,
    borderWidth: 1,
    marginBottom: 8,
    marginRight: 8,
    overflow: 'hidden',
  },
  last: { marginRight: 0 },
  link: { height: '100%', width: '100%' },
  remove: { position: 'absolute', right: 4, top: 4 },
});
