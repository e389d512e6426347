import {StyleSheet, Text, View} from 'react-native';
import type {LoanOverview} from '#/api/types/loans';
import {BadgeFrame} from '#/components/badges/BadgeFrame';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {AmountOverviewLabelValuePair} from '#/components/checkout/AmountOverviewLabelValuePair';
import {ProductHeader} from '#/components/checkout/ProductHeader';
import {ProgressBarTavu} from '#/components/headers/ProgressBarTavu';
import {textStyles} from '#/components/text/textStyles';
import type {MarketplaceLoanDetails} from '#/credit/actions';
import {customColors, spacing} from '#/theme/theme';
import {getLoanStatusAndColors} from '../components/getLoanStatusAndColors';
import {MarketplaceProductHeader} from './MarketplaceProductHeader';

type LoanDetailsOverviewContainerProps = {
  overview: LoanOverview;
  /** Whether the loan has paid for a marketplace order. The order itself may still be loading. */
  isMarketplace: boolean;
  marketplaceLoanDetails: MarketplaceLoanDetails | null;
};

/** The purchase, the status and the remaining amount of a loan. */
export function LoanDetailsOverviewContainer({
  overview,
  isMarketplace,
  marketplaceLoanDetails,
}: LoanDetailsOverviewContainerProps) {
  const {amount, balance, feesAndTaxes, isProcessing, lateInterestBadge, processingLabel} =
    overview;
  return (
    <ElevatedContainer customStyles={styles.card}>
      <LoanStatusBadge overview={overview} />
      {isMarketplace ? (
        <MarketplaceProductHeader order={marketplaceLoanDetails} />
      ) : (
        <ProductHeader
          amountValue={overview.amountValue}
          date={overview.dateValue ?? ''}
          productIcon={overview.appProductIcon}
          title={overview.title}
        />
      )}
      {processingLabel && !isMarketplace ? (
        <Text style={styles.processing}>{processingLabel}</Text>
      ) : (
        <View style={styles.amounts}>
          <AmountOverviewLabelValuePair pair={amount} />
          <AmountOverviewLabelValuePair pair={feesAndTaxes} />
          <AmountOverviewLabelValuePair highlightValue isProcessing={isProcessing} pair={balance} />
        </View>
      )}
      <ProgressBarTavu customStyle={styles.progress} progress={overview.repaymentPercentage} />
      {lateInterestBadge && (
        <View style={styles.lateInterest}>
          <Text style={textStyles.bold}>{lateInterestBadge.title}</Text>
          <Text style={textStyles.caption}>{lateInterestBadge.subtitle}</Text>
        </View>
      )}
    </ElevatedContainer>
  );
}

function LoanStatusBadge({overview}: {overview: LoanOverview}) {
  const {backgroundColor, color, label} = getLoanStatusAndColors(
    overview.loanStatus,
    overview.isOverdue,
    overview.isProcessing,
    overview.wasPaidWithRefinancingPlan ?? false,
  );
  return label ? (
    <BadgeFrame style={{backgroundColor}}>
      <Text style={[textStyles.badge, {color}]}>{label}</Text>
    </BadgeFrame>
  ) : null;
}

const styles = StyleSheet.create({
  card: {gap: spacing.spacingOneAndHalfx},
  amounts: {gap: spacing.spacingHalfx},
  processing: {
    ...textStyles.body,
    padding: spacing.spacingOneAndHalfx,
    borderRadius: spacing.spacing1x,
    backgroundColor: customColors.tavuBackgroundBlue,
  },
  progress: {width: '100%'},
  lateInterest: {alignItems: 'flex-end'},
});
