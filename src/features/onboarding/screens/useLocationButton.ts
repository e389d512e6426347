import {useEffect, useEffectEvent, useState} from 'react';
import {useDispatch} from 'react-redux';
import {emitAnalyticEventAction} from '#/core/analytics';
import {translate} from '#/localisation/i18n';
import {watchLocationPermission} from '#/platform/locationPermission';
import {openAppSettings} from '#/platform/openAppSettings';
import {showAlert} from '#/platform/showAlert';

/**
 * The button that asks for the location. After a refusal the phone doesn't ask again, so it leads to
 * the phone's settings; whoever allows it there needn't press anything more.
 */
export function useLocationButton(
  refusal: string | null | undefined,
  ask: {text: string; onPress: () => void; onAllowed: () => void},
): {text: string; onPress: () => void} {
  const [hasSeenSettings, setHasSeenSettings] = useState(false);
  const dispatch = useDispatch();

  const goOn = useEffectEvent(() => {
    setHasSeenSettings(false);
    ask.onAllowed();
  });
  useEffect(() => (refusal ? watchLocationPermission(() => goOn()) : undefined), [refusal]);

  if (!refusal || hasSeenSettings) {
    const press = () => {
      setHasSeenSettings(false);
      ask.onPress();
    };
    return {text: ask.text, onPress: press};
  }
  const openSettings = () => {
    setHasSeenSettings(true);
    dispatch(emitAnalyticEventAction({name: 'LOCATION_SETTINGS_OPENED'}));
    openAppSettings().catch(() => showAlert({title: translate('location_settings_help')}));
  };
  return {text: translate('identity_verification_settings_cta'), onPress: openSettings};
}
