import {type RouteProp, useRoute} from '@react-navigation/native';
import {useDispatch} from 'react-redux';
import {useOnFocus} from '#/components/screens/useOnFocus';
import type {RouteParams} from '#/core/navigation';
import {updatePhoneNumber, updatePinRecoveryStart} from '../phone-verification/actions';

type CodeRoute = RouteProp<
  Pick<
    RouteParams,
    | 'MobileVerificationEntry'
    | 'AccountRecoveryMobileVerificationEntry'
    | 'AccountRecoveryNewPhoneVerification'
    | 'PhoneUpdateVerification'
  >
>;

/**
 * Returns the phone number that this screen's code was sent to. It is empty if a link has opened the screen.
 * Also stores this number whenever the user returns, because an abandoned recovery may have replaced it.
 */
export function usePhoneOfCode(): string {
  const {name, params} = useRoute<CodeRoute>();
  const phoneNumber = params?.phoneNumber ?? '';
  const isPinRecovery = name === 'AccountRecoveryMobileVerificationEntry';
  const dispatch = useDispatch();

  useOnFocus(() => {
    dispatch(updatePhoneNumber(phoneNumber));
    dispatch(updatePinRecoveryStart(isPinRecovery));
  });
  return phoneNumber;
}
