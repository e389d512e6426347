import {StyleSheet, Text, View} from 'react-native';
import type {ScheduledPayment} from '#/api/types/loanOffer';
import {getDisplayBadge} from '#/components/badges/badges';
import {readableColor} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import type {IconName} from '#/svg/icons';
import {RoundIcon} from '#/svg/RoundIcon';
import {customColors, spacing} from '#/theme/theme';

type PaymentScheduleRowProps = {
  payment: ScheduledPayment;
  i: number;
  paymentLength: number;
  /**
   * Marks the first payment with a check, because the user makes it at once. Hides the line between the
   * payments.
   */
  showPayNow?: boolean;
  badgeType?: string | null;
  overriddenLabelTitle?: string | null;
};

export function PaymentScheduleRow({
  payment,
  i,
  paymentLength,
  showPayNow = false,
  badgeType,
  overriddenLabelTitle,
}: PaymentScheduleRowProps) {
  const isPaidNow = i === 0 && showPayNow;
  const marker: IconName = isPaidNow ? 'check' : badgeType ? 'star' : 'calendar';
  const badge = getDisplayBadge(badgeType);
  const hasHeadings = !!payment.labelTitle || !!overriddenLabelTitle || !!payment.valueTitle;
  return (
    <View style={styles.row}>
      <View style={styles.markerColumn}>
        {!showPayNow && (
          <>
            <View style={[styles.connector, i > 0 && styles.visible]} />
            <View style={[styles.connector, i < paymentLength - 1 && styles.visible]} />
          </>
        )}
        <View style={styles.marker}>
          <RoundIcon
            color={isPaidNow ? customColors.tavuBlue : customColors.tavuLightBlue}
            iconColor={isPaidNow ? customColors.white : customColors.tavuBlue}
            name={marker}
            size={28}
          />
        </View>
      </View>
      <View style={styles.facts}>
        <View style={styles.date}>
          {hasHeadings && (
            <Text style={textStyles.caption}>
              {payment.labelTitle}
              {' \u00a0'}
              {!!overriddenLabelTitle && (
                <Text style={styles.overridden}>{overriddenLabelTitle}</Text>
              )}
            </Text>
          )}
          <View style={styles.label}>
            <Text style={[textStyles.label, styles.labelText]}>{payment.label}</Text>
            {badge && <View style={styles.badge}>{badge}</View>}
          </View>
        </View>
        <View style={styles.value}>
          {payment.valueTitle && (
            <Text style={[textStyles.caption, styles.valueText]}>{payment.valueTitle}</Text>
          )}
          <Text style={[textStyles.label, styles.valueText]}>{payment.value}</Text>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacingOneAndHalfx,
  },
  markerColumn: {width: 28, alignSelf: 'stretch', alignItems: 'center'},
  // Half of the line between two payments. The row above draws one half, and the row below the other.
  connector: {flex: 1, width: 1.5},
  visible: {backgroundColor: customColors.lightGray},
  marker: {position: 'absolute', top: '50%', width: 28, height: 28, marginTop: -14},
  // With a large font, the amount wraps below the date.
  facts: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-end',
    columnGap: spacing.spacingOneAndHalfx,
    paddingVertical: spacing.spacingHalfx,
  },
  date: {flexGrow: 1, maxWidth: '100%'},
  overridden: {
    textDecorationLine: 'line-through',
    color: readableColor(customColors.tavuGray),
  },
  label: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: spacing.spacing1x,
  },
  labelText: {flexShrink: 1},
  badge: {minWidth: 20, minHeight: 20},
  value: {marginLeft: 'auto'},
  valueText: {textAlign: 'right'},
});
