import {StyleSheet, Text} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {RoundedButton} from '#/components/buttons/RoundedButton';
import {TextButton} from '#/components/buttons/TextButton';
import {useLightStatusBar} from '#/components/headers/useLightStatusBar';
import {Spinner} from '#/components/messages/Spinner';
import {useOnFocus} from '#/components/screens/useOnFocus';
import {WaitlistPage} from '#/components/screens/WaitlistPage';
import {ErrorLabel} from '#/components/text/ErrorLabel';
import {textStyles} from '#/components/text/textStyles';
import {navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {useFailure} from '#/core/useIsFetching';
import {translate} from '#/localisation/i18n';
import {updateWaitlistDismissed} from '#/session/featureActions';
import {customColors} from '#/theme/theme';
import {getWaitListReferralProgramInfo} from '../actions';

/** Explains to users on the waitlist that inviting friends moves them up. */
export function WaitlistWelcomeScreen() {
  const texts = useSelector(
    ({referral}: RootState) => referral.waitListProgramInfo?.welcomeScreenContainer,
  );
  const failure = useFailure('waitlistProgramme');
  const dispatch = useDispatch();

  const load = () => dispatch(getWaitListReferralProgramInfo());
  useOnFocus(() => texts?.title || load());
  useLightStatusBar();

  return (
    <WaitlistPage
      buttons={
        <>
          <RoundedButton
            onPress={() => navigate({routeName: 'WaitlistContactPermission'})}
            text={texts?.ctaLabel || translate('contact_permission_title')}
          />
          <TextButton
            onPress={() => dispatch(updateWaitlistDismissed())}
            text={translate('application_approval_screen_cta')}
            textColor={customColors.white}
          />
        </>
      }
      description={texts?.subtitle}
      header={texts && <Text style={styles.text}>{texts.header}</Text>}
      title={texts?.title}
    >
      {!texts && !failure && <Spinner color={customColors.white} size="large" />}
      {!texts && failure && (
        <>
          <ErrorLabel style={styles.text}>{failure.message}</ErrorLabel>
          <TextButton onPress={load} text={translate('ui_retry')} textColor={customColors.white} />
        </>
      )}
    </WaitlistPage>
  );
}

const styles = StyleSheet.create({
  text: {...textStyles.label, textAlign: 'center', color: customColors.white},
});
