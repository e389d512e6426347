import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {Spinner} from '#/components/messages/Spinner';
import {translate} from '#/localisation/i18n';
import {announce} from '#/platform/announcement';
import {spacing} from '#/theme/theme';
import {NumberEntry} from './NumberEntry';
import {PinEntryText} from './PinEntryText';
import {PIN_LENGTH, type PinEntryProps, pressDigit} from './pinKeys';

/** The parts that all PIN entries have in common. The children show how many digits are typed. */
export function PinEntryFrame({children, ...pin}: PinEntryProps) {
  // Includes digits that aren't rendered yet, because two thumbs can press two keys at nearly the same time.
  const typed = useRef('');
  typed.current = pin.pinCode;
  const change = (pinCode: string) => {
    typed.current = pinCode;
    announce(translate('pin_typed', {0: pinCode.length, 1: PIN_LENGTH}));
    pin.onChange(pinCode);
  };
  return (
    <View style={styles.frame}>
      <View>
        <PinEntryText {...pin} />
        <View style={styles.area}>{children}</View>
        <View style={styles.spinner}>{pin.isLoading && <Spinner />}</View>
      </View>
      <NumberEntry
        disabled={pin.disabled}
        forgotVisible={pin.forgotVisible}
        onDeletePress={() => change(typed.current.slice(0, -1))}
        onForgotPress={pin.forgotPress}
        onPress={digit => pressDigit({...pin, pinCode: typed.current, onChange: change}, digit)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {flexGrow: 1, alignSelf: 'stretch', justifyContent: 'space-evenly'},
  area: {minHeight: 60, justifyContent: 'center', overflow: 'hidden'},
  // The spinner is below the dots, so that they stay visible while the PIN is checked.
  spinner: {height: spacing.spacing4x, justifyContent: 'center'},
});
