import {useState} from 'react';
import {type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {readableColor} from '#/components/text/readableColor';
import {Icon} from '#/svg/Icon';
import {customColors, spacing} from '#/theme/theme';
import {FieldLabel} from './FieldLabel';
import {fieldBox} from './fieldBox';
import {SelectList, type SelectOption} from './SelectList';

type ItemPickerV2Props = {
  inputLabel?: string;
  /** Each is shown and handed out as it is, but for "label:value". */
  items: string[];
  value?: string;
  placeHolder?: string;
  onValueChange: (value: string) => void;
  /** An empty picker of a submitted form is marked as an error. */
  submitted?: boolean;
  updateSubmitted?: (submitted: boolean) => void;
  inputStyle?: StyleProp<ViewStyle>;
  stateSelectorStyle?: StyleProp<ViewStyle>;
  stateInputStyle?: StyleProp<TextStyle>;
};

function readOption(item: string): SelectOption {
  const [label = '', value = label] = item.split(':');
  return {label, value};
}

export function ItemPickerV2({
  inputLabel,
  items,
  value = '',
  placeHolder = '',
  onValueChange,
  submitted,
  updateSubmitted,
  inputStyle,
  stateSelectorStyle,
  stateInputStyle,
}: ItemPickerV2Props) {
  const [isOpen, setIsOpen] = useState(false);
  const options = items.map(readOption);
  const isActive = value !== '' && value !== placeHolder;
  const shownText = options.find(option => option.value === value)?.label ?? value;

  const choose = (chosen: string) => {
    setIsOpen(false);
    if (chosen !== '') {
      updateSubmitted?.(false);
    }
    onValueChange(chosen);
  };
  return (
    <View
      style={[
        inputStyle,
        fieldBox.box,
        styles.box,
        isActive && [fieldBox.active, styles.active],
        submitted && value === '' && styles.missing,
      ]}
    >
      <MultiplatformPressable
        accessibilityLabel={[inputLabel, shownText].filter(Boolean).join(': ')}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(true)}
        style={[styles.selector, stateSelectorStyle]}
      >
        <Text
          numberOfLines={1}
          style={[fieldBox.text, !isActive && styles.emptyText, stateInputStyle]}
        >
          {shownText || placeHolder}
        </Text>
        <Icon color={customColors.tertiaryText} name="chevron-down" size={20} />
      </MultiplatformPressable>
      <FieldLabel text={inputLabel} />
      <SelectList
        isOpen={isOpen}
        onChoose={choose}
        onClose={() => setIsOpen(false)}
        options={[{label: placeHolder || '—', value: ''}, ...options]}
        title={inputLabel}
        value={value}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {padding: 0, marginTop: 10},
  active: {backgroundColor: customColors.white},
  missing: {borderColor: customColors.alert},
  selector: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing1x,
    padding: spacing.spacing1x,
    borderRadius: 6,
  },
  emptyText: {color: readableColor(customColors.onSurfaceSecondary)},
});
