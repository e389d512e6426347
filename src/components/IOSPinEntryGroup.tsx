/*
 * Stacks the prompt, the PIN indicators and the number pad, and holds no state: the PIN comes in
 * through `pinCode`, and edits leave through `onChange` or `pressDigit`. While loading, a spinner
 * takes the place of the indicators, but `children` stay visible.
 */
import {ActivityIndicator, StyleSheet, View} from 'react-native';
import {customColors} from '#/theme/theme';
import {IOSPinEntryIndicatorGroup} from './IOSPinEntryIndicatorGroup';
import {NumberEntry} from './NumberEntry';
import {PinEntryText} from './PinEntryText';
import {type PinEntryProps, pressDigit} from './pinKeys';

export function IOSPinEntryGroup(props: PinEntryProps) {
  const {pinCode, isLoading, onChange, children} = props;
  return (
    <View style={styles.group}>
      <View>
        <PinEntryText {...props} />
        <View style={styles.area}>
          {isLoading ? (
            <ActivityIndicator color={customColors.tavuBlue} size="large" />
          ) : (
            <IOSPinEntryIndicatorGroup currentEntry={pinCode} />
          )}
          {children}
        </View>
      </View>
      <NumberEntry
        disabled={props.disabled}
        forgotVisible={props.forgotVisible}
        onDeletePress={() => onChange(pinCode.slice(0, -1))}
        onForgotPress={props.forgotPress}
        onPress={digit => pressDigit(props, digit)}
      />
    </View>
  );
}

/**
 * The minimum height of 60 keeps the pad from moving when spinner and indicators, if no taller
 * than that, change places.
 */
const styles = StyleSheet.create({
  group: {flexGrow: 1, alignSelf: 'stretch', justifyContent: 'space-evenly'},
  area: {minHeight: 60, justifyContent: 'center'},
});
