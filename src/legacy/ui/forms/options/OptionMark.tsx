import { StyleSheet, Switch, View } from 'react-native';
import { platform } from '@/device/platform';
import { type OptionType, optionTypes } from '../../../constants/inputTypes';
import { CheckboxIcon } from '../../../svg/icons';
import { colors } from '../../theme/colors';
import { disabled as dimmed } from '../../theme/disabled';
import { radius } from '../../theme/sizes';
import { ownSwitch } from './ownSwitch';

type Props = {
  alignTop: boolean;
  checked: boolean;
  disabled: boolean;
  /** Of the switch, which goes on to work while its row is disabled. */
  onSwitch: (checked: boolean) => void;
  type: OptionType;
};

const size = 24;
const dot = size / 3;

const switchColors =
  platform.os === 'ios'
    ? { trackColor: { false: colors.blue100, true: colors.lightBlue900 } }
    : {
        // Only a browser knows of this one, and would paint a switch that is on in a green of its own.
        activeThumbColor: colors.lightBlue900,
        thumbColor: colors.lightBlue900,
        trackColor: { false: colors.blue100, true: colors.lightBlue600 },
      };

/** The box, circle or switch of an option. */
export const OptionMark = ({ alignTop, checked, disabled, onSwitch, type }: Props) => {
  if (type === optionTypes.SWITCH) {
    return <Switch {...ownSwitch} {...switchColors} onValueChange={onSwitch} style={styles.switch} value={checked} />;
  }
  const isRadio = type === optionTypes.RADIO;
  return (
    <View
      style={[
        styles.face,
        {
          backgroundColor: colors[checked && !isRadio ? 'lightBlue900' : 'white'],
          borderColor: colors[checked ? 'lightBlue900' : 'blue100'],
          borderRadius: isRadio ? size / 2 : radius,
          borderWidth: checked && isRadio ? dot - 1 : 2,
          marginTop: alignTop ? 8 : 0,
        },
        dimmed({ disabled }),
      ]}
    >
      {isRadio ? <View style={styles.dot} /> : <CheckboxIcon fill={colors.white} size={16} />}
    </View>
  );
};

const styles = StyleSheet.create({
  dot: { backgroundColor: colors.white, borderRadius: dot / 2, height: dot, width: dot },
  face: { alignItems: 'center', height: size, justifyContent: 'center', marginRight: size / 2, width: size },
  switch: { marginRight: 8 },
});
