import {useState} from 'react';
import {StyleSheet, Text} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {ModalScrollView} from '#/components/checkout/ModalScrollView';
import {PaymentPlanSelection} from '#/components/checkout/PaymentPlanSelection';
import {StepButtons} from '#/components/checkout/StepButtons';
import {useOnOpening} from '#/components/screens/useOnOpening';
import {textStyles} from '#/components/text/textStyles';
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

  function pick(planUuid: string) {
    setPickedUuid(planUuid);
    dispatch(setSelectedPaymentOption(paymentOptions.find(({uuid}) => uuid === planUuid)));
  }

  return (
    <ModalScrollView
      containerStyle={styles.content}
      footer={
        <StepButtons
          disableCTA={!isOffered}
          errorMessage={errorMessage}
          isAwaitingNetworkRequest={isLoading}
          onNext={() => dispatch(createLoan({inStore}))}
        />
      }
      isLocked={isAwaitingNetworkRequest}
      stepNumber={2}
    >
      <PaymentPlanSelection
        onEditAmount={() => navigate({routeName: 'OTTAmountEntry', params: {inStore}})}
        onSelectedOption={pick}
        orderAmount={orderAmount}
        paymentOptions={paymentOptions}
        selectedOption={pickedUuid}
      />
      {paymentOptions.length === 0 && !isLoading && (
        <Text style={textStyles.body}>{translate('ott_plans_missing')}</Text>
      )}
    </ModalScrollView>
  );
}

const styles = StyleSheet.create({content: {justifyContent: 'flex-start'}});
