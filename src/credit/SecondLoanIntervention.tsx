import {useSelector} from 'react-redux';
import {FullScreenMessage} from '#/components/messages/FullScreenMessage';
import {navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {LimitIllustration} from '#/svg/illustrations/LimitIllustration';
import {WalletIllustration} from '#/svg/illustrations/WalletIllustration';

const getIntervention = ({bootstrap}: RootState) => bootstrap.payload?.interventionState;

/** Explains why the user can't get another loan now: a payment is due, or their credit was reduced. */
export function SecondLoanIntervention() {
  const {intervention, title, body} = useSelector(getIntervention) ?? {};
  const isCreditLower = intervention === 'TXN_MODEL_CREDIT_LIMIT_REDUCTION_INTERVENED';
  return (
    <FullScreenMessage
      buttonText={translate(
        isCreditLower ? 'credit_limit_reduction_intervention_ok_btn' : 'make_payment_button',
      )}
      icon={isCreditLower ? <LimitIllustration /> : <WalletIllustration />}
      onButtonPress={() => navigate({routeName: 'Repayment'})}
      subtitle={body}
      title={title}
    />
  );
}
