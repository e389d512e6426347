import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {ExplainedButton} from '#/components/buttons/ExplainedButton';
import {ModalScrollView} from '#/components/checkout/ModalScrollView';
import {PaymentPlanSelection} from '#/components/checkout/PaymentPlanSelection';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';
import {createLoan} from '../actions';
import {getUseEverywhere} from '../selectors';
import {NothingOpen} from '../transactions/NothingOpen';
import {useIsBusyWith} from '../useIsBusyWith';
import {useOwnError} from '../useOwnError';

/** The plans for one purchase. */
export function UseEverywherePlanSectionScreen() {
  const {paymentOptionsResponse} = useSelector(getUseEverywhere);
  const error = useOwnError();
  const isLoading = useIsBusyWith(createLoan);
  const [planUuid, setPlanUuid] = useState('');
  const dispatch = useDispatch();
  if (!paymentOptionsResponse) {
    return <NothingOpen />;
  }
  const {orderAmount = 0, paymentOptions} = paymentOptionsResponse;
  const plan = paymentOptions.find(({uuid}) => uuid === planUuid);
  return (
    <ModalScrollView
      containerStyle={styles.content}
      footer={
        <ExplainedButton
          error={error}
          isLoading={isLoading}
          onPress={() => plan && dispatch(createLoan(plan))}
          reason={!plan && translate('cash_choose_plan')}
          text={translate('direct_integration_continue_button')}
        />
      }
      isLocked={isLoading}
      stepNumber={2}
    >
      <ScreenTitle>{translate('ott_payment_plan_selection_title')}</ScreenTitle>
      <PaymentPlanSelection
        onSelectedOption={setPlanUuid}
        orderAmount={String(Math.round(orderAmount * 100))}
        paymentOptions={paymentOptions}
        selectedOption={planUuid}
      />
    </ModalScrollView>
  );
}

const styles = StyleSheet.create({
  content: {justifyContent: 'flex-start', gap: spacing.spacing2x},
});
