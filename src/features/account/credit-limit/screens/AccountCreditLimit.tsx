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

/** The user's credit: how much is available, how the limit has grown, and how it could grow further. */
export function AccountCreditLimit() {
  const {details, errorMessages} = useSelector(({account}: RootState) => account);
  const appTheme = useSelector(getAppTheme);
  const dispatch = useDispatch();
  const fetchDetails = () => dispatch(getAccountDetails());

  // Refetch the amounts, because a purchase or a payment may have changed them.
  useOnFocus(() => details && fetchDetails());

  return (
    <AccountPart part={details?.creditContainer?.breakdown} record="details">
      {({total, directLoan}) => (
        <ScrollView
          alwaysBounceVertical={false}
          contentContainerStyle={styles.content}
          showsVerticalScrollIndicator={false}
          // Lets the arrow keys scroll this screen, because no other element on it takes the focus.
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
