import type {ReactElement} from 'react';
import {StyleSheet} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {MenuItem} from '#/components/account/MenuItem';
import {sendWhatsAppMessageOrEmail} from '#/components/buttons/contactSupport';
import {askFirst} from '#/components/messages/askFirst';
import {ActionComponent} from '#/components/serverActions';
import {readableBlue} from '#/components/text/readableColor';
import {emitAnalyticEventAction} from '#/core/analytics';
import {navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {ReferralsBanner} from '#/features/referrals/entry/ReferralsBanner';
import {getHasReferrals} from '#/features/referrals/selectors';
import {translate} from '#/localisation/i18n';
import {logout} from '#/session/auth/actions';
import {spacing} from '#/theme/theme';
import {launchPersonalInfoAction} from '../actions';
import {getVipPlusDetails} from '../selectors';
import {MenuScreen} from './MenuScreen';

const GO_TO_REFERRALS = {type: 'GO_TO_REFERRALS'};

/** The settings menu. */
export function AccountScreen() {
  const isAdmin = useSelector(({bootstrap}: RootState) => bootstrap.payload?.user?.admin === true);
  const hasVipPlus = Boolean(useSelector(getVipPlusDetails));
  const dispatch = useDispatch();

  /** Creates the handler of a menu item, which logs the tap and calls `onPress`. */
  const withTapEvent = (menuItem: string, onPress: () => void) => () => {
    dispatch(emitAnalyticEventAction({name: 'ACCOUNT_MENU_ITEM_TAP', params: {menuItem}}));
    onPress();
  };

  const confirmLogout = () =>
    askFirst({
      title: translate('account_log_out'),
      message: translate('account_log_out_verification'),
      cancelText: translate('account_no'),
      text: translate('account_yes'),
      onPress: withTapEvent('LOGOUT', () => dispatch(logout())),
    });

  return (
    <MenuScreen>
      <ReferralsEntry>
        {onPress => <ReferralsBanner containerStyle={styles.banner} goToReferralsCta={onPress} />}
      </ReferralsEntry>
      <MenuItem
        icon="account"
        onPress={withTapEvent('PERSONAL_INFORMATION', () => dispatch(launchPersonalInfoAction()))}
        text={translate('account_personal_information')}
      />
      {hasVipPlus && (
        <MenuItem
          icon="crown"
          onPress={() => navigate({routeName: 'VipPlusSettings'})}
          text={translate('account_settings_vip_plus')}
        />
      )}
      <ReferralsEntry>
        {onPress => (
          <MenuItem
            color={readableBlue}
            icon="gift"
            onPress={onPress}
            text={translate('account_referrals')}
          />
        )}
      </ReferralsEntry>
      <MenuItem
        icon="lock"
        onPress={withTapEvent('SECURITY', () => navigate({routeName: 'Security'}))}
        text={translate('account_security')}
      />
      <MenuItem
        endIcon
        hideCaret
        icon="support"
        onPress={withTapEvent('SUPPORT', sendWhatsAppMessageOrEmail)}
        text={translate('account_support')}
      />
      <MenuItem
        icon="help"
        onPress={withTapEvent('FAQ', () => navigate({routeName: 'Faq'}))}
        text={translate('account_faq')}
      />
      <MenuItem
        icon="document"
        onPress={withTapEvent('LEGAL', () => navigate({routeName: 'Legal'}))}
        text={translate('account_legal')}
      />
      <MenuItem
        hideCaret
        hideDivider={!isAdmin}
        icon="logout"
        onPress={confirmLogout}
        text={translate('account_log_out')}
      />
      {isAdmin && (
        <MenuItem
          color={readableBlue}
          hideDivider
          icon="id-card"
          onPress={() => navigate({routeName: 'EmployeeSettings'})}
          text={translate('account_employee_settings')}
        />
      )}
    </MenuScreen>
  );
}

/**
 * Passes its child the handler that opens the referral programme. Renders nothing if the user can't take part
 * in it.
 */
function ReferralsEntry({children}: {children: (onPress: () => void) => ReactElement}) {
  const hasReferrals = useSelector(getHasReferrals);
  return hasReferrals ? (
    <ActionComponent
      action={GO_TO_REFERRALS}
      analyticsEventName="REFERRAL_SETTINGS_ENTRY_POINT_CLICK"
    >
      {children}
    </ActionComponent>
  ) : null;
}

const styles = StyleSheet.create({banner: {marginBottom: spacing.spacing1x}});
