import {StyleSheet, Text, View} from 'react-native';
import {useDispatch} from 'react-redux';
import type {BillerProductToRemind} from '#/api/types/billPay';
import {TextButton} from '#/components/buttons/TextButton';
import {BottomSheet} from '#/components/sheets/BottomSheet';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {customColors, spacing} from '#/theme/theme';
import {BillerIcon} from '../../components/BillerIcon';
import {useLastValue} from '../../payment/useLastValue';
import {goDeleteSelectedReminder} from '../actions';

type DeleteReminderModalProps = {
  /** The biller to remove. If undefined, the sheet is hidden. */
  reminder?: BillerProductToRemind;
  onClose: () => void;
};

/** A sheet with the account number of a saved biller, and a button that removes the biller. */
export function DeleteReminderModal({reminder, onClose}: DeleteReminderModalProps) {
  const dispatch = useDispatch();
  const shown = useLastValue(reminder);

  return shown ? (
    <BottomSheet isVisible={Boolean(reminder)} onCancel={onClose} title={shown.billerProduct.title}>
      <View style={styles.account}>
        <BillerIcon thumbnail={shown.billerProduct.thumbnail} />
        <View style={styles.texts}>
          <Text style={textStyles.body}>{translate('add_biller_to_remind_account_label')}</Text>
          <Text style={textStyles.title}>{shown.accountId}</Text>
        </View>
      </View>
      <View style={styles.buttons}>
        <TextButton
          icon="trash"
          isGuarded
          onPress={() => {
            dispatch(goDeleteSelectedReminder(shown.uuid));
            onClose();
          }}
          text={translate('bill_pay_hub_delete_button')}
          textColor={customColors.alert}
        />
        <TextButton onPress={onClose} text={translate('delete_account_cancel')} />
      </View>
    </BottomSheet>
  ) : null;
}

const styles = StyleSheet.create({
  account: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacingOneAndHalfx,
  },
  texts: {flex: 1},
  buttons: {alignSelf: 'stretch', gap: spacing.spacing1x, marginTop: spacing.spacing2x},
});
