import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {FlatButton} from '#/components/buttons/FlatButton';
import {FormField} from '#/components/fields/FormField';
import {isEditedInside} from '#/components/fields/isEditedInside';
import {BottomSheet} from '#/components/sheets/BottomSheet';
import {translate} from '#/localisation/i18n';
import {readDateDigits} from '#/localisation/typedText';
import {spacing} from '#/theme/theme';
import {formatTypedDate, readTypedDate} from '../typedDate';
import {DateWheel} from './DateWheel';

interface DateChoiceProps {
  value: Date;
  minDate: Date;
  maxDate: Date;
  onDateChange: (date: Date) => void;
  onClose: () => void;
}

/** A sheet where the birth date is typed, or chosen with wheels. */
export function DatePickerSheet({isVisible, ...choice}: DateChoiceProps & {isVisible: boolean}) {
  return (
    <BottomSheet
      isVisible={isVisible}
      onCancel={choice.onClose}
      title={translate('onboarding_birth_date_description')}
    >
      <DateChoice {...choice} />
    </BottomSheet>
  );
}

/** A date field, wheels that show the same date, and a button that confirms it. */
function DateChoice({value, minDate, maxDate, onDateChange, onClose}: DateChoiceProps) {
  /** The text of the date field, as long as it isn't a valid date. */
  const [unfinishedText, setUnfinishedText] = useState<string>();
  const [refusedText, setRefusedText] = useState<string>();
  const shownText = unfinishedText ?? formatTypedDate(value);

  const change = (date: Date) => {
    setUnfinishedText(undefined);
    onDateChange(date);
  };
  const type = (typed: string) => {
    const text = isEditedInside(typed, shownText) ? typed : readDateDigits(typed);
    const date = readTypedDate(text.replace(/\D/g, '/'));
    if (date && date >= minDate && date <= maxDate) {
      change(date);
    } else {
      setUnfinishedText(text);
    }
  };
  const confirm = () => {
    if (unfinishedText === undefined) {
      onDateChange(value);
      onClose();
    } else {
      setRefusedText(unfinishedText);
    }
  };

  return (
    <View style={styles.choice}>
      <FormField
        error={unfinishedText === undefined ? null : translate('date_invalid')}
        isSubmitted={unfinishedText === refusedText}
        keyboardType="number-pad"
        label={translate('date_in_digits')}
        onChangeText={type}
        onSubmitEditing={confirm}
        selectTextOnFocus
        value={shownText}
      />
      <DateWheel maxDate={maxDate} minDate={minDate} onDateChange={change} value={value} />
      <FlatButton onPress={confirm} text={translate('ui_done')} />
    </View>
  );
}

const styles = StyleSheet.create({choice: {alignSelf: 'stretch', gap: spacing.spacing2x}});
