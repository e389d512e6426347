import {useState} from 'react';
import {ScrollView, StyleSheet, Text} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {FlatButton} from '#/components/buttons/FlatButton';
import {TextButton} from '#/components/buttons/TextButton';
import {SafeScreen} from '#/components/screens/SafeScreen';
import {ScreenFooter} from '#/components/screens/ScreenFooter';
import {useOnOpening} from '#/components/screens/useOnOpening';
import {ErrorLabel} from '#/components/text/ErrorLabel';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import {textStyles} from '#/components/text/textStyles';
import {emitAnalyticEventAction} from '#/core/analytics';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {openAppSettings} from '#/platform/openAppSettings';
import {showAlert} from '#/platform/showAlert';
import {logout} from '#/session/auth/actions';
import {bootstrap} from '#/session/bootstrap/actions';
import {LocationIllustration} from '#/svg/illustrations/LocationIllustration';
import {spacing} from '#/theme/theme';
import {useStatusRequest} from '../entry/useStatusRequest';
import {getApplicationStatus, getHasLocationData} from '../selectors';
import {promptLocation} from '../sign-up/actions';
import {useHandleUnderwriting} from './useHandleUnderwriting';

/** Asks for the location, without which the back end can't approve the application. */
export function LocationEntry() {
  const status = useLastKnownStatus();
  const hasLocation = useSelector(getHasLocationData);
  const failure = useSelector(({signup}: RootState) => signup.errorMessage);
  const isLocating = useSelector(({signup}: RootState) => signup.isAwaitingNetworkRequest);
  const [hasAsked, setHasAsked] = useState(false);
  const dispatch = useDispatch();

  useHandleUnderwriting(status, hasLocation, useStatusRequest());

  useOnOpening(() => dispatch(emitAnalyticEventAction({name: 'LOCATION_ENTRY_SCREEN_LOADED'})));

  const shareLocation = () => {
    setHasAsked(!hasAsked);
    if (hasAsked) {
      // Phones don't ask for a refused permission again, but the user can grant it in the settings.
      dispatch(emitAnalyticEventAction({name: 'LOCATION_SETTINGS_OPENED'}));
      openAppSettings().catch(() => showAlert({title: translate('location_settings_help')}));
      return;
    }
    dispatch(emitAnalyticEventAction({name: 'LOCATION_ENTRY_BUTTOM_SUBMITTED'}));
    dispatch(promptLocation());
    dispatch(emitAnalyticEventAction({name: 'LOCATION_ENTRY_REQUESTED'}));
    dispatch(bootstrap());
  };

  const isBusy = isLocating || status === 'CREDIT_CHECK_ACCEPTED';
  return (
    <SafeScreen>
      <ScrollView contentContainerStyle={styles.message}>
        <LocationIllustration />
        <ScreenTitle style={styles.centered}>{translate('location_entry_title')}</ScreenTitle>
        <Text style={[textStyles.label, styles.centered]}>
          {translate('location_entry_description')}
        </Text>
      </ScrollView>
      <ScreenFooter>
        {failure ? <ErrorLabel>{failure}</ErrorLabel> : null}
        <FlatButton
          disabled={isBusy}
          loading={isBusy}
          onPress={shareLocation}
          text={translate('share_location')}
        />
        <TextButton
          isGuarded
          onPress={() => dispatch(logout())}
          text={translate('account_log_out')}
        />
      </ScreenFooter>
    </SafeScreen>
  );
}

/**
 * Returns the last known status of the application, because the status is briefly missing when a session
 * starts.
 */
function useLastKnownStatus() {
  const status = useSelector(getApplicationStatus);
  const [lastStatus, setLastStatus] = useState(status);
  if (status && status !== lastStatus) {
    setLastStatus(status);
  }
  return status || lastStatus;
}

const styles = StyleSheet.create({
  message: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.spacing3x,
    padding: spacing.gutter,
  },
  centered: {textAlign: 'center'},
});
