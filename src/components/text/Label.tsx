import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, Text, type TextStyle} from 'react-native';
import {textStyles} from './textStyles';

type LabelProps = {children?: ReactNode; style?: StyleProp<TextStyle>};

/** No screen uses this component yet. `sharedComponents` offers it. */
export function Label({children, style}: LabelProps) {
  return <Text style={[styles.text, style]}>{children}</Text>;
}

const styles = StyleSheet.create({
  text: {...textStyles.label, textAlign: 'center'},
});
