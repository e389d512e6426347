import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {TextButton} from '#/components/buttons/TextButton';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import {textStyles} from '#/components/text/textStyles';
import {useAnnouncement} from '#/platform/announcement';
import {EmptyIllustration} from '#/svg/illustrations/EmptyIllustration';
import {spacing} from '#/theme/theme';

export type EmptyStateProps = {
  drawing?: ReactNode;
  title?: string;
  description?: string | null;
  actionText?: string;
  onAction?: () => void;
  /** Whether the message fills the whole screen. Its title is then the heading of the screen. */
  isScreen?: boolean;
  /**
   * Whether screen readers announce the message when it appears, because it is the result of a user's action.
   */
  isAnnounced?: boolean;
};

/** A message that replaces an empty list or screen. */
export function EmptyState({
  drawing = <EmptyIllustration height={128} width={160} />,
  title,
  description,
  actionText,
  onAction,
  isScreen = false,
  isAnnounced = false,
}: EmptyStateProps) {
  const Title = isScreen ? ScreenTitle : Text;
  const announcement = useAnnouncement(
    isAnnounced && [title, description].filter(Boolean).join('\n'),
  );
  return (
    <View {...announcement} style={styles.message}>
      {drawing}
      {title ? (
        <Title aria-level={2} role="heading" style={styles.title}>
          {title}
        </Title>
      ) : null}
      {description ? <Text style={styles.description}>{description}</Text> : null}
      {actionText && onAction ? <TextButton onPress={onAction} text={actionText} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  message: {alignItems: 'center', gap: spacing.spacing1x, padding: spacing.gutter},
  title: {...textStyles.heading, marginTop: spacing.spacing1x, textAlign: 'center'},
  description: {...textStyles.label, maxWidth: 400, textAlign: 'center'},
});
