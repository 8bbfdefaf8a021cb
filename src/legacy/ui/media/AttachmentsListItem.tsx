/*
 * Draws an upload as a chip with its name as a link, and at most one sign beside it: a clock in
 * front while it is pending, or a cross behind once it isn't. The cross stands outside the link,
 * so removing a file doesn't open it. What removal means is up to the parent, which receives the
 * record.
 */
import { StyleSheet } from 'react-native';
import { useSpokenTexts } from '@/design/shared/spokenTexts';
import { getSource } from '../../model/entities/uploads/getSource';
import { ClockIcon, CloseIcon } from '../../svg/icons';
import { Column, Row } from '../layout/boxes';
import { NavLink } from '../links/NavLink';
import { colors } from '../theme/colors';
import { radius } from '../theme/sizes';
import { Button } from '../touchables/touchables';
import { Caption } from '../typography/texts';
import type { AttachmentRecord } from './AttachmentRecord';

type Props<Upload> = {
  attachment: Upload;
  /** Whether the file can't be opened. */
  disabled?: boolean;
  /** Draws a cross, which calls it. */
  onClick?: (attachment: Upload) => void;
};

/** An uploaded file as one of a list of names. */
export function AttachmentsListItem<Upload extends AttachmentRecord>({
  attachment,
  disabled = false,
  onClick,
}: Props<Upload>) {
  const spoken = useSpokenTexts();
  // Being pending doesn't disable the link by itself: the lack of an address does, as does
  // `disabled`.
  const file = getSource(attachment) ?? '';
  const name = attachment.get('name');
  // Even with an `onClick` there is no cross while this is true, so a file can't be removed
  // halfway through its sending.
  const isPending = attachment.get('pending');
  return (
    <Row align="center" grow={0} style={styles.chip}>
      {isPending && <ClockIcon fill={colors.blue600} size={16} />}
      <Column>
        <NavLink disabled={disabled || !file} external to={file}>
          <Caption color={colors.blue600} ellipsis>
            {name}
          </Caption>
        </NavLink>
      </Column>
      {!isPending && onClick && (
        <Button hitSlop={12} label={`${spoken.delete} ${name}`} onClick={() => onClick(attachment)}>
          <CloseIcon fill={colors.blue600} size={16} />
        </Button>
      )}
    </Row>
  );
}

const styles = StyleSheet.create({
  chip: {
    backgroundColor: colors.blue100,
    borderRadius: radius,
    gap: 4,
    marginBottom: 8,
    marginRight: 8,
    paddingHorizontal: 8,
    paddingVertical: 4,
  },
});
