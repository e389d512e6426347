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
 * The button that asks for the location. After a refusal the phone doesn't ask again, so it leads to
 * the phone's settings. Whoever allows it there, or is found late, needn't press anything more.
 */
export function useLocationButton(
  failure: string | null | undefined,
  ask: {text: string; onPress: () => void; goOn: () => void},
): {text: string; onPress: () => void} {
  const isRefused = useSelector(({signup}: RootState) => signup.isLocationRefused);
  const [hasSeenSettings, setHasSeenSettings] = useState(false);
  const dispatch = useDispatch();

  const goOn = useEffectEvent(() => {
    setHasSeenSettings(false);
    ask.goOn();
  });
  useEffect(() => {
    if (failure) {
      const watch = isRefused ? watchLocationPermission : watchPosition;
      return watch(() => goOn());
    }
  }, [failure, isRefused]);

  if (!failure || !isRefused || hasSeenSettings) {
    const press = () => {
      setHasSeenSettings(false);
      ask.onPress();
    };
    return {text: failure && !isRefused ? translate('ui_retry') : ask.text, onPress: press};
  }
  const openSettings = () => {
    setHasSeenSettings(true);
    dispatch(emitAnalyticEventAction({name: 'LOCATION_SETTINGS_OPENED'}));
    openAppSettings().catch(() => showAlert({title: translate('location_settings_help')}));
  };
  return {text: translate('identity_verification_settings_cta'), onPress: openSettings};
}
