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
 * The number that the screen's code was sent to. It is set again whenever the user returns, since
 * an abandoned recovery may have requested a code for another number. Empty if a link has opened the
 * screen, and no code was sent.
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
