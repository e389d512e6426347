import {StyleSheet, View} from 'react-native';
import {Spinner} from '#/components/messages/Spinner';
import {spacing} from '#/theme/theme';
import {NumberEntry} from './NumberEntry';
import {PinEntryText} from './PinEntryText';
import {type PinEntryProps, pressDigit} from './pinKeys';

/** What all PIN entries have in common. The children show how many digits were typed. */
export function PinEntryFrame({children, ...pin}: PinEntryProps) {
  const {pinCode, onChange} = pin;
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
        onDeletePress={() => onChange(pinCode.slice(0, -1))}
        onForgotPress={pin.forgotPress}
        onPress={digit => pressDigit(pin, digit)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {flexGrow: 1, alignSelf: 'stretch', justifyContent: 'space-evenly'},
  area: {minHeight: 60, justifyContent: 'center', overflow: 'hidden'},
  // Under the dots, which stay while the PIN is checked.
  spinner: {height: spacing.spacing4x, justifyContent: 'center'},
});
