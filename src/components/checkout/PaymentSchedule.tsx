import {StyleSheet, Text, View} from 'react-native';
import type {LoanInfo} from '#/api/types/loanOffer';
import {LinkText} from '#/components/text/LinkText';
import {readableBlue, readableColor} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {customColors, spacing} from '#/theme/theme';
import {PaymentScheduleRow} from './PaymentScheduleRow';

type PaymentScheduleProps = Pick<LoanInfo, 'schedule' | 'notes' | 'viewContractAction'> & {
  showPayNow?: boolean;
};

export function PaymentSchedule({
  schedule,
  notes,
  viewContractAction,
  showPayNow = false,
}: PaymentScheduleProps) {
  return (
    <View>
      {schedule.map((payment, index) => (
        <PaymentScheduleRow
          badgeType={payment.badgeType}
          i={index}
          // biome-ignore lint/suspicious/noArrayIndexKey: two payments may read the same
          key={index}
          overriddenLabelTitle={payment.overriddenLabelTitle}
          payment={payment}
          paymentLength={schedule.length}
          showPayNow={showPayNow}
        />
      ))}
      {notes.map((note, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the notes are only read
        <Text key={index} style={[textStyles.caption, styles.note]}>
          {note}
          {viewContractAction && index === notes.length - 1 && (
            <>
              {' '}
              <LinkText address={viewContractAction.payload}>{viewContractAction.label}</LinkText>.
            </>
          )}
        </Text>
      ))}
      {viewContractAction && notes.length === 0 && (
        <LinkText address={viewContractAction.payload} style={[textStyles.caption, styles.link]}>
          {viewContractAction.label}
        </LinkText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  note: {marginTop: spacing.spacingHalfx, color: readableColor(customColors.onSurfaceSecondary)},
  link: {lineHeight: 44, color: readableBlue},
});
