/*
 * Lists the payments in the order given, then the notes, and works a contract link into the text
 * when there is an action. The link ends the last note, or gets a line of its own if there are no
 * notes.
 */
import {StyleSheet, Text, View} from 'react-native';
import {openAddress} from '#/platform/openAddress';
import {customColors, spacing} from '#/theme/theme';
import {PaymentScheduleRow, type ScheduleEntry} from './PaymentScheduleRow';
import {readableBlue, readableColor} from './readableColor';
import {textStyles} from './textStyles';

/** The payload is the contract's web address. */
export type ViewContractAction = {label: string; payload: string};

type PaymentScheduleProps = {
  schedule: ScheduleEntry[];
  notes: string[];
  viewContractAction?: ViewContractAction | null;
  showPayNow?: boolean;
};

export function PaymentSchedule({
  schedule,
  notes,
  viewContractAction,
  showPayNow = false,
}: PaymentScheduleProps) {
  // Returns the missing action itself, null or undefined, when there is nothing to link to, and
  // React renders neither. That is why the caller below may build its label with `?.`: the
  // resulting text is then dropped.
  const contractLink = (text: string) =>
    viewContractAction && (
      <Text
        accessibilityRole="link"
        onPress={() => openAddress(viewContractAction.payload)}
        style={styles.link}
      >
        {text}
      </Text>
    );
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
          {index === notes.length - 1 && contractLink(` ${viewContractAction?.label}.`)}
        </Text>
      ))}
      {notes.length === 0 && viewContractAction && (
        <Text style={[textStyles.caption, styles.note]}>{contractLink(viewContractAction.label)}</Text>
      )}
    </View>
  );
}

/**
 * With three notes, the one at index 2 carries the link, after a space and followed by a full
 * stop. The nested text inherits the caption style and changes the colour alone.
 */
const styles = StyleSheet.create({
  note: {marginTop: spacing.spacingHalfx, color: readableColor(customColors.onSurfaceSecondary)},
  link: {color: readableBlue},
});
