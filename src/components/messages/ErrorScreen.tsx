import {StyleSheet, View} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';
import {TextButton} from '#/components/buttons/TextButton';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {ErrorIllustration} from '#/svg/illustrations/ErrorIllustration';
import {colors, spacing} from '#/theme/theme';

type ErrorScreenProps = {errorMessage?: string | null; canRetry?: boolean; onRetry?: () => void};

export function ErrorScreen({errorMessage, canRetry = false, onRetry}: ErrorScreenProps) {
  return (
    <SafeAreaView style={styles.screen}>
      <ErrorIllustration height={128} width={160} />
      <View role="alert">
        <ScreenTitle style={styles.message}>{errorMessage}</ScreenTitle>
      </View>
      {canRetry && <TextButton onPress={onRetry} text={translate('retry')} />}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.spacing1x,
    padding: spacing.gutter,
    backgroundColor: colors.surface,
  },
  message: {...textStyles.label, maxWidth: 400, textAlign: 'center'},
});
