import {useRef} from 'react';
import {Dimensions, StyleSheet, View} from 'react-native';
import {TouchDownPad} from '#/components/buttons/TouchDownPressable';
import {translate} from '#/localisation/i18n';
import {devicePlatformIs} from '#/platform/devicePlatformIs';
import {useTypedKeys} from '#/platform/useTypedKeys';
import {spacing} from '#/theme/theme';
import {Entry} from './Entry';
import {ForgotEntry} from './ForgotEntry';

const {width, height, fontScale} = Dimensions.get('window');
/**
 * True on narrow phones, in landscape, and on small phones with large fonts, where the keys must be smaller.
 */
const condensed = width < 360 || height / fontScale < 500;

type NumberEntryProps = {
  onPress: (digit: string) => void;
  onDeletePress: () => void;
  onForgotPress?: () => void;
  disabled?: boolean;
  forgotVisible?: boolean;
};

const digitRows = ['123', '456', '789'];

export function NumberEntry({
  onPress,
  onDeletePress,
  onForgotPress,
  disabled = false,
  forgotVisible = false,
}: NumberEntryProps) {
  const pad = useRef<View>(null);
  useTypedKeys(pad, key => {
    if (disabled) {
      return;
    }
    if (/^\d$/.test(key)) {
      onPress(key);
    } else if (key === 'Backspace') {
      onDeletePress();
    }
  });

  const shared = {disabled, condensed};
  return (
    <TouchDownPad>
      <View ref={pad} style={[styles.pad, devicePlatformIs('ios') && styles.iosPad]}>
        {digitRows.map(digits => (
          <View key={digits} style={styles.row}>
            {[...digits].map(digit => (
              <Entry key={digit} {...shared} onPress={onPress} value={digit} />
            ))}
          </View>
        ))}
        <View style={styles.row}>
          {forgotVisible ? (
            <ForgotEntry {...shared} onPress={onForgotPress} />
          ) : (
            <View style={styles.gap} />
          )}
          <Entry {...shared} onPress={onPress} value="0" />
          <Entry
            {...shared}
            accessibilityLabel={translate('ui_delete_digit')}
            icon="backspace"
            onPress={onDeletePress}
            value="<"
          />
        </View>
      </View>
    </TouchDownPad>
  );
}

const styles = StyleSheet.create({
  pad: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 360,
    padding: condensed ? spacing.spacing1x : spacing.spacing2x,
  },
  iosPad: {maxWidth: 450, padding: 0},
  row: {flexDirection: 'row'},
  gap: {flex: 1},
});
