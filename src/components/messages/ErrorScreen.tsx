import {StyleSheet, Text} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';
import {TextButton} from '#/components/buttons/TextButton';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {ErrorIllustration} from '#/svg/illustrations/ErrorIllustration';
import {colors, fonts, spacing} from '#/theme/theme';

type ErrorScreenProps = {errorMessage?: string | null; canRetry?: boolean; onRetry?: () => void};

export function ErrorScreen({errorMessage, canRetry, onRetry}: ErrorScreenProps) {
  return (
    <SafeAreaView style={styles.screen}>
      <ErrorIllustration />
      {errorMessage ? (
        <Text role="alert" style={styles.message}>
          {errorMessage}
        </Text>
      ) : null}
      {canRetry && (
        <TextButton
          onPress={onRetry}
          text={translate('retry')}
          textColor={readableBlue}
          textStyle={fonts.medium}
        />
      )}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.spacing1x,
    backgroundColor: colors.surface,
  },
  message: {...textStyles.label, marginHorizontal: spacing.spacing3x, textAlign: 'center'},
});
