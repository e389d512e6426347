import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {ModalScrollView} from '#/components/checkout/ModalScrollView';
import {PaymentPlanSelection} from '#/components/checkout/PaymentPlanSelection';
import {StepButtons} from '#/components/checkout/StepButtons';
import {EmptyState} from '#/components/messages/EmptyState';
import {useOnOpening} from '#/components/screens/useOnOpening';
import {navigate, type RouteParams} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {getDeviceLocationDetails} from '#/session/auth/actions';
import {createLoan, setSelectedPaymentOption} from '../ott/actions';
import {getOtt} from '../ott/selectors';
import {useFlowError} from './useFlowError';

type OTTPaymentSelectionScreenProps = {route: {params?: RouteParams['OTTPaymentSelection']}};

export function OTTPaymentSelectionScreen({route}: OTTPaymentSelectionScreenProps) {
  const inStore = route.params?.inStore ?? false;
  const {paymentOptions, orderAmount, isAwaitingNetworkRequest, isFetchingPlans} =
    useSelector(getOtt);
  const errorMessage = useFlowError();
  const dispatch = useDispatch();
  // Get the device's location now, because the request for the loan includes it.
  useOnOpening(() => dispatch(getDeviceLocationDetails()));

  const [pickedUuid, setPickedUuid] = useState('');
  const isOffered = paymentOptions.some(({uuid}) => uuid === pickedUuid);
  const isLoading = isAwaitingNetworkRequest || isFetchingPlans;
  // There are no plans if, for example, the user has changed the amount without confirming it.
  const hasNoPlans = paymentOptions.length === 0 && !isLoading;

  function pick(planUuid: string) {
    setPickedUuid(planUuid);
    dispatch(setSelectedPaymentOption(paymentOptions.find(({uuid}) => uuid === planUuid)));
  }

  const editAmount = () => navigate({routeName: 'OTTAmountEntry', params: {inStore}});

  return (
    <ModalScrollView
      containerStyle={hasNoPlans && styles.centered}
      footer={
        <StepButtons
          buttonText={hasNoPlans ? translate('ott_no_plans_change') : undefined}
          disableCTA={!isOffered && !hasNoPlans}
          errorMessage={errorMessage}
          isAwaitingNetworkRequest={isLoading}
          onNext={hasNoPlans ? editAmount : () => dispatch(createLoan({inStore}))}
        />
      }
      isLocked={isAwaitingNetworkRequest}
      stepNumber={2}
    >
      {hasNoPlans ? (
        <EmptyState
          description={translate('ott_plans_missing_description')}
          isScreen
          title={translate('ott_plans_missing')}
        />
      ) : (
        <PaymentPlanSelection
          isLoading={paymentOptions.length === 0}
          onEditAmount={editAmount}
          onSelectedOption={pick}
          orderAmount={orderAmount}
          paymentOptions={paymentOptions}
          selectedOption={pickedUuid}
        />
      )}
    </ModalScrollView>
  );
}

const styles = StyleSheet.create({centered: {justifyContent: 'center'}});
