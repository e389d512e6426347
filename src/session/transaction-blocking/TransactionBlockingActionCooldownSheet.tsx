import {Modal, StyleSheet, Text} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {FlatButton} from '#/components/buttons/FlatButton';
import {BottomSheet} from '#/components/sheets/BottomSheet';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {CooldownIllustration} from '#/svg/illustrations/CooldownIllustration';
import {customColors, fonts, spacing} from '#/theme/theme';
import {setTransactionBlockingActionShowCooldownScreen} from './actions';

/**
 * Tells a person that they have to wait. It lies over the whole signed-in side, so that the screens
 * from which a loan is asked for need none of their own.
 */
export function TransactionBlockingActionCooldownSheet() {
  const isOpen = useSelector(
    ({transactionBlockingAction}: RootState) => transactionBlockingAction.showCooldownSheet,
  );
  const dispatch = useDispatch();
  const close = () => dispatch(setTransactionBlockingActionShowCooldownScreen(false));

  if (!isOpen) {
    return null;
  }
  return (
    <Modal onRequestClose={close} transparent>
      <BottomSheet isVisible onCancel={close} style={styles.sheet}>
        <CooldownIllustration height={112} width={140} />
        <Text style={styles.description}>
          {translate('transaction_blocking_action_cooldown_description')}
        </Text>
        <FlatButton
          onPress={close}
          style={styles.button}
          text={translate('transaction_blocking_action_cooldown_btn_text')}
        />
      </BottomSheet>
    </Modal>
  );
}

const styles = StyleSheet.create({
  // Half of a small phone is too little for the text and the button.
  sheet: {height: '50%', minHeight: 400},
  description: {
    ...fonts.regular,
    flexGrow: 1,
    marginVertical: spacing.spacing2x,
    fontSize: 16,
    lineHeight: 22,
    textAlign: 'center',
    color: customColors.secondaryText,
  },
  button: {alignSelf: 'stretch'},
});
