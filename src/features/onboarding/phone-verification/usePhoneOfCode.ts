import {type RouteProp, useFocusEffect, useRoute} from '@react-navigation/native';
import {useCallback} from 'react';
import {useDispatch} from 'react-redux';
import type {RouteParams} from '#/core/navigation';
import {updatePhoneNumber, updatePinRecoveryStart} from './actions';

type CodeRoute = RouteProp<
  Pick<RouteParams, 'MobileVerificationEntry' | 'AccountRecoveryMobileVerificationEntry'>
>;

/**
 * The number to which the code was sent that the screen asks for. Who comes back to the screen has it
 * again: a recovery that was broken off further on may have asked for another.
 */
export function usePhoneOfCode(): string {
  const {name, params} = useRoute<CodeRoute>();
  const {phoneNumber} = params;
  const isPinRecovery = name === 'AccountRecoveryMobileVerificationEntry';
  const dispatch = useDispatch();

  useFocusEffect(
    useCallback(() => {
      dispatch(updatePhoneNumber(phoneNumber));
      dispatch(updatePinRecoveryStart(isPinRecovery));
    }, [dispatch, phoneNumber, isPinRecovery]),
  );
  return phoneNumber;
}
