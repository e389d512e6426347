import {useEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {PinEntryScreen} from '#/components/pin/PinEntryScreen';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {showAlert} from '#/platform/showAlert';
import {logout} from '#/session/auth/actions';
import {getAccountDetails, getHomeScreenSections} from '#/session/featureActions';
import {completedPinEntry, updatedPin} from './actions';

export function PinLockScreen() {
  const {errorMessage, isChecking, pinCode} = useSelector(({lockScreen}: RootState) => lockScreen);
  const dispatch = useDispatch();

  // Preload the home screen and the account while the user enters their PIN.
  useEffect(() => {
    dispatch(getHomeScreenSections(2));
    dispatch({...getAccountDetails(), meta: {isBackground: true}});
  }, [dispatch]);

  const offerLogout = () =>
    showAlert({
      title: translate('pin_entry_forgot_pin'),
      message: translate('pin_entry_logout_recover'),
      buttons: [
        {text: translate('ui_cancel'), style: 'cancel'},
        {text: translate('pin_entry_logout'), onPress: () => dispatch(logout())},
      ],
    });

  return (
    <PinEntryScreen
      description={translate('pin_entry_enter_pin')}
      errorMessage={errorMessage}
      pinCode={pinCode}
      isLoading={isChecking}
      forgotVisible
      forgotPress={offerLogout}
      onChange={pin => dispatch(updatedPin(pin))}
      onPinEntryComplete={pin => dispatch(completedPinEntry(pin))}
    />
  );
}
