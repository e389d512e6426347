import {ScrollView, StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {BillBreakdownV2} from '#/components/checkout/BillBreakdownV2';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';
import {NoAccountPart} from '../../components/NoAccountPart';
import {confirmVipPlusLoanAction} from '../actions';
import {BottomSheetWithLinearGradientCta} from '../components/BottomSheetWithLinearGradientCta';
import {CheckoutStepWithValues} from '../components/CheckoutStepWithValues';
import {getIsSubscribed, getVipPlus} from '../selectors';

/** The screen on which the user confirms the loan that pays for VIP Plus. */
export function CreateLoanScreen() {
  const {createLoanResponse: loanInfo, isLoading} = useSelector(getVipPlus);
  const isSubscribed = useSelector(getIsSubscribed);
  const dispatch = useDispatch();
  if (!loanInfo) {
    return <NoAccountPart />;
  }
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <CheckoutStepWithValues
          leftSideTitle={translate('vip_plus_subscription')}
          leftSideValue={translate('vip_plus_tavu')}
          rightSideTitle={translate('vip_plus_duration')}
          rightSideValue={translate('vip_plus_duration_value')}
        />
        <CheckoutStepWithValues
          leftSideTitle={translate('vip_plus_cost')}
          leftSideValue={translate('vip_plus_cost_value')}
        />
        <BillBreakdownV2 lineItems={loanInfo.breakdown} loanInfo={loanInfo} />
      </ScrollView>
      {/* A user who has already subscribed can't confirm the loan again. */}
      {(isLoading || !isSubscribed) && (
        <BottomSheetWithLinearGradientCta
          ctaLabel={translate('vip_plus_confirm_loan')}
          isGuarded
          isLoading={isLoading}
          onPress={() => dispatch(confirmVipPlusLoanAction(loanInfo.loanUuid))}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1},
  content: {gap: spacing.spacing2x, padding: spacing.gutter},
});
