import {useDispatch} from 'react-redux';
import type {PaymentCard} from '#/api/types/payments';
import {ExplainedButton} from '#/components/buttons/ExplainedButton';
import {RetryNotice} from '#/components/messages/RetryNotice';
import {ScreenWithFooter} from '#/components/screens/ScreenWithFooter';
import {useOnOpening} from '#/components/screens/useOnOpening';
import {RepaymentHeader} from '#/components/text/RepaymentHeader';
import {useFailure} from '#/core/useIsFetching';
import {getCards} from '#/credit/actions';
import {translate} from '#/localisation/i18n';
import {DebitCardPaymentMethod} from './DebitCardPaymentMethod';
import {useCardChoice} from './useCardChoice';
import {useOwnError} from './useOwnError';

type PaymentMethodsContainerProps = {
  ctaText: string;
  /** Called with the chosen card when the button is pressed. */
  callback: (card: PaymentCard) => void;
  hideTitle?: boolean;
  /** The error message of an earlier attempt to pay. */
  error?: string;
  /** Whether a request with the chosen card is in flight. */
  isLoading?: boolean;
  /** Makes the button ignore double taps. Set this if the button pays or signs something. */
  isGuarded?: boolean;
};

/** A full screen for choosing a debit card. */
export function PaymentMethodsContainer({
  ctaText,
  callback,
  hideTitle = false,
  error = '',
  isLoading = false,
  isGuarded,
}: PaymentMethodsContainerProps) {
  const fetchFailure = useFailure('debitCards');
  const ownError = useOwnError();
  const choice = useCardChoice();
  const dispatch = useDispatch();
  useOnOpening(() => dispatch(getCards()));

  const {cards, chosenCard} = choice;
  const failure = cards.length === 0 && fetchFailure;
  return (
    <ScreenWithFooter
      footer={
        <ExplainedButton
          error={ownError || error}
          isGuarded={isGuarded}
          isLoading={isLoading}
          onPress={() => chosenCard && callback(chosenCard)}
          reason={!chosenCard && translate('bill_payment_add_card')}
          text={ctaText}
        />
      }
      isLocked={isLoading}
    >
      {!hideTitle && <RepaymentHeader title={translate('make_payment_method_title')} />}
      {failure && <RetryNotice {...failure} onRetry={() => dispatch(getCards())} />}
      <DebitCardPaymentMethod addText={translate('add_payment_method')} choice={choice} />
    </ScreenWithFooter>
  );
}
