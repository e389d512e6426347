import {useEffect, useEffectEvent, useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {emitAnalyticEventAction} from '#/core/analytics';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {watchLocationPermission} from '#/platform/locationPermission';
import {openAppSettings} from '#/platform/openAppSettings';
import {showAlert} from '#/platform/showAlert';
import {watchPosition} from '#/platform/watchPosition';

/**
 * Returns the text and the handler of the button that requests the location. After a denied permission, the
 * button opens the phone's settings, because the phone doesn't ask again. `onAvailable` is called once the
 * location is available, so that the user needn't press the button again.
 */
export function useLocationButton(
  failure: string | null | undefined,
  locationRequest: {text: string; onPress: () => void; onAvailable: () => void},
): {text: string; onPress: () => void} {
  const isRefused = useSelector(({signup}: RootState) => signup.isLocationRefused);
  const [hasSeenSettings, setHasSeenSettings] = useState(false);
  const dispatch = useDispatch();

  const onAvailable = useEffectEvent(() => {
    setHasSeenSettings(false);
    locationRequest.onAvailable();
  });
  useEffect(() => {
    if (failure) {
      const watch = isRefused ? watchLocationPermission : watchPosition;
      return watch(() => onAvailable());
    }
  }, [failure, isRefused]);

  if (!failure || !isRefused || hasSeenSettings) {
    const press = () => {
      setHasSeenSettings(false);
      locationRequest.onPress();
    };
    return {
      text: failure && !isRefused ? translate('ui_retry') : locationRequest.text,
      onPress: press,
    };
  }
  const openSettings = () => {
    setHasSeenSettings(true);
    dispatch(emitAnalyticEventAction({name: 'LOCATION_SETTINGS_OPENED'}));
    openAppSettings().catch(() => showAlert({title: translate('location_settings_help')}));
  };
  return {text: translate('identity_verification_settings_cta'), onPress: openSettings};
}
