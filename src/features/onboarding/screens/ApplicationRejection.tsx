import {useDispatch, useSelector} from 'react-redux';
import {ActionButtons} from '#/components/buttons/ActionButtons';
import {ScreenWithFooter} from '#/components/screens/ScreenWithFooter';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import {TextWithLink} from '#/components/text/TextWithLink';
import {textStyles} from '#/components/text/textStyles';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {openAddress} from '#/platform/openAddress';
import {settings} from '#/platform/settings';
import {logout} from '#/session/auth/actions';
import {getIsLoggedIn} from '#/session/auth/selectors';
import {PRIVACY_PAGE} from '../components/privacyPage';

/** Explains why the application was rejected. No button leads into the app. */
export function ApplicationRejection() {
  const isApproved = useSelector(({signup}: RootState) => signup.isApproved);
  const isLoggedIn = useSelector(getIsLoggedIn);
  const dispatch = useDispatch();

  return (
    <ScreenWithFooter
      footer={
        <ActionButtons
          isGuarded
          onPress={() => openAddress(settings.rejectionHelpAddress).catch(() => {})}
          onSecondPress={isLoggedIn ? () => dispatch(logout()) : undefined}
          secondText={translate('account_log_out')}
          text={translate('application_rejection_screen_cta')}
        />
      }
    >
      <ScreenTitle>{isApproved ? '' : translate('application_rejection_screen_title')}</ScreenTitle>
      <TextWithLink
        firstText={translate('application_rejection_screen_description')}
        fontSize={textStyles.body.fontSize}
        innerText={translate('privacy_policy_text')}
        lastText="."
        linkUrl={PRIVACY_PAGE}
      />
    </ScreenWithFooter>
  );
}
