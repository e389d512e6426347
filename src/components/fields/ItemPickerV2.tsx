import {useState} from 'react';
import {type StyleProp, type TextStyle, View, type ViewStyle} from 'react-native';
import {translate} from '#/localisation/i18n';
import {removeAsterisk} from './markRequired';
import {PickerField} from './PickerField';
import {SelectList, type SelectOption} from './SelectList';

type ItemPickerV2Props = {
  inputLabel?: string;
  /**
   * The options. "Home:HOME" shows "Home" and has the value "HOME". Without a colon, the text is also the
   * value.
   */
  items: string[];
  value?: string;
  placeHolder?: string;
  onValueChange: (value: string) => void;
  /** Whether the user has submitted the form. If nothing is selected then, the picker shows an error. */
  submitted?: boolean;
  updateSubmitted?: (submitted: boolean) => void;
  error?: string | null;
  inputStyle?: StyleProp<ViewStyle>;
  stateSelectorStyle?: StyleProp<ViewStyle>;
  stateInputStyle?: StyleProp<TextStyle>;
};

function parseOption(item: string): SelectOption {
  const [label = '', value = label] = item.split(':');
  return {label, value};
}

export function ItemPickerV2({
  inputLabel,
  items,
  value = '',
  placeHolder = '',
  onValueChange,
  submitted = false,
  updateSubmitted,
  error = submitted && value === '' ? translate('ui_field_missing') : null,
  inputStyle,
  stateSelectorStyle,
  stateInputStyle,
}: ItemPickerV2Props) {
  const [isOpen, setIsOpen] = useState(false);
  const options = items.map(parseOption);
  const choice = value === placeHolder ? '' : value;
  const shownText = options.find(option => option.value === choice)?.label ?? choice;

  const choose = (chosen: string) => {
    setIsOpen(false);
    if (chosen !== '') {
      updateSubmitted?.(false);
    }
    onValueChange(chosen);
  };
  return (
    <View style={inputStyle}>
      <PickerField
        error={error}
        isOpen={isOpen}
        label={inputLabel}
        onPress={() => setIsOpen(true)}
        placeholder={placeHolder}
        style={stateSelectorStyle}
        text={shownText}
        textStyle={stateInputStyle}
      />
      <SelectList
        error={error}
        isOpen={isOpen}
        onChoose={choose}
        onClose={() => setIsOpen(false)}
        options={[{label: placeHolder || '—', value: ''}, ...options]}
        title={inputLabel && removeAsterisk(inputLabel)}
        value={value}
      />
    </View>
  );
}
