import {type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {Icon, type IconName} from '#/svg/Icon';
import {customColors, spacing} from '#/theme/theme';
import {FieldError, useFieldError} from './FieldError';
import {FieldLabel} from './FieldLabel';
import {useFormLock} from './FormLock';
import {fieldStyles} from './fieldStyles';

type PickerFieldProps = {
  label?: string;
  /** The label of the selected option. */
  text?: string;
  /** The text that is shown while nothing is selected. */
  placeholder?: string;
  icon?: IconName;
  error?: string | null;
  /** Whether the list of options is open. */
  isOpen: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** A field that opens a list of options when it is pressed. */
export function PickerField({
  label,
  text,
  placeholder,
  icon = 'chevron-down',
  error,
  isOpen,
  onPress,
  style,
  textStyle,
}: PickerFieldProps) {
  const {errorId, errorProps} = useFieldError(error);
  const {isGrey} = useFormLock();
  return (
    <View style={!!label && fieldStyles.labelled}>
      <MultiplatformPressable
        accessibilityLabel={[label, text || placeholder].filter(Boolean).join(': ')}
        aria-expanded={isOpen}
        {...errorProps}
        onPress={onPress}
        style={[
          fieldStyles.box,
          styles.row,
          style,
          isGrey && [fieldStyles.locked, styles.opaque],
          !!error && fieldStyles.wrong,
        ]}
      >
        <Text
          style={[
            fieldStyles.text,
            styles.text,
            !text && styles.placeholder,
            textStyle,
            isGrey && fieldStyles.lockedText,
          ]}
        >
          {text || placeholder}
        </Text>
        <Icon color={customColors.tertiaryText} name={icon} size={20} />
      </MultiplatformPressable>
      <FieldLabel text={label} />
      <FieldError id={errorId} text={error} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: spacing.spacing1x},
  text: {flex: 1},
  placeholder: {color: customColors.tertiaryText},
  // The grey colours replace the fading of other locked buttons, so that all fields look the same.
  opaque: {opacity: 1},
});
