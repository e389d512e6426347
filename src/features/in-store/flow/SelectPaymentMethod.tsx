import {StyleSheet, Text, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import type {PaymentCard} from '#/api/types/payments';
import {StepProgress} from '#/components/checkout/StepProgress';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import {textStyles} from '#/components/text/textStyles';
import {navigate, type RouteParams} from '#/core/navigation';
import {PaymentMethodsContainer} from '#/credit/cards/PaymentMethodsContainer';
import {explainCard} from '#/credit/isCardRequired';
import {translate} from '#/localisation/i18n';
import {attribution} from '#/platform/attribution';
import {colors, spacing} from '#/theme/theme';
import {setSelectedDebitCard} from '../ott/actions';
import {getOtt} from '../ott/selectors';
import {useFlowError} from './useFlowError';

type SelectPaymentMethodProps = {route: {params?: RouteParams['SetOTTLoanCard']}};

/** Lets the user select the debit card that the chosen plan charges. */
export function SelectPaymentMethod({route}: SelectPaymentMethodProps) {
  const {isAwaitingNetworkRequest, loanPlan, merchantUuid} = useSelector(getOtt);
  const errorMessage = useFlowError();
  const dispatch = useDispatch();

  function choose(card: PaymentCard) {
    dispatch(setSelectedDebitCard(card));
    attribution.logEvent('begin_checkout', {data: {merchant: merchantUuid, type: 'ott'}});
    navigate({
      routeName: 'OTTLoanConfirmation',
      params: {inStore: route.params?.inStore ?? false},
    });
  }

  return (
    <View style={styles.screen}>
      <StepProgress stepNumber={4} />
      <View style={styles.texts}>
        <ScreenTitle>{loanPlan?.title}</ScreenTitle>
        <Text style={textStyles.body}>{explainCard(loanPlan)}</Text>
      </View>
      <PaymentMethodsContainer
        callback={choose}
        ctaText={translate('ott_select_payment_method_cta')}
        error={errorMessage}
        hideTitle
        isLoading={isAwaitingNetworkRequest}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: colors.background},
  texts: {
    gap: spacing.spacing1x,
    paddingHorizontal: spacing.gutter,
    paddingTop: spacing.spacing2x,
  },
});
