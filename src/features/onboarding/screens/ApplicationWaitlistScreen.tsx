import {useEffect} from 'react';
import {useDispatch} from 'react-redux';
import {RoundedButton} from '#/components/buttons/RoundedButton';
import {TextButton} from '#/components/buttons/TextButton';
import {WaitlistPage} from '#/components/screens/WaitlistPage';
import {translate} from '#/localisation/i18n';
import {openAddress} from '#/platform/openAddress';
import {settings} from '#/platform/settings';
import {statusBar} from '#/platform/statusBar';
import {updateWaitlistDismissed} from '#/session/featureActions';
import {customColors} from '#/theme/theme';
import {Logo} from '../components/Logo';

/** Tells applicants that they are on the waitlist, and lets them look around in the app. */
export function ApplicationWaitlistScreen() {
  const dispatch = useDispatch();

  useEffect(() => {
    statusBar.setContent('light');
    return () => statusBar.setContent('dark');
  }, []);

  return (
    <WaitlistPage
      buttons={
        <>
          <RoundedButton
            onPress={() => dispatch(updateWaitlistDismissed())}
            text={translate('application_approval_screen_cta')}
          />
          <TextButton
            onPress={() => openAddress(settings.rejectionHelpAddress).catch(() => {})}
            text={translate('application_approval_screen_dismiss_cta')}
            textColor={customColors.white}
          />
        </>
      }
      description={translate('application_approval_screen_description')}
      header={<Logo />}
      title={translate('application_approval_screen_title')}
    />
  );
}
