import {StyleSheet, Text, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {textStyles} from '#/components/text/textStyles';
import {emitAnalyticEventAction} from '#/core/analytics';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';
import {OnboardingScreen} from '../components/OnboardingScreen';
import {submitSignupStep} from '../sign-up/actions';

const DETAILS = [
  ['ui_first_name', 'firstName'],
  ['ui_paternal_last_name', 'paternalLastName'],
  ['ui_maternal_last_name', 'maternalLastName'],
  ['onboarding_birth_date', 'dateOfBirth'],
  ['onboarding_gender', 'sex'],
  ['onboarding_birth_state', 'birthEntity'],
] as const;

/** Shows the name and the other registered details of the CURP's owner. */
export function ConfirmCurpDetailsScreen() {
  const signup = useSelector((state: RootState) => state.signup);
  const dispatch = useDispatch();

  const submit = () => {
    dispatch(emitAnalyticEventAction({name: 'APP_SIGNUP_CONFIRM_CURP_INFO'}));
    dispatch(submitSignupStep());
  };

  return (
    <OnboardingScreen
      cta={translate('ui_next')}
      isValid
      label={translate('onboarding_confirm_curp_details_description')}
      onMount={() => dispatch(emitAnalyticEventAction({name: 'CONFIRM_CURP_DETAILS'}))}
      onSubmit={submit}
      screenName="ConfirmCurpDetails"
    >
      {DETAILS.map(([key, field]) => (
        <View key={field} style={styles.row}>
          <Text style={[textStyles.body, styles.label]}>{translate(key)}</Text>
          <Text style={textStyles.bold}>{signup[field]}</Text>
        </View>
      ))}
    </OnboardingScreen>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: spacing.spacing1x, paddingVertical: spacing.spacing1x},
  label: {flex: 1},
});
