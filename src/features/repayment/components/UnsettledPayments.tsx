import type {StyleProp, TextStyle} from 'react-native';
import {useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {repayments} from '#/credit/card-payment/repayments';
import {describeOperation} from '#/credit/pending-operations/runOperation';
import {translate} from '#/localisation/i18n';
import {PaymentNote} from './PaymentNote';

const describeUnsettled = (state: RootState): string =>
  state.pendingOperations
    .filter(
      payment =>
        payment.kind === repayments.name &&
        payment.hasSucceeded &&
        !repayments.isSettled(state, payment),
    )
    .map(payment => `${describeOperation(payment)}. ${translate('operation_unsettled')}`)
    .join('\n');

/** Lists the card payments that were made, but that the shown debt doesn't include yet. */
export function UnsettledPayments({style}: {style?: StyleProp<TextStyle>}) {
  const text = useSelector(describeUnsettled);
  return text && <PaymentNote style={style} text={text} />;
}
