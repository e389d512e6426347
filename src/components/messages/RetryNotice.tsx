import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {TextButton} from '#/components/buttons/TextButton';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {useAnnouncement} from '#/platform/announcement';
import {customColors, spacing} from '#/theme/theme';

type RetryNoticeProps = {
  message: string;
  isLoading?: boolean;
  onRetry: () => void;
  /** Shows a retry button. Set this to false if a retry can't help. */
  canRetry?: boolean;
  /** The height of the missing content, to avoid a layout shift when a retry loads it. */
  minHeight?: number;
  /** An illustration above the message. */
  children?: ReactNode;
};

/** An error message for a part of a screen that could not be loaded or updated, with a retry button. */
export function RetryNotice({
  message,
  isLoading,
  onRetry,
  canRetry = true,
  minHeight,
  children,
}: RetryNoticeProps) {
  return (
    <View style={[styles.box, !canRetry && styles.withoutButton, {minHeight}]}>
      {children}
      <Text {...useAnnouncement(message)} style={[textStyles.body, styles.message]}>
        {message}
      </Text>
      {canRetry && (
        <TextButton disabled={isLoading} onPress={onRetry} text={translate('ui_retry')} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: spacing.spacing2x,
    paddingHorizontal: spacing.spacing2x,
    borderRadius: spacing.spacing1x,
    backgroundColor: customColors.greyBackground,
  },
  withoutButton: {paddingBottom: spacing.spacing2x},
  message: {textAlign: 'center'},
});
