import type {ReactElement} from 'react';
import {StyleSheet, Text, View, type ViewStyle} from 'react-native';
import type {StepStatus, StreakStep} from '#/api/types/account';
import {textStyles} from '#/components/text/textStyles';
import {type TranslationKey, translate} from '#/localisation/i18n';
import {Icon} from '#/svg/Icon';
import {Present} from '#/svg/marks/Present';
import {StreakFlame} from '#/svg/marks/StreakFlame';
import {customColors, spacing} from '#/theme/theme';

const STEPS_IN_ROW = 4;

/** Splits the steps of a streak into rows. Empty cells fill up the last row. */
function splitIntoRows(steps: StreakStep[]): (StreakStep | undefined)[][] {
  const rows = Math.ceil(steps.length / STEPS_IN_ROW);
  return Array.from({length: rows}, (_, row) =>
    Array.from({length: STEPS_IN_ROW}, (_, column) => steps[row * STEPS_IN_ROW + column]),
  );
}

/** The calendar of a streak, with its past payments and the upcoming ones. */
export const ProgressTracker = ({steps}: {steps: StreakStep[]}) =>
  splitIntoRows(steps).map((row, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a row has no identity but its index
    <View key={index} style={styles.row}>
      {row.map((step, column) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: an empty cell has no identity but its index
        <PaymentCell key={column} step={step} />
      ))}
    </View>
  ));

/** The texts by which screen readers read the status of a payment. Without a text, only the date is read. */
const statusTexts: Partial<Record<StepStatus, TranslationKey>> = {
  INITIALIZED: 'streak.step.initialized',
  PENDING: 'streak.step.pending',
  ACHIEVED: 'streak.step.achieved',
  BROKEN: 'streak.step.broken',
};

function PaymentCell({step}: {step?: StreakStep}) {
  if (!step) {
    return (
      <View style={styles.cell}>
        <View style={[styles.circle, styles.empty]} />
      </View>
    );
  }
  const meaning = statusTexts[step.status];
  return (
    <View
      accessibilityLabel={meaning ? `${step.dateString}: ${translate(meaning)}` : step.dateString}
      accessibilityRole="image"
      accessible
      style={styles.cell}
    >
      <View style={[styles.circle, getStatusColor(step)]}>{getStatusIcon(step)}</View>
      <Text style={textStyles.caption}>{step.dateString}</Text>
    </View>
  );
}

function getStatusIcon({status, reward}: StreakStep): ReactElement | null {
  switch (status) {
    case 'INITIALIZED':
      return reward ? <Present isUpcoming size={28} /> : null;
    case 'PENDING':
      return <Icon color={customColors.tertiaryText} name="hourglass" size={24} />;
    case 'ACHIEVED':
      return reward ? <Present size={28} /> : <StreakFlame size={28} />;
    default:
      return null;
  }
}

function getStatusColor({status}: StreakStep): ViewStyle | null {
  switch (status) {
    case 'INITIALIZED':
    case 'PENDING':
      return styles.upcoming;
    case 'ACHIEVED':
      return styles.achieved;
    case 'BROKEN':
      return styles.broken;
    default:
      return null;
  }
}

const CIRCLE_SIZE = 50;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    paddingVertical: spacing.spacing1x,
  },
  cell: {alignItems: 'center', gap: spacing.spacingHalfx},
  circle: {
    width: CIRCLE_SIZE,
    height: CIRCLE_SIZE,
    borderRadius: CIRCLE_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: customColors.tavuLightGray,
  },
  empty: {backgroundColor: 'rgba(0, 0, 0, 0.02)'},
  upcoming: {borderWidth: 1.7, borderStyle: 'dashed', borderColor: customColors.tavuGray},
  achieved: {backgroundColor: '#E4F5FF'},
  broken: {backgroundColor: customColors.alertBackgroundRed},
});
