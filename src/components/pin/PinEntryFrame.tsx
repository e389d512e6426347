import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {Spinner} from '#/components/messages/Spinner';
import {translate} from '#/localisation/i18n';
import {announce} from '#/platform/announcement';
import {spacing} from '#/theme/theme';
import {NumberEntry} from './NumberEntry';
import {PinEntryText} from './PinEntryText';
import {PIN_LENGTH, type PinEntryProps, pressDigit} from './pinKeys';

/** The texts and the keypad of every PIN entry. The children show how many digits the user has typed. */
export function PinEntryFrame({children, ...pin}: PinEntryProps) {
  // The typed digits, including those that aren't rendered yet. Two thumbs can press two keys before the
  // first digit is rendered.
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
