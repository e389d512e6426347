import {StyleSheet, View} from 'react-native';
import type {CreditContainer} from '#/api/types/account';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import type {AppTheme} from '#/theme/theme';
import {AccountScreenSectionTitle} from '../components/AccountScreenSectionTitle';
import {AccountCreditContainer} from './AccountCreditContainer';
import {AccountTextButton} from './AccountTextButton';

type CreditSectionProps = {creditContainer: CreditContainer; appTheme: AppTheme};

export const CreditSection = (props: CreditSectionProps) => (
  <View>
    <View style={styles.header}>
      <AccountScreenSectionTitle title={translate('account_your_credit')} />
      <AccountTextButton
        onPress={() => navigate({routeName: 'AccountCreditLimit'})}
        text={translate('account_your_credit_see_all')}
      />
    </View>
    <AccountCreditContainer {...props} />
  </View>
);

const styles = StyleSheet.create({
  header: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
});
