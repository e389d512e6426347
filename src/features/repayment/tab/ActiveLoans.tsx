import {StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';
import type {LoanList} from '#/api/types/loans';
import {RepaymentHeader} from '#/components/text/RepaymentHeader';
import {emitAnalyticEventAction} from '#/core/analytics';
import {getLoanDetails} from '#/credit/actions';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';
import {RepaymentSection} from '../components/RepaymentSection';

type ActiveLoansProps = {activeLoans: LoanList; isAwaitingNetworkRequest: boolean};

export function ActiveLoans({activeLoans, isAwaitingNetworkRequest}: ActiveLoansProps) {
  const dispatch = useDispatch();
  const open = (loanUuid: string) => {
    const params = {loan_uuid: loanUuid};
    dispatch(getLoanDetails(loanUuid));
    dispatch(emitAnalyticEventAction({name: 'REPAYMENT_ACTIVE_LOAN', params}));
  };
  return activeLoans.upcomingLoans.length > 0 ? (
    <View style={styles.section}>
      <RepaymentHeader title={translate('repayment_active_loans')} />
      <RepaymentSection
        activeLoans={activeLoans}
        loading={isAwaitingNetworkRequest}
        onClick={open}
      />
    </View>
  ) : null;
}

const styles = StyleSheet.create({section: {gap: spacing.spacing1x}});
