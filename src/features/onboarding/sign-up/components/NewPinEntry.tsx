import {useDispatch, useSelector} from 'react-redux';
import {PinEntryScreen} from '#/components/pin/PinEntryScreen';
import type {PinEntryProps} from '#/components/pin/pinKeys';
import {emitAnalyticEventAction, type PlainEventName} from '#/core/analytics';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {useEmptyPinOnReturn} from '../../useEmptyPinOnReturn';
import {submitSignupStep, type updatedFirstPin} from '../actions';

interface NewPinEntryProps
  extends Pick<PinEntryProps, 'pinCode' | 'description' | 'errorMessage' | 'isLoading'> {
  /** Keeps the digits typed so far. */
  updatePin: typeof updatedFirstPin;
  /** Reported with the last digit. */
  analyticEventName: PlainEventName;
}

/** Where new users choose their PIN. */
export function NewPinEntry({updatePin, analyticEventName, ...pin}: NewPinEntryProps) {
  const name = useSelector(({signup}: RootState) => signup.curpDetails.name);
  const dispatch = useDispatch();

  useEmptyPinOnReturn(updatePin);

  const submit = () => {
    dispatch(emitAnalyticEventAction({name: analyticEventName}));
    dispatch(submitSignupStep());
  };

  return (
    <PinEntryScreen
      {...pin}
      disabled={pin.isLoading}
      onChange={digits => dispatch(updatePin(digits))}
      onPinEntryComplete={submit}
      showHeaderDivider
      title={translate('signup_pin_header', {userName: name?.trim()})}
    />
  );
}
