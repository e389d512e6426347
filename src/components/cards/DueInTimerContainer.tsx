import {StyleSheet, Text} from 'react-native';
import type {DueDateTimer} from '#/api/types/bootstrap';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {ActionComponent} from '#/components/serverActions';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {Icon} from '#/svg/Icon';
import {colors, fonts, spacing} from '#/theme/theme';

export function DueInTimerContainer({timer}: {timer: DueDateTimer}) {
  return (
    <ActionComponent action={{type: 'GO_TO_REPAYMENT', label: '', payload: ''}}>
      {goToRepayment => (
        <MultiplatformPressable hideRippleOverflow onPress={goToRepayment} style={styles.pill}>
          <Icon color={readableBlue} name="clock" size={22} />
          <Text style={[textStyles.body, styles.text]}>
            {timer.description}{' '}
            <Text style={fonts.medium}>{timer.dueDate.replaceAll(' ', NO_BREAK_SPACE)}</Text>
          </Text>
        </MultiplatformPressable>
      )}
    </ActionComponent>
  );
}

/** Replaces the spaces in the date, so that a narrow phone never splits the date between two lines. */
const NO_BREAK_SPACE = '\u00a0';

const styles = StyleSheet.create({
  pill: {
    minHeight: 50,
    paddingHorizontal: spacing.spacing2x,
    paddingVertical: spacing.spacingHalfx,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacingOneAndHalfx,
    borderRadius: 25,
    backgroundColor: colors.surface,
  },
  text: {flex: 1, color: readableBlue},
});
