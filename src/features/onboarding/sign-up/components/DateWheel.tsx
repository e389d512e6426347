import {StyleSheet, View} from 'react-native';
import {translate} from '#/localisation/i18n';
import {language} from '#/platform/language';
import {customColors, spacing} from '#/theme/theme';
import {ROW_HEIGHT, WHEEL_HEIGHT, WheelColumn} from './WheelColumn';

export interface DateWheelProps {
  value: Date;
  minDate: Date;
  maxDate: Date;
  onDateChange: (date: Date) => void;
}

const countFrom = (first: number, length: number) =>
  Array.from({length}, (_, index) => String(first + index));

/**
 * Returns the names of the months. Formats them in UTC, because phones in Cancún and Chihuahua would otherwise
 * return the month before: Hermes's `Date` applies today's offset to past dates, but its `Intl` the one from back
 * then.
 */
function getMonthNames(): string[] {
  const {format} = new Intl.DateTimeFormat(language, {month: 'long', timeZone: 'UTC'});
  return countFrom(0, 12).map(month => format(Date.UTC(2000, Number(month))));
}

const countDays = (year: number, month: number) => new Date(year, month + 1, 0).getDate();

/** Three wheels, which select a day, a month and a year. */
export function DateWheel({value, minDate, maxDate, onDateChange}: DateWheelProps) {
  const [year, month, day] = [value.getFullYear(), value.getMonth(), value.getDate()];
  const firstYear = minDate.getFullYear();

  /** Reports the selected date. If the month is too short for the selected day, uses its last day. */
  function change(newYear: number, newMonth: number, newDay: number) {
    const date = new Date(newYear, newMonth, Math.min(newDay, countDays(newYear, newMonth)));
    onDateChange(new Date(Math.min(Math.max(+date, +minDate), +maxDate)));
  }

  return (
    <View style={styles.wheel}>
      <View style={styles.middle} />
      <WheelColumn
        index={day - 1}
        label={translate('date_day')}
        onIndexChange={index => change(year, month, index + 1)}
        texts={countFrom(1, countDays(year, month))}
      />
      <WheelColumn
        index={month}
        label={translate('date_month')}
        onIndexChange={index => change(year, index, day)}
        texts={getMonthNames()}
      />
      <WheelColumn
        index={year - firstYear}
        label={translate('date_year')}
        onIndexChange={index => change(firstYear + index, month, day)}
        texts={countFrom(firstYear, maxDate.getFullYear() - firstYear + 1)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  wheel: {alignSelf: 'stretch', flexDirection: 'row', height: WHEEL_HEIGHT},
  middle: {
    position: 'absolute',
    top: (WHEEL_HEIGHT - ROW_HEIGHT) / 2,
    left: 0,
    right: 0,
    height: ROW_HEIGHT,
    borderRadius: spacing.spacing1x,
    backgroundColor: customColors.notificationBackground,
  },
});
