import {useDispatch, useSelector} from 'react-redux';
import {SmallModalContainer} from '#/components/sheets/SmallModalContainer';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {CooldownIllustration} from '#/svg/illustrations/CooldownIllustration';
import {setTransactionBlockingActionShowCooldownScreen} from './actions';

/**
 * Tells users that they have to wait before they can get another loan. It is rendered above all screens for
 * logged-in users, so that the screens for loans don't each need a sheet of their own.
 */
export function TransactionBlockingActionCooldownSheet() {
  const isOpen = useSelector(
    ({transactionBlockingAction}: RootState) => transactionBlockingAction.showCooldownSheet,
  );
  const dispatch = useDispatch();
  const close = () => dispatch(setTransactionBlockingActionShowCooldownScreen(false));

  return (
    <SmallModalContainer
      confirmationLabel={translate('transaction_blocking_action_cooldown_btn_text')}
      description={translate('transaction_blocking_action_cooldown_description')}
      icon={<CooldownIllustration height={112} width={140} />}
      isVisible={isOpen}
      onCancel={close}
      onConfirm={close}
    />
  );
}
