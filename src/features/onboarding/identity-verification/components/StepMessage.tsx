import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {textStyles} from '#/components/text/textStyles';
import {spacing} from '#/theme/theme';

type StepMessageProps = {drawing: ReactNode; text: string};

export function StepMessage({drawing, text}: StepMessageProps) {
  return (
    <View style={styles.message}>
      {drawing}
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  message: {alignItems: 'center', gap: spacing.spacing3x, paddingVertical: spacing.spacing3x},
  text: {...textStyles.label, textAlign: 'center'},
});
