import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';
import {FlatButton} from '#/components/buttons/FlatButton';
import {TextButton} from '#/components/buttons/TextButton';
import {textStyles} from '#/components/text/textStyles';
import {colors, fonts, spacing} from '#/theme/theme';

export type FullScreenMessageProps = {
  icon?: ReactNode;
  title?: string;
  subtitle?: string;
  buttonText: string;
  onButtonPress: () => void;
  secondaryButtonText?: string;
  onSecondaryButtonPress?: () => void;
};

export function FullScreenMessage({
  icon,
  title = '',
  subtitle,
  buttonText,
  onButtonPress,
  secondaryButtonText,
  onSecondaryButtonPress,
}: FullScreenMessageProps) {
  return (
    <SafeAreaView style={styles.screen}>
      <ScrollView contentContainerStyle={styles.message} style={styles.messageArea}>
        {icon}
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {subtitle ? <Text style={styles.subtitle}>{subtitle}</Text> : null}
      </ScrollView>
      <View style={styles.buttons}>
        {secondaryButtonText ? (
          <>
            <FlatButton
              fontWeight="bold"
              onPress={onSecondaryButtonPress}
              text={secondaryButtonText}
            />
            <TextButton onPress={onButtonPress} text={buttonText} textStyle={fonts.medium} />
          </>
        ) : (
          <FlatButton fontWeight="bold" onPress={onButtonPress} text={buttonText} />
        )}
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: colors.surface},
  messageArea: {flex: 1},
  message: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.spacing3x,
    padding: spacing.spacing3x,
  },
  title: {...textStyles.heading, textAlign: 'center'},
  subtitle: {...textStyles.label, textAlign: 'center'},
  buttons: {
    minHeight: '16.6%',
    justifyContent: 'center',
    gap: spacing.spacing1x,
    paddingHorizontal: spacing.spacing3x,
    paddingBottom: spacing.spacing2x,
  },
});
