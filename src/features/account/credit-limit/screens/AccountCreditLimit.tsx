import {ScrollView, StyleSheet} from 'react-native';
import {useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {spacing} from '#/theme/theme';
import {AccountPart} from '../../components/AccountPart';
import {getAppTheme} from '../../selectors';
import {CreditProjections} from '../components/CreditProjections';
import {FullCreditLimitsContainer} from '../components/FullCreditLimitsContainer';

/** The user's credit: how much is available, how the limit has grown, and how it could grow further. */
export function AccountCreditLimit() {
  const {details} = useSelector(({account}: RootState) => account);
  const appTheme = useSelector(getAppTheme);
  return (
    <AccountPart part={details?.creditContainer?.breakdown} record="accountDetails">
      {({total, directLoan}) => (
        <ScrollView
          alwaysBounceVertical={false}
          contentContainerStyle={styles.content}
          showsVerticalScrollIndicator={false}
          // Lets the arrow keys scroll this screen, because no other element on it takes the focus.
          tabIndex={0}
        >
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
