import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {ExplainedButton} from '#/components/buttons/ExplainedButton';
import {useFormLock} from '#/components/fields/FormLock';
import {ErrorScreen} from '#/components/messages/ErrorScreen';
import {ScreenWithFooter} from '#/components/screens/ScreenWithFooter';
import {textStyles} from '#/components/text/textStyles';
import {getCurrentScreen} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {createCard, setErrorMessage} from '#/credit/actions';
import {useOwnError} from '#/credit/cards/useOwnError';
import {translate} from '#/localisation/i18n';
import {CardField, type CardFieldProps} from '#/platform/CardField';
import {cardPayments} from '#/platform/cardPayments';
import {getCardErrorMessage} from './getCardErrorMessage';

/** Adds a debit card. The card number only goes to the payment service, which returns an id for it. */
export function AddPaymentMethodScreen() {
  const isSavingCard = useSelector(({repayment}: RootState) => repayment.isSavingCard);
  const error = useOwnError();
  const [isComplete, setIsComplete] = useState(false);
  const [isSendingCard, setIsSendingCard] = useState(false);
  const isLoading = isSendingCard || isSavingCard;
  const dispatch = useDispatch();

  async function addCard() {
    setIsSendingCard(true);
    const {error: cardError, paymentMethod} = await cardPayments.createPaymentMethod();
    setIsSendingCard(false);
    if (getCurrentScreen()?.name !== 'AddPaymentMethod') {
      return;
    }
    if (paymentMethod) {
      dispatch(createCard({paymentMethodId: paymentMethod.id}));
    } else {
      dispatch(setErrorMessage(getCardErrorMessage(cardError)));
    }
  }

  if (!cardPayments.isAvailable) {
    return <ErrorScreen errorMessage={translate('card_payments_none')} />;
  }
  return (
    <ScreenWithFooter
      footer={
        <ExplainedButton
          error={error}
          isLoading={isLoading}
          onPress={addCard}
          reason={!isComplete && translate('card_incomplete')}
          text={translate('repayment_payment_add_debit_card')}
        />
      }
      isLocked={isLoading}
    >
      <LockableCardField onChange={setIsComplete} />
      <Text style={textStyles.body}>{translate('add_debit_card_explanation')}</Text>
    </ScreenWithFooter>
  );
}

/** The card field, which belongs to the payment service, so it must be locked separately. */
function LockableCardField({onChange}: Pick<CardFieldProps, 'onChange'>) {
  const {isLocked, isGrey} = useFormLock();
  return (
    <View style={isGrey && styles.locked}>
      <CardField
        isLocked={isLocked}
        label={translate('repayment_payment_add_debit_card')}
        onChange={onChange}
      />
    </View>
  );
}

const styles = StyleSheet.create({locked: {opacity: 0.5}});
