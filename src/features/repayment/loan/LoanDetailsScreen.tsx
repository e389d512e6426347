import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import type {LoanDetails, LoanList} from '#/api/types/loans';
import {CardContainerWithCta} from '#/components/cards/CardContainerWithCta';
import {DirectionalContainerWithLeftSideline} from '#/components/cards/DirectionalContainerWithLeftSideline';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {TavuDivider} from '#/components/cards/TavuDivider';
import {WrappingRow} from '#/components/cards/WrappingRow';
import {LateFeesContainer} from '#/components/checkout/LateFeesContainer';
import {FadingPlaceholder} from '#/components/messages/FadingPlaceholder';
import {SafeAreaViewWithError} from '#/components/messages/SafeAreaViewWithError';
import {CopyTextComponent} from '#/components/text/CopyTextComponent';
import {RepaymentHeader} from '#/components/text/RepaymentHeader';
import {textStyles} from '#/components/text/textStyles';
import {navigate} from '#/core/navigation';
import {getLoanDetails} from '#/credit/actions';
import {getRepayment} from '#/credit/selectors';
import {translate} from '#/localisation/i18n';
import {Icon} from '#/svg/Icon';
import {customColors, spacing} from '#/theme/theme';
import {RepaymentSection} from '../components/RepaymentSection';
import {LoanDetailsOverviewContainer} from './LoanDetailsOverviewContainer';
import {NoLoan} from './NoLoan';
import {OrderStatusContainer} from './OrderStatusContainer';
import {PaymentRowsContainer} from './PaymentRowsContainer';
import {useOrder} from './useOrder';

/** The details of the loan that the user has opened last. */
export function LoanDetailsScreen() {
  const {errorMessage, loanDetails, selectedLoanUuid} = useSelector(getRepayment);
  return loanDetails ? (
    <SafeAreaViewWithError errorMessage={errorMessage}>
      <ScrollView contentContainerStyle={styles.content} key={selectedLoanUuid}>
        <Loan details={loanDetails} />
      </ScrollView>
    </SafeAreaViewWithError>
  ) : (
    <NoLoan />
  );
}

function Loan({details}: {details: LoanDetails}) {
  const {confirmationReference, overview, paymentSchedule} = details;
  const {isLoading, order} = useOrder(overview.marketplaceCartId);
  return (
    <>
      <LoanDetailsOverviewContainer
        isMarketplace={isLoading || order !== null}
        marketplaceLoanDetails={order}
        overview={overview}
      />
      {isLoading && <FadingPlaceholder style={styles.order} />}
      {order && <OrderStatusContainer {...order} orderCreatedAt={order.purchasedAt} />}
      <PaymentRowsContainer
        isLoanProcessing={overview.isProcessing}
        scheduledPayments={paymentSchedule.payments}
      />
      <View style={styles.section}>
        <LoanCards overview={overview} />
        {confirmationReference?.reference && (
          <ElevatedContainer customStyles={styles.reference}>
            <WrappingRow end={<CopyTextComponent text={confirmationReference.reference} />}>
              <Text style={textStyles.body}>{translate('transaction_code')}</Text>
            </WrappingRow>
          </ElevatedContainer>
        )}
      </View>
      <TavuDivider />
      {overview.refinancedLoans && <RefinancedLoans loans={overview.refinancedLoans} />}
      <ExtraInformation details={details} />
    </>
  );
}

function LoanCards({overview: {cardDetails, virtualCardDetails}}: Pick<LoanDetails, 'overview'>) {
  return (
    <>
      {cardDetails && (
        <CardContainerWithCta
          cardDetails={cardDetails}
          ctaText={translate('loan_details_change_card')}
          onPress={() => navigate({routeName: 'ChangeLoanCard'})}
          title={translate('repayment_payment_method')}
        />
      )}
      {virtualCardDetails && (
        <CardContainerWithCta
          cardDetails={{lastFour: virtualCardDetails.cardNumber.slice(-4), brand: 'Tavu'}}
          ctaText={translate('loan_details_vc_cta')}
          inStore={virtualCardDetails.isInStoreTTP}
          onPress={() => navigate({routeName: 'VirtualCardDetails'})}
          title={translate('loan_details_vc_title')}
        />
      )}
    </>
  );
}

function RefinancedLoans({loans}: {loans: LoanList}) {
  const {isAwaitingNetworkRequest} = useSelector(getRepayment);
  const dispatch = useDispatch();
  return (
    <View style={styles.section}>
      <RepaymentHeader title={translate('loanDetails_refinancedBreakdown_title')} />
      <RepaymentSection
        activeLoans={loans}
        loading={isAwaitingNetworkRequest}
        onClick={loanUuid => dispatch(getLoanDetails(loanUuid))}
      />
    </View>
  );
}

const STATUSES_WITH_CONTRACT = ['ACTIVE', 'PAID'];

function ExtraInformation({details: {lateFeeContainer, overview}}: {details: LoanDetails}) {
  return (
    <View style={styles.section}>
      <RepaymentHeader title={translate('loan_details_extra_info')} />
      {STATUSES_WITH_CONTRACT.includes(overview.loanStatus) && (
        <DirectionalContainerWithLeftSideline
          leftSidelineElement={<Icon color={customColors.tavuBlue} name="document" size={24} />}
          middleText={translate('loan_contract_screen')}
          onPress={() => navigate({routeName: 'LoanContract'})}
        />
      )}
      {lateFeeContainer && <LateFeesContainer container={lateFeeContainer} />}
    </View>
  );
}

const styles = StyleSheet.create({
  content: {gap: spacing.spacing3x, padding: spacing.gutter, paddingBottom: spacing.spacing5x},
  order: {height: 176, borderRadius: spacing.spacing1x},
  reference: {paddingVertical: spacing.spacingHalfx},
  section: {gap: spacing.spacingOneAndHalfx},
});
