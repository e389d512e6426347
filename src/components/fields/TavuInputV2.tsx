import type {Ref} from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import {colors, spacing} from '#/theme/theme';
import {FieldLabel} from './FieldLabel';
import {fieldBox} from './fieldBox';
import {useFieldFocus} from './useFieldFocus';

export type TavuInputV2Props = Omit<TextInputProps, 'style'> & {
  inputLabel?: string;
  /** Laid over the box. */
  style?: StyleProp<ViewStyle>;
  ref?: Ref<TextInput>;
};

export function TavuInputV2({inputLabel, style, onFocus, onBlur, ...others}: TavuInputV2Props) {
  const {handlers, ring} = useFieldFocus({onFocus, onBlur});
  return (
    <View style={[fieldBox.box, styles.box, Boolean(others.value) && fieldBox.active, ring, style]}>
      <TextInput
        accessibilityLabel={inputLabel}
        selectionColor={colors.onSurface}
        {...others}
        {...handlers}
        style={[fieldBox.text, styles.text]}
      />
      <FieldLabel text={inputLabel} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {padding: 0, marginTop: 10},
  text: {padding: spacing.spacing1x, textAlign: 'left'},
});
