import {useState} from 'react';
import {View} from 'react-native';
import {PickerField} from '#/components/fields/PickerField';
import {dateFormatter} from '#/localisation/dateFormatter';
import {translate} from '#/localisation/i18n';
import {DatePickerSheet} from './DatePickerSheet';

/** The maximum age. */
const MAX_AGE = 110;

export function yearsAgo(years: number): Date {
  const date = new Date();
  date.setFullYear(date.getFullYear() - years);
  return date;
}

interface TavuDatePickerProps {
  label: string;
  /** The chosen date, if there is one. */
  value?: Date;
  /** Where the wheel opens as long as there is none. */
  initialDate: Date;
  onDateChange: (date: Date) => void;
  /** What is wrong with the choice. */
  error?: string | null;
}

export function TavuDatePicker({
  label,
  value,
  initialDate,
  onDateChange,
  error,
}: TavuDatePickerProps) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View>
      <PickerField
        error={error}
        icon="calendar"
        isOpen={isOpen}
        label={label}
        onPress={() => setIsOpen(true)}
        placeholder={translate('ui_select')}
        text={value && dateFormatter(value, 'long')}
      />
      <DatePickerSheet
        isVisible={isOpen}
        maxDate={new Date()}
        minDate={yearsAgo(MAX_AGE)}
        onClose={() => setIsOpen(false)}
        onDateChange={onDateChange}
        value={value ?? initialDate}
      />
    </View>
  );
}
