import {StyleSheet, View} from 'react-native';
import {TextButton} from '#/components/buttons/TextButton';
import {SafeScreen} from '#/components/screens/SafeScreen';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {ErrorIllustration} from '#/svg/illustrations/ErrorIllustration';
import {spacing} from '#/theme/theme';

type ErrorScreenProps = {errorMessage?: string | null; canRetry?: boolean; onRetry?: () => void};

export function ErrorScreen({errorMessage, canRetry = false, onRetry}: ErrorScreenProps) {
  return (
    <SafeScreen style={styles.screen}>
      <ErrorIllustration height={128} width={160} />
      <View role="alert">
        <ScreenTitle style={styles.message}>{errorMessage}</ScreenTitle>
      </View>
      {canRetry && <TextButton onPress={onRetry} text={translate('retry')} />}
    </SafeScreen>
  );
}

const styles = StyleSheet.create({
  screen: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.spacing1x,
    padding: spacing.gutter,
  },
  message: {...textStyles.label, maxWidth: 400, textAlign: 'center'},
});
