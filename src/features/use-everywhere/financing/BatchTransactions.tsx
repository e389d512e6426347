import {StyleSheet, Text, View} from 'react-native';
import {useDispatch} from 'react-redux';
import {TextButton} from '#/components/buttons/TextButton';
import {SelectionContainer} from '#/components/cards/SelectionContainer';
import {CheckoutStepContainer} from '#/components/checkout/CheckoutStepContainer';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {formatAmount} from '#/localisation/money';
import {spacing} from '#/theme/theme';
import {addBatchTransaction, removeBatchTransaction} from '../actions';
import type {BatchFinancingState} from '../reducer';

/** Lets the user select the purchases of a statement that they want to pay in instalments. */
export function BatchTransactions({
  batch: {transactions, selectedTransactions},
}: {
  batch: BatchFinancingState;
}) {
  const dispatch = useDispatch();
  return (
    <CheckoutStepContainer>
      <View style={styles.header}>
        <Text style={[textStyles.title, styles.title]}>
          {translate('use_everywhere_select_finance')}
        </Text>
        <TextButton
          contentStyle={styles.all}
          isSmall
          onPress={() => {
            for (const transaction of transactions) {
              dispatch(addBatchTransaction(transaction));
            }
          }}
          text={translate('use_everywhere_select_all')}
        />
      </View>
      {transactions.map(transaction => (
        <SelectionContainer
          key={transaction.uuid}
          leftHandSubitle={transaction.title}
          leftHandTitle={transaction.date}
          onSelect={() => dispatch(addBatchTransaction(transaction))}
          onUnselect={() => dispatch(removeBatchTransaction(transaction))}
          rightHandText={formatAmount(transaction.amount.amountE5)}
          selected={selectedTransactions.includes(transaction)}
          uuid={transaction.uuid}
        />
      ))}
    </CheckoutStepContainer>
  );
}

const styles = StyleSheet.create({
  header: {flexDirection: 'row', alignItems: 'center', gap: spacing.spacing1x},
  title: {flex: 1},
  all: {paddingHorizontal: 0},
});
