import {useEffect, useState} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';
import {useDispatch, useSelector} from 'react-redux';
import {FlatButton} from '#/components/buttons/FlatButton';
import {ErrorLabel} from '#/components/text/ErrorLabel';
import {textStyles} from '#/components/text/textStyles';
import {emitAnalyticEventAction} from '#/core/analytics';
import type {RootState} from '#/core/state';
import {getApplicationStatus, getHasLocationData} from '#/features/home/selectors';
import {translate} from '#/localisation/i18n';
import {openAppSettings} from '#/platform/openAppSettings';
import {bootstrap} from '#/session/bootstrap/actions';
import {LocationIllustration} from '#/svg/illustrations/LocationIllustration';
import {colors, spacing} from '#/theme/theme';
import {promptLocation} from '../sign-up/actions';
import {useStatusRequest} from '../sign-up/useStatusRequest';
import {useHandleUnderwriting} from './useHandleUnderwriting';

/** Asks for the location, without which an accepted application is not decided. */
export function LocationEntry() {
  const status = useLastKnownStatus();
  const hasLocation = useSelector(getHasLocationData);
  const errorMessage = useSelector(({signup}: RootState) => signup.errorMessage);
  const isLocating = useSelector(({signup}: RootState) => signup.isAwaitingNetworkRequest);
  const [hasAsked, setHasAsked] = useState(false);
  const dispatch = useDispatch();

  useHandleUnderwriting(status, hasLocation, useStatusRequest());

  useEffect(() => {
    dispatch(emitAnalyticEventAction({name: 'LOCATION_ENTRY_SCREEN_LOADED'}));
  }, [dispatch]);

  const ask = () => {
    setHasAsked(true);
    dispatch(emitAnalyticEventAction({name: 'LOCATION_ENTRY_BUTTOM_SUBMITTED'}));
    dispatch(promptLocation());
    dispatch(emitAnalyticEventAction({name: 'LOCATION_ENTRY_REQUESTED'}));
    dispatch(bootstrap());
  };

  // Who is still here after having been asked can give the location only in the settings.
  const openSettings = () => {
    setHasAsked(false);
    dispatch(emitAnalyticEventAction({name: 'LOCATION_SETTINGS_OPENED'}));
    openAppSettings().catch(ask);
  };

  const isBusy = isLocating || status === 'CREDIT_CHECK_ACCEPTED';
  return (
    <SafeAreaView style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text role="heading" style={styles.title}>
          {translate('location_entry_title')}
        </Text>
        {errorMessage ? <ErrorLabel>{errorMessage}</ErrorLabel> : null}
        <View style={styles.drawing}>
          <LocationIllustration height="100%" width="100%" />
        </View>
        <Text style={styles.description}>{translate('location_entry_description')}</Text>
      </ScrollView>
      <FlatButton
        disabled={isBusy}
        fontWeight="bold"
        loading={isBusy}
        onPress={hasAsked ? openSettings : ask}
        style={styles.button}
        text={translate('share_location')}
      />
    </SafeAreaView>
  );
}

/** The beginning of a session forgets the status for a moment, which is no news of it. */
function useLastKnownStatus() {
  const status = useSelector(getApplicationStatus);
  const [known, setKnown] = useState(status);
  if (status && status !== known) {
    setKnown(status);
  }
  return status || known;
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: colors.background},
  content: {
    flexGrow: 1,
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
    padding: spacing.spacing3x,
    gap: spacing.spacing1x,
  },
  title: {...textStyles.figure, textAlign: 'center'},
  drawing: {flexGrow: 1, flexBasis: 128, maxHeight: 208, marginVertical: 'auto'},
  description: {...textStyles.label, lineHeight: 24, textAlign: 'center'},
  button: {margin: spacing.spacing2x},
});
