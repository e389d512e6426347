import {StyleSheet, Text, View} from 'react-native';
import {useDispatch} from 'react-redux';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';
import {createVerificationCode} from '../phone-verification/actions';
import {ResendCode} from './ResendCode';

/** A button that requests another code, and the terms that the user accepts by continuing. */
export function OnboardingCheck() {
  const dispatch = useDispatch();
  return (
    <View style={styles.content}>
      <ResendCode onPress={() => dispatch(createVerificationCode(false))} />
      <Text style={textStyles.caption}>{translate('onboarding_credit_check_description_1')}</Text>
      <Text style={textStyles.caption}>{translate('onboarding_credit_check_description_2')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({content: {gap: spacing.spacingOneAndHalfx}});
