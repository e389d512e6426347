import {useDispatch, useSelector} from 'react-redux';
import {emitAnalyticEventAction, type PlainEventName} from '#/core/analytics';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {PinStep, type PinStepProps} from '../../components/PinStep';
import {submitSignupStep} from '../actions';

interface NewPinEntryProps extends Omit<PinStepProps, 'onPinEntryComplete'> {
  analyticEventName: PlainEventName;
}

export function NewPinEntry({analyticEventName, ...pin}: NewPinEntryProps) {
  const name = useSelector(({signup}: RootState) => signup.curpDetails.name);
  const dispatch = useDispatch();

  const submit = () => {
    dispatch(emitAnalyticEventAction({name: analyticEventName}));
    dispatch(submitSignupStep());
  };

  return (
    <PinStep
      {...pin}
      onPinEntryComplete={submit}
      showHeaderDivider
      title={translate('signup_pin_header', {userName: name?.trim()})}
    />
  );
}
