import {ScrollView, StyleSheet} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {RetryNotice} from '#/components/messages/RetryNotice';
import {useOnFocus} from '#/components/screens/useOnFocus';
import type {RootState} from '#/core/state';
import {spacing} from '#/theme/theme';
import {getAccountDetails} from '../../actions';
import {AccountPart} from '../../components/AccountPart';
import {getAppTheme} from '../../selectors';
import {CreditProjections} from '../components/CreditProjections';
import {FullCreditLimitsContainer} from '../components/FullCreditLimitsContainer';

/** A person's credit: what is left of it, how it has grown, and how it could go on. */
export function AccountCreditLimit() {
  const {details, errorMessages} = useSelector(({account}: RootState) => account);
  const appTheme = useSelector(getAppTheme);
  const dispatch = useDispatch();
  const fetchDetails = () => dispatch(getAccountDetails());

  // A purchase or a payment may have changed the amounts since they came.
  useOnFocus(() => details && fetchDetails());

  return (
    <AccountPart part={details?.creditContainer?.breakdown} record="details">
      {({total, directLoan}) => (
        <ScrollView
          alwaysBounceVertical={false}
          contentContainerStyle={styles.content}
          showsVerticalScrollIndicator={false}
          // Nothing on it takes the focus, so this lets the arrow keys scroll.
          tabIndex={0}
        >
          {errorMessages.details && (
            <RetryNotice message={errorMessages.details} onRetry={fetchDetails} />
          )}
          <FullCreditLimitsContainer appTheme={appTheme} breakdown={total} />
          <FullCreditLimitsContainer appTheme={appTheme} breakdown={directLoan} />
          <CreditProjections appTheme={appTheme} />
        </ScrollView>
      )}
    </AccountPart>
  );
}

const styles = StyleSheet.create({
  content: {gap: spacing.spacing3x, padding: spacing.gutter},
});
