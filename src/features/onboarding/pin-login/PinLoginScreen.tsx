import {useEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {sendWhatsAppMessageOrEmail} from '#/components/buttons/contactSupport';
import {PinEntryScreen} from '#/components/pin/PinEntryScreen';
import {emitAnalyticEventAction} from '#/core/analytics';
import type {RootState} from '#/core/state';
import {prepareHome} from '#/features/home/prepareHomeSoon';
import {translate} from '#/localisation/i18n';
import {showAlert} from '#/platform/showAlert';
import {login, pinChanged} from './actions';

export function PinLoginScreen() {
  const pinCode = useSelector(({pinLogin}: RootState) => pinLogin.pinCode);
  const errorMessage = useSelector(({onboarding}: RootState) => onboarding.errorMessages.PinLogin);
  const isLoading = useSelector(({onboarding}: RootState) => onboarding.isAwaitingNetworkRequest);
  const dispatch = useDispatch();

  // Who went back in the middle of the PIN begins anew.
  useEffect(() => {
    dispatch(pinChanged(''));
  }, [dispatch]);

  // Home opens next, and is got ready while the PIN is typed.
  useEffect(() => {
    prepareHome();
  }, []);

  const submit = (pin: string) => {
    dispatch(emitAnalyticEventAction({name: 'LOGIN'}));
    dispatch(login(pin));
  };

  const reportKeyboardError = (error: unknown) => {
    const message = error instanceof Error ? error.message : String(error);
    const params = {error: JSON.stringify(message)};
    dispatch(emitAnalyticEventAction({name: 'PIN_LOGIN_ERROR', params}));
  };

  const offerSupport = () =>
    showAlert({
      title: translate('pin_entry_forgot_pin'),
      buttons: [
        {text: translate('ui_cancel'), style: 'cancel'},
        {
          text: translate('onboarding_account_recovery_support'),
          onPress: () => sendWhatsAppMessageOrEmail(),
        },
      ],
    });

  return (
    <PinEntryScreen
      description={translate('onboarding_enter_pin')}
      disabled={isLoading}
      errorMessage={errorMessage}
      forgotPress={offerSupport}
      forgotVisible
      handleError={reportKeyboardError}
      isLoading={isLoading}
      onChange={pin => dispatch(pinChanged(pin))}
      onPinEntryComplete={submit}
      pinCode={pinCode}
    />
  );
}
