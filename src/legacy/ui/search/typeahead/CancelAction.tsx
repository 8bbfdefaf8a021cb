/*
 * Offers a button at the right of a field that empties it by writing an empty string to the form.
 * The value in the form decides whether the button is there, so it vanishes with its own press.
 * `LocationAutocompleteRight` fits it into an input's slot: it keeps `showAction` for the frame
 * and hands the rest of the slot's props to the button.
 */
import { View } from 'react-native';
import { keepsFocus } from '@/design/shared/platformStyles';
import { useSpokenTexts } from '@/design/shared/spokenTexts';
import { change } from '../../../forms/formActions';
import { useDispatch } from '../../../model/storeBindings';
import { CloseCircleFilledIcon } from '../../../svg/icons';
import { FieldActions } from '../../forms/input/FieldActions';
import type { InputSlotProps } from '../../forms/input/Input';
import { colors } from '../../theme/colors';
import { Button } from '../../touchables/touchables';

type Props = Pick<InputSlotProps, 'asyncValidating' | 'form' | 'hasValue' | 'name'>;

/** Empties a field that has a value, unless the server is being asked about it. */
export const CancelAction = ({ asyncValidating, form, hasValue, name }: Props) => {
  const dispatch = useDispatch();
  // The icon has no text of its own, so this label is what names the button.
  const { clear } = useSpokenTexts();
  return (
    hasValue &&
    !asyncValidating && (
      <View {...keepsFocus}>
        <Button hitSlop={8} label={clear} onClick={() => dispatch(change(form, name, ''))}>
          <CloseCircleFilledIcon fill={colors.lightBlue900} size={24} />
        </Button>
      </View>
    )
  );
};

/** The `Right` of fields that can be emptied. */
export const LocationAutocompleteRight = ({ showAction, ...field }: InputSlotProps) => (
  <FieldActions showAction={showAction}>
    <CancelAction {...field} />
  </FieldActions>
);
