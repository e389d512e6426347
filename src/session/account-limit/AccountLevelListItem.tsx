import {Pressable, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {FlatButton} from '#/components/buttons/FlatButton';
import {RepaymentHeader} from '#/components/text/RepaymentHeader';
import {readableColor} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {InvalidApplicationStateError} from '#/core/invalidApplicationState';
import {reportError} from '#/core/reportError';
import {colors, customColors, spacing} from '#/theme/theme';
import type {AccountLevel, AccountLimitAmount} from './actions';

interface AccountLevelListItemProps {
  level: AccountLevel;
  contactSupport: () => void;
  verifyIdentity: () => void;
}

const statusStyles: Record<AccountLevel['status'], ViewStyle> = {
  ACTIVE: {borderColor: customColors.tavuLightGray},
  SELECTED: {borderColor: colors.primary, boxShadow: '0 2px 10px rgba(0, 0, 0, 0.2)'},
  DISABLED: {borderColor: colors.surface, boxShadow: '0 2px 10px rgba(0, 0, 0, 0.1)'},
};

/** A card with the limits of an account level, and a button for reaching that level. */
export function AccountLevelListItem({
  level: {title, balanceLimit, transactionLimit, footer, status, action},
  contactSupport,
  verifyIdentity,
}: AccountLevelListItemProps) {
  const color =
    status === 'DISABLED' ? readableColor(customColors.onSurfaceSecondary) : colors.onSurface;

  const handleAction = () => {
    if (action?.type === 'WHATSAPP_SUPPORT') {
      contactSupport();
    } else if (action?.type === 'VERIFY_IDENTITY') {
      verifyIdentity();
    } else {
      reportError(
        new InvalidApplicationStateError('Action cannot be handled from AccountLevelListItem.'),
      );
    }
  };

  const limit = ({label, amount}: AccountLimitAmount) => (
    <View style={styles.limit}>
      <Text style={[textStyles.body, {color}]}>{label}</Text>
      <Text style={[textStyles.value, {color}]}>{amount}</Text>
    </View>
  );

  // A press anywhere on the card works, but screen readers only see the button: they can't reach a button
  // inside another one.
  return (
    <Pressable
      accessible={false}
      disabled={!action}
      tabIndex={-1}
      onPress={handleAction}
      style={[styles.card, statusStyles[status]]}
    >
      <RepaymentHeader customStyle={[textStyles.heading, {color}]} title={title} />
      <View style={styles.limits}>
        {limit(balanceLimit)}
        {limit(transactionLimit)}
      </View>
      {footer ? <Text style={[textStyles.body, {color}]}>{footer}</Text> : null}
      {action && <FlatButton fontWeight="bold" onPress={handleAction} text={action.label} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: spacing.spacing2x,
    padding: spacing.spacing2x,
    borderWidth: 1,
    borderRadius: spacing.cardBorderRadius,
    backgroundColor: colors.surface,
  },
  limits: {flexDirection: 'row', gap: spacing.spacing2x},
  limit: {flex: 1, gap: spacing.spacingHalfx},
});
