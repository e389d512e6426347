import {StyleSheet, Text, View} from 'react-native';
import type {PaymentNotice} from '#/api/types/payments';
import {IconButton} from '#/components/buttons/IconButton';
import {RoundedButton} from '#/components/buttons/RoundedButton';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {ActionComponent} from '#/components/serverActions';
import {darkenForWhiteText} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {colors, customColors, fonts, spacing} from '#/theme/theme';

/** A warning from the back end, with up to two actions. */
export type LoanNotice = Omit<PaymentNotice, 'dateValue' | 'amountValueDisplayable'>;

export function NoticeActionBar({title, subtitle, action, secondaryAction, footer}: LoanNotice) {
  return (
    <ElevatedContainer customStyles={styles.card}>
      <View style={styles.row}>
        <Text style={[textStyles.label, styles.title]}>{title}</Text>
        {secondaryAction && (
          <ActionComponent action={secondaryAction}>
            {onPress => (
              <IconButton
                color={colors.surface}
                icon="info"
                label={secondaryAction.label || title}
                onPress={onPress}
                style={styles.info}
              />
            )}
          </ActionComponent>
        )}
      </View>
      <Text style={[textStyles.body, styles.text]}>{subtitle}</Text>
      {action.label && (
        <ActionComponent action={action}>
          {onPress => (
            <RoundedButton onPress={onPress} style={styles.button} text={action.label ?? ''} />
          )}
        </ActionComponent>
      )}
      {footer != null && <Text style={[textStyles.caption, styles.text]}>{footer}</Text>}
    </ElevatedContainer>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: spacing.spacing1x,
    backgroundColor: darkenForWhiteText(customColors.alert),
  },
  row: {flexDirection: 'row', alignItems: 'center', gap: spacing.spacing1x},
  title: {...fonts.medium, flex: 1, color: colors.surface},
  info: {margin: -spacing.spacing1AndOneQuarterx},
  text: {color: colors.surface},
  button: {marginTop: spacing.spacingHalfx},
});
