import {StyleSheet, View} from 'react-native';
import {FlatButton} from '#/components/buttons/FlatButton';
import {BottomSheet} from '#/components/sheets/BottomSheet';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';
import {DateWheel, type DateWheelProps} from './DateWheel';

interface DatePickerSheetProps extends DateWheelProps {
  isVisible: boolean;
  onClose: () => void;
}

/** A sheet where the user chooses the birth date with wheels. */
export function DatePickerSheet({isVisible, onClose, ...wheel}: DatePickerSheetProps) {
  return (
    <BottomSheet
      isVisible={isVisible}
      onCancel={onClose}
      title={translate('onboarding_birth_date_description')}
    >
      <View style={styles.choice}>
        <DateWheel {...wheel} />
        <FlatButton onPress={onClose} text={translate('ui_done')} />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({choice: {alignSelf: 'stretch', gap: spacing.spacing2x}});
