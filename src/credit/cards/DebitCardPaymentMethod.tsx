import {StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';
import type {PaymentCard} from '#/api/types/payments';
import {TextButton} from '#/components/buttons/TextButton';
import {getPaymentMethodIcon} from '#/components/cards/getPaymentMethodIcon';
import {nameCard} from '#/components/cards/nameCard';
import {PaymentMethodDisplay} from '#/components/cards/PaymentMethodDisplay';
import {askFirst} from '#/components/messages/askFirst';
import {PlaceholderRows} from '#/components/messages/PlaceholderRows';
import {navigate} from '#/core/navigation';
import {useFailure, useIsFetching} from '#/core/useIsFetching';
import {disablePaymentMethod} from '#/credit/actions';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';
import {ChoiceCard} from './ChoiceCard';
import type {CardChoice} from './useCardChoice';

type DebitCardPaymentMethodProps = {choice: CardChoice; addText?: string};

/** Lets the user choose a saved card or add another. */
export function DebitCardPaymentMethod({
  choice,
  addText = translate('repayment_payment_add_debit_card'),
}: DebitCardPaymentMethodProps) {
  const dispatch = useDispatch();
  const confirmRemoval = ({uuid}: PaymentCard) =>
    askFirst({
      title: translate('make_payment_remove_title'),
      message: translate('make_payment_remove_description'),
      cancelText: translate('account_no'),
      text: translate('account_yes'),
      onPress: () => dispatch(disablePaymentMethod(uuid)),
    });
  const isFetching = useIsFetching('debitCards');
  const hasFailed = useFailure('debitCards') !== undefined;
  const isLoadingCards = isFetching && !hasFailed && choice.cards.length === 0;
  return (
    <View style={styles.list}>
      {isLoadingCards && <PlaceholderRows heights={[64]} />}
      {choice.cards.length > 0 && (
        <View
          aria-label={translate('repayment_payment_method')}
          role="radiogroup"
          style={styles.list}
        >
          {choice.cards.map(card => (
            <ChoiceCard
              action={
                <TextButton
                  accessibilityLabel={`${translate('remove_payment_method')} ${nameCard(card)}`}
                  isSmall
                  onPress={() => confirmRemoval(card)}
                  text={translate('remove_payment_method')}
                />
              }
              isSelected={card === choice.chosenCard}
              key={card.uuid}
              onPress={() => choice.choose(card)}
            >
              <PaymentMethodDisplay
                hideBorder
                icon={getPaymentMethodIcon(card.brand)}
                title={translate('repayment_payment_method_debit_card')}
                value={nameCard(card)}
              />
            </ChoiceCard>
          ))}
        </View>
      )}
      <TextButton
        icon="plus"
        onPress={() => navigate({routeName: 'AddPaymentMethod'})}
        style={styles.add}
        text={addText}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: {gap: spacing.spacingOneAndHalfx},
  // Move the button left by its padding, so that its text is aligned with the cards.
  add: {alignSelf: 'flex-start', marginLeft: -spacing.spacing2x},
});
