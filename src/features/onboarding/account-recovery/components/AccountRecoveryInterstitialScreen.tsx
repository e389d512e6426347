import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, Text} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';
import {ActionButtons} from '#/components/buttons/ActionButtons';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {colors, spacing} from '#/theme/theme';

interface AccountRecoveryInterstitialScreenProps {
  icon?: ReactNode;
  title?: string;
  bodyTop: string;
  bodyBottom?: string;
  /** Without it there is no button. */
  onButtonPress?: () => void;
  children?: ReactNode;
}

/** Explains the state of a recovery. */
export function AccountRecoveryInterstitialScreen({
  icon,
  title,
  bodyTop,
  bodyBottom,
  onButtonPress,
  children,
}: AccountRecoveryInterstitialScreenProps) {
  return (
    <SafeAreaView style={styles.screen}>
      <ScrollView contentContainerStyle={styles.message}>
        {icon}
        <ScreenTitle style={styles.text}>{title}</ScreenTitle>
        <Text style={[textStyles.label, styles.text]}>{bodyTop}</Text>
        {bodyBottom ? <Text style={[textStyles.label, styles.text]}>{bodyBottom}</Text> : null}
        {children}
      </ScrollView>
      {onButtonPress && (
        <ActionButtons
          onPress={onButtonPress}
          style={styles.buttons}
          text={translate('onboarding_account_recovery')}
        />
      )}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: colors.surface},
  message: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.spacing2x,
    padding: spacing.spacing3x,
  },
  text: {maxWidth: 400, textAlign: 'center'},
  buttons: {padding: spacing.gutter},
});
