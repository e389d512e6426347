import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {SelectionContainer} from '#/components/cards/SelectionContainer';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {emitAnalyticEventAction} from '#/core/analytics';
import {navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {customColors, spacing} from '#/theme/theme';
import {OnboardingScreen} from '../../components/OnboardingScreen';
import {updateIsIDVPinRecoveryAction} from '../actions';

const OPTIONS = [
  {
    uuid: 'EMAIL',
    title: 'account_recovery_confirm_email_access',
    condition: 'account_recovery_confirm_nip_access',
  },
  {
    uuid: 'IDENTITY',
    title: 'account_recovery_deny_email_access',
    condition: 'account_recovery_deny_nip_access',
  },
] as const;

/**
 * Asks whether the user can read their e-mail and knows their PIN. If so, these are enough to recover the
 * account. If not, the user verifies their identity.
 */
export function AccountRecoveryAccessToEmailChoice() {
  const maskedEmail = useSelector(({accountRecovery}: RootState) => accountRecovery.maskedEmail);
  const [selected, setSelected] = useState<string>();
  const dispatch = useDispatch();

  const continueWithSelection = () => {
    if (selected === 'EMAIL') {
      dispatch(emitAnalyticEventAction({name: 'RECOVERY_PHONE_ROUTE_STARTED'}));
      navigate({routeName: 'PhoneRecoveryPinEntry'});
    } else {
      // This recovery replaces the phone number as well as the PIN.
      dispatch(updateIsIDVPinRecoveryAction(false));
      dispatch(emitAnalyticEventAction({name: 'RECOVERY_PIN_ROUTE_STARTED'}));
      navigate({routeName: 'AccountRecoveryContinueInterstitial'});
    }
  };

  return (
    <OnboardingScreen
      cta={translate('ui_continue')}
      isValid={selected !== undefined}
      label={translate('account_recovery_path_select')}
      onSubmit={continueWithSelection}
    >
      <View
        accessibilityLabel={translate('account_recovery_path_select')}
        accessibilityRole="radiogroup"
        style={styles.ways}
      >
        {OPTIONS.map(({uuid, title, condition}) => (
          <View key={uuid} style={[styles.way, uuid === selected && styles.selected]}>
            <SelectionContainer
              isAccountRecovery
              leftHandElement={
                <Text style={textStyles.label}>
                  <Text style={styles.email}>{maskedEmail}</Text>
                  {translate(condition, {email: ''})}
                </Text>
              }
              leftHandTitle={translate(title)}
              onSelect={setSelected}
              selected={uuid === selected}
              uuid={uuid}
            />
          </View>
        ))}
      </View>
    </OnboardingScreen>
  );
}

const styles = StyleSheet.create({
  ways: {gap: spacing.spacing2x},
  way: {
    paddingVertical: spacing.spacing1x,
    paddingHorizontal: spacing.spacing2x,
    borderWidth: 2,
    borderRadius: spacing.spacing1x,
    borderColor: customColors.tavuLightGray,
  },
  selected: {borderColor: readableBlue},
  email: {...textStyles.title, color: readableBlue},
});
