/*
 * Shows the current streak and the next milestone side by side on a darkened strip. The strip
 * opens the StreakMilestones screen when the details hold calendar steps, and is otherwise
 * disabled. A placeholder shares the strip's style to stand in during loading.
 */
import {StyleSheet, Text, View} from 'react-native';
import type {StreakDetails} from '#/api/types/account';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {textStyles} from '#/components/text/textStyles';
import {navigateByName} from '#/core/navigation';
import {Icon, type IconName} from '#/svg/Icon';
import {colors, spacing} from '#/theme/theme';

type StreakDetailsContainerProps = {
  details: StreakDetails;
  /** The opacity of the black overlay that makes the white texts readable, from 0 to 1. */
  overlayOpacity?: number;
};

export function StreakDetailsContainer({details, overlayOpacity = 0}: StreakDetailsContainerProps) {
  const {currentStreak, milestoneStreak, reward, calendar} = details;
  // False for a missing calendar as well as for an empty step list. It decides the button role,
  // the press and the chevrons together, so the strip does not look pressable when it is not.
  const hasCalendar = !!calendar?.steps?.length;
  // Dropping empty parts avoids a stray space: 'Goal' and '$5' give 'Goal $5', while without a
  // reward value the result is just 'Goal'.
  const goal = [milestoneStreak.label, reward.value?.displayValue].filter(Boolean).join(' ');
  return (
    <MultiplatformPressable
      accessibilityRole={hasCalendar ? 'button' : undefined}
      disabled={!hasCalendar}
      hideRippleOverflow
      onPress={() => navigateByName('StreakMilestones')}
      style={[styles.strip, {backgroundColor: `rgba(0, 0, 0, ${Math.max(overlayOpacity, 0.15)})`}]}
    >
      <StreakCount
        icon="flame"
        label={currentStreak.label}
        opens={hasCalendar}
        value={currentStreak.value}
      />
      <View style={styles.line} />
      <StreakCount icon="gift" label={goal} opens={hasCalendar} value={milestoneStreak.value} />
    </MultiplatformPressable>
  );
}

/** Reserves the space for `StreakDetailsContainer` while its details load, to avoid a layout shift. */
export const StreakDetailsPlaceholder = () => <View style={[styles.strip, styles.place]} />;

type StreakCountProps = {icon: IconName; label: string; value: number; opens: boolean};

/**
 * One half of the strip. `opens` merely shows the chevron; the press is handled by the surrounding
 * strip.
 */
function StreakCount({icon, label, value, opens}: StreakCountProps) {
  return (
    <View style={styles.half}>
      <View style={styles.row}>
        <Text style={[textStyles.caption, styles.text]}>{label}</Text>
        {opens && <Icon color={colors.surface} name="chevron-right" size={12} />}
      </View>
      <View style={styles.row}>
        <Icon color={colors.surface} name={icon} size={20} />
        <Text style={[textStyles.value, styles.text]}>{value}</Text>
      </View>
    </View>
  );
}

/**
 * The overlay is never lighter than 0.15: an `overlayOpacity` of 0 gives 0.15, and 0.4 stays 0.4.
 * The placeholder uses that same minimum, so keep the two in step. Its fixed height of 68 stands
 * in for the height that the texts would give the strip.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    paddingVertical: spacing.spacingOneAndHalfx,
    borderRadius: spacing.spacingOneAndHalfx,
  },
  place: {height: 68, backgroundColor: 'rgba(0, 0, 0, 0.15)'},
  line: {width: 2, backgroundColor: colors.surface},
  half: {
    flex: 1,
    paddingHorizontal: spacing.spacingOneAndHalfx,
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.spacingHalfx,
  },
  row: {flexDirection: 'row', alignItems: 'center', gap: spacing.spacingHalfx},
  text: {flexShrink: 1, color: colors.surface, textAlign: 'center'},
});
