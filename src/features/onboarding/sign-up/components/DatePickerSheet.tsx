import {StyleSheet} from 'react-native';
import {FlatButton} from '#/components/buttons/FlatButton';
import {BottomSheet} from '#/components/sheets/BottomSheet';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';
import {DateWheel} from './DateWheel';

interface DatePickerSheetProps {
  isVisible: boolean;
  /** The date that is shown. */
  value: Date;
  minDate: Date;
  maxDate: Date;
  onDateChange: (date: Date) => void;
  onClose: () => void;
}

/** A sheet with wheels for the birth date. Its button chooses the date that they show. */
export function DatePickerSheet({
  isVisible,
  value,
  minDate,
  maxDate,
  onDateChange,
  onClose,
}: DatePickerSheetProps) {
  const confirm = () => {
    onDateChange(value);
    onClose();
  };

  return (
    <BottomSheet
      isVisible={isVisible}
      onCancel={onClose}
      title={translate('onboarding_birth_date_description')}
    >
      <DateWheel maxDate={maxDate} minDate={minDate} onDateChange={onDateChange} value={value} />
      <FlatButton onPress={confirm} style={styles.button} text={translate('ui_done')} />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  button: {alignSelf: 'stretch', marginTop: spacing.spacing2x},
});
