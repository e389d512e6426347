import {ScrollView, StyleSheet} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {RetryNotice} from '#/components/messages/RetryNotice';
import {useOnFocus} from '#/components/screens/useOnFocus';
import type {RootState} from '#/core/state';
import {colors, spacing} from '#/theme/theme';
import {getAccountDetails} from '../../actions';
import {AccountPart} from '../../components/AccountPart';
import {getAppTheme, getCreditContainer, getErrorMessageOf} from '../../selectors';
import {CreditProjections} from '../components/CreditProjections';
import {FullCreditLimitsContainer} from '../components/FullCreditLimitsContainer';

/** A person's credit: what is left of it, how it has grown, and how it could go on. */
export function AccountCreditLimit() {
  const breakdown = useSelector(getCreditContainer)?.breakdown;
  const hasDetails = useSelector(({account}: RootState) => account.details !== null);
  const failure = useSelector(getErrorMessageOf('details'));
  const appTheme = useSelector(getAppTheme);
  const dispatch = useDispatch();
  const fetchDetails = () => dispatch(getAccountDetails());

  // A purchase or a payment may have changed the amounts since they came.
  useOnFocus(() => hasDetails && fetchDetails());

  return (
    <AccountPart part={breakdown} record="details">
      {({total, directLoan}) => (
        <ScrollView
          alwaysBounceVertical={false}
          contentContainerStyle={styles.content}
          showsVerticalScrollIndicator={false}
          style={styles.screen}
          // Nothing on it takes the focus, so this lets the arrow keys scroll.
          tabIndex={0}
        >
          {failure && <RetryNotice message={failure} onRetry={fetchDetails} />}
          <FullCreditLimitsContainer appTheme={appTheme} breakdown={total} />
          <FullCreditLimitsContainer appTheme={appTheme} breakdown={directLoan} />
          <CreditProjections appTheme={appTheme} />
        </ScrollView>
      )}
    </AccountPart>
  );
}

const styles = StyleSheet.create({
  screen: {backgroundColor: colors.background},
  content: {gap: spacing.spacing3x, padding: spacing.gutter},
});
