import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, Text} from 'react-native';
import {ActionButtons} from '#/components/buttons/ActionButtons';
import {SafeScreen} from '#/components/screens/SafeScreen';
import {ScreenFooter} from '#/components/screens/ScreenFooter';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';

interface AccountRecoveryInterstitialScreenProps {
  icon?: ReactNode;
  title?: string;
  bodyTop: string;
  bodyBottom?: string;
  onButtonPress?: () => void;
}

/** A message during the account recovery. It can have a button that leads to the next screen. */
export function AccountRecoveryInterstitialScreen({
  icon,
  title,
  bodyTop,
  bodyBottom,
  onButtonPress,
}: AccountRecoveryInterstitialScreenProps) {
  return (
    <SafeScreen>
      <ScrollView contentContainerStyle={styles.message}>
        {icon}
        <ScreenTitle style={styles.text}>{title}</ScreenTitle>
        <Text style={[textStyles.label, styles.text]}>{bodyTop}</Text>
        {bodyBottom ? <Text style={[textStyles.label, styles.text]}>{bodyBottom}</Text> : null}
      </ScrollView>
      {onButtonPress && (
        <ScreenFooter>
          <ActionButtons onPress={onButtonPress} text={translate('onboarding_account_recovery')} />
        </ScreenFooter>
      )}
    </SafeScreen>
  );
}

const styles = StyleSheet.create({
  message: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.spacing2x,
    padding: spacing.spacing3x,
  },
  text: {maxWidth: 400, textAlign: 'center'},
});
