import {StyleSheet, View} from 'react-native';
import {EmptyState} from '#/components/messages/EmptyState';
import {translate} from '#/localisation/i18n';
import {ErrorIllustration} from '#/svg/illustrations/ErrorIllustration';
import {colors} from '#/theme/theme';

type WebviewErrorScreenProps = {errorMessage: string; onRetry: () => void};

/** An error message that covers a web page which could not be loaded. */
export function WebviewErrorScreen({errorMessage, onRetry}: WebviewErrorScreenProps) {
  return (
    <View style={styles.cover}>
      <EmptyState
        actionText={translate('ui_retry')}
        description={errorMessage}
        drawing={<ErrorIllustration height={128} width={160} />}
        isAnnounced
        onAction={onRetry}
        title={translate('webview_error_title')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.surface,
  },
});
