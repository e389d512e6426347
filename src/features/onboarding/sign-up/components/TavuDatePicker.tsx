import {useState} from 'react';
import {View} from 'react-native';
import {PickerField} from '#/components/fields/PickerField';
import {translate} from '#/localisation/i18n';
import {DatePickerSheet} from './DatePickerSheet';

const MAX_AGE = 110;

export function yearsAgo(years: number): Date {
  const date = new Date();
  date.setFullYear(date.getFullYear() - years);
  return date;
}

/** Formats a date as "05/03/1990". */
const formatDate = (date: Date): string =>
  [date.getDate(), date.getMonth() + 1, date.getFullYear()]
    .map(part => String(part).padStart(2, '0'))
    .join('/');

interface TavuDatePickerProps {
  label: string;
  value?: Date;
  /** The date that the wheels show until the user has chosen one. */
  initialDate: Date;
  onDateChange: (date: Date) => void;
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
        text={value && formatDate(value)}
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
