import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import type {CardTransactionDetails} from '#/api/types/useEverywhere';
import {FlatButton} from '#/components/buttons/FlatButton';
import {BreakdownRow} from '#/components/checkout/BreakdownRow';
import {CheckoutStepContainer} from '#/components/checkout/CheckoutStepContainer';
import {PlaceholderScreen} from '#/components/screens/PlaceholderScreen';
import {SafeScreen} from '#/components/screens/SafeScreen';
import {ScreenFooter} from '#/components/screens/ScreenFooter';
import {ActionComponent} from '#/components/serverActions';
import {readableBlue, readableColor} from '#/components/text/readableColor';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {RoundIcon} from '#/svg/RoundIcon';
import {customColors, spacing} from '#/theme/theme';
import {getLoanDetails, getPaymentOptions, getTransactionDetails} from '../actions';
import {getUseEverywhere} from '../selectors';
import {useFetchError} from '../useFetchError';
import {useIsBusyWith} from '../useIsBusyWith';
import {GrayContainerWithTitleAndDescription} from './GrayContainerWithTitleAndDescription';
import {NothingOpen} from './NothingOpen';

const PART_HEIGHTS = [64, 56, 56, 56, 56];

export function UseEverywhereTransactionDetailsScreen() {
  const {selectedTransaction, selectedTransactionUuid} = useSelector(getUseEverywhere);
  const isLoading = useIsBusyWith(getTransactionDetails);
  const fetchError = useFetchError();
  const dispatch = useDispatch();
  const load = () =>
    selectedTransactionUuid && dispatch(getTransactionDetails(selectedTransactionUuid));
  if (selectedTransaction) {
    return <TransactionDetails transaction={selectedTransaction} />;
  }
  return isLoading || selectedTransactionUuid ? (
    <PlaceholderScreen failure={!isLoading && fetchError} heights={PART_HEIGHTS} onRetry={load} />
  ) : (
    <NothingOpen />
  );
}

function TransactionDetails({transaction}: {transaction: CardTransactionDetails}) {
  const {amount, breakdown, cardLastFour, cta, description, isVoided, merchantDetails, status} =
    transaction;
  const isLoading = useIsBusyWith(getPaymentOptions, getLoanDetails);
  const isPending = status.value === 'PENDING';
  const isDiscounted = breakdown && breakdown.originalAmount.value !== breakdown.finalAmount.value;
  return (
    <SafeScreen>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.head}>
          <ScreenTitle>{merchantDetails?.name?.value}</ScreenTitle>
          <Text
            style={[
              textStyles.figure,
              (isPending || isVoided) && styles.gray,
              isVoided && styles.struck,
            ]}
          >
            {amount.displayValue}
          </Text>
        </View>
        <View style={styles.row}>
          <RoundIcon
            color={isPending ? customColors.tavuLightGray : customColors.tavuLightBlue}
            iconColor={isPending ? customColors.secondaryText : readableBlue}
            name={isPending ? 'hourglass' : 'check'}
            size={40}
          />
          <View>
            <Text style={textStyles.caption}>{status.label}</Text>
            <Text style={textStyles.bold}>
              {translate(
                isPending
                  ? 'use_everywhere_purchase_status_pending'
                  : 'use_everywhere_purchase_status_approved',
              )}
            </Text>
          </View>
        </View>
        {isDiscounted && (
          <CheckoutStepContainer>
            <Text style={textStyles.title}>{breakdown.containerTitle}</Text>
            <BreakdownRow {...breakdown.originalAmount} strikeThroughValue />
            <BreakdownRow
              isBlue
              label={breakdown.appliedDiscount.label}
              value={`-${breakdown.appliedDiscount.value}`}
            />
            <BreakdownRow {...breakdown.finalAmount} isTotal />
          </CheckoutStepContainer>
        )}
        <GrayContainerWithTitleAndDescription text={description} />
        {merchantDetails?.type && (
          <View style={styles.row}>
            <GrayContainerWithTitleAndDescription text={merchantDetails.type} />
            {cardLastFour && <GrayContainerWithTitleAndDescription text={cardLastFour} />}
          </View>
        )}
        {merchantDetails?.address && (
          <GrayContainerWithTitleAndDescription text={merchantDetails.address} />
        )}
        <GrayContainerWithTitleAndDescription text={transaction.transactionId} />
      </ScrollView>
      {cta && (
        <ScreenFooter>
          <ActionComponent action={cta}>
            {start => (
              <FlatButton
                disabled={isLoading}
                loading={isLoading}
                mode={cta.type === 'FINANCE_USE_EVERYWHERE_TXN' ? 'contained' : 'outlined'}
                onPress={start}
                text={cta.label ?? ''}
              />
            )}
          </ActionComponent>
        </ScreenFooter>
      )}
    </SafeScreen>
  );
}

const styles = StyleSheet.create({
  content: {gap: spacing.spacingOneAndHalfx, padding: spacing.gutter},
  head: {gap: spacing.spacingHalfx},
  gray: {color: readableColor(customColors.tavuGray)},
  struck: {textDecorationLine: 'line-through'},
  row: {flexDirection: 'row', alignItems: 'center', gap: spacing.spacingOneAndHalfx},
});
