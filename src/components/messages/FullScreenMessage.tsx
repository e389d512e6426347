import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, Text} from 'react-native';
import {ActionButtons} from '#/components/buttons/ActionButtons';
import {SafeScreen} from '#/components/screens/SafeScreen';
import {ScreenFooter} from '#/components/screens/ScreenFooter';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import {textStyles} from '#/components/text/textStyles';
import {spacing} from '#/theme/theme';

export type FullScreenMessageProps = {
  icon?: ReactNode;
  title?: string;
  subtitle?: string;
  buttonText: string;
  onButtonPress: () => void;
  secondaryButtonText?: string;
  onSecondaryButtonPress?: () => void;
  /** Ignores the second tap of a double tap. Only has an effect if there are two buttons. */
  isGuarded?: boolean;
  /** An element below the buttons. */
  children?: ReactNode;
};

export function FullScreenMessage({
  icon,
  title = '',
  subtitle,
  buttonText,
  onButtonPress,
  secondaryButtonText,
  onSecondaryButtonPress,
  isGuarded,
  children,
}: FullScreenMessageProps) {
  return (
    <SafeScreen>
      <ScrollView contentContainerStyle={styles.message} style={styles.messageArea}>
        {icon}
        <ScreenTitle style={styles.centered}>{title}</ScreenTitle>
        {subtitle ? <Text style={[textStyles.label, styles.centered]}>{subtitle}</Text> : null}
      </ScrollView>
      <ScreenFooter>
        {secondaryButtonText ? (
          <ActionButtons
            isGuarded={isGuarded}
            onPress={onSecondaryButtonPress}
            onSecondPress={onButtonPress}
            secondText={buttonText}
            text={secondaryButtonText}
          />
        ) : (
          <ActionButtons onPress={onButtonPress} text={buttonText} />
        )}
        {children}
      </ScreenFooter>
    </SafeScreen>
  );
}

const styles = StyleSheet.create({
  messageArea: {flex: 1},
  message: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.spacing3x,
    padding: spacing.spacing3x,
  },
  centered: {textAlign: 'center'},
});
