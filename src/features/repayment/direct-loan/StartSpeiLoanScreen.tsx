import {useLayoutEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {EmptyState} from '#/components/messages/EmptyState';
import {ErrorScreen} from '#/components/messages/ErrorScreen';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {getDeviceLocationDetails} from '#/session/auth/actions';
import {colors} from '#/theme/theme';
import {PlaceholderScreen} from '../components/PlaceholderScreen';
import {getLoanOptions} from './actions';
import {LoanForm} from './LoanForm';
import {getDirectLoan} from './selectors';

/** Borrows cash. */
export function StartSpeiLoanScreen() {
  const {availableAmounts, errorMessage, isAwaitingNetworkRequest} = useSelector(getDirectLoan);
  const dispatch = useDispatch();
  useLayoutEffect(() => {
    dispatch(getLoanOptions());
    // The loan is asked for with the state of the device.
    dispatch(getDeviceLocationDetails());
  }, [dispatch]);

  if (availableAmounts.length > 0) {
    return <LoanForm />;
  }
  if (errorMessage) {
    return (
      <ErrorScreen
        canRetry
        errorMessage={errorMessage}
        onRetry={() => dispatch(getLoanOptions())}
      />
    );
  }
  return isAwaitingNetworkRequest ? (
    <PlaceholderScreen heights={[152, 52, 72]} />
  ) : (
    <View style={styles.empty}>
      <EmptyState
        actionText={translate('loan_none_open_action')}
        description={translate('cash_none_description')}
        onAction={() => navigate({routeName: 'Repayment'})}
        title={translate('cash_none')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  empty: {flex: 1, justifyContent: 'center', backgroundColor: colors.background},
});
