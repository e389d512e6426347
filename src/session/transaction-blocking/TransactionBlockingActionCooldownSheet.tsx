import {Modal, StyleSheet, Text} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {BottomSheet} from '#/components/BottomSheet';
import {FlatButton} from '#/components/FlatButton';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {CooldownIllustration} from '#/svg/illustrations/CooldownIllustration';
import {customColors, fonts, spacing} from '#/theme/theme';
import {setTransactionBlockingActionShowCooldownScreen} from './actions';

/** Tells a person that they have to wait. Put it into each screen from which a loan is asked for. */
export function TransactionBlockingActionCooldownSheet() {
  const isOpen = useSelector(
    ({transactionBlockingAction}: RootState) => transactionBlockingAction.showCooldownSheet,
  );
  const dispatch = useDispatch();
  const close = () => dispatch(setTransactionBlockingActionShowCooldownScreen(false));

  return (
    <Modal onRequestClose={close} transparent visible={isOpen}>
      <BottomSheet isVisible={isOpen} onCancel={close} style={styles.sheet}>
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
  sheet: {height: '50%'},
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
