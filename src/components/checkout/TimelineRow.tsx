import {StyleSheet, Text, View} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {getPaymentMethodIcon} from '#/components/cards/getPaymentMethodIcon';
import {Spinner} from '#/components/messages/Spinner';
import {readableBlue, readableColor} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {type TranslationKey, translate} from '#/localisation/i18n';
import type {IconName} from '#/svg/Icon';
import {RoundIcon} from '#/svg/RoundIcon';
import {colors, customColors, fonts, spacing} from '#/theme/theme';

const readableRed = readableColor(customColors.alert);

export enum TimelineRowCheckType {
  CHECK,
  PROCESSING,
  UNCHECK,
  ALERT,
  UPCOMING,
  OVERDUE,
  PAID,
}

type StateIcon = {name: IconName; color: string; iconColor: string; meaning?: TranslationKey};

const uncheckedIcon: StateIcon = {
  name: 'circle',
  color: customColors.tavuLightGray,
  iconColor: customColors.tavuGray,
};

/**
 * The icon for each state. It has a `meaning` for screen readers if the texts of the row don't name the
 * state.
 */
const stateIcons: Record<TimelineRowCheckType, StateIcon> = {
  [TimelineRowCheckType.CHECK]: {name: 'check', color: readableBlue, iconColor: colors.surface},
  [TimelineRowCheckType.PROCESSING]: {
    name: 'hourglass',
    color: customColors.tavuBackgroundBlue,
    iconColor: readableBlue,
    meaning: 'repayment_loan_processing_status',
  },
  [TimelineRowCheckType.UNCHECK]: uncheckedIcon,
  [TimelineRowCheckType.ALERT]: {
    name: 'alert-triangle',
    color: customColors.alertBackgroundRed,
    iconColor: readableRed,
  },
  [TimelineRowCheckType.UPCOMING]: {
    name: 'calendar',
    color: customColors.tavuBackgroundBlue,
    iconColor: readableBlue,
  },
  [TimelineRowCheckType.OVERDUE]: {
    name: 'clock',
    color: readableRed,
    iconColor: colors.surface,
    meaning: 'repayment_loan_overdue_status',
  },
  [TimelineRowCheckType.PAID]: {
    name: 'check',
    color: customColors.tavuLightBlue,
    iconColor: readableBlue,
    meaning: 'repayment_loan_paid_status',
  },
};

type TimelineRowProps = {
  check: TimelineRowCheckType;
  /** Draws a line down to the icon of the next row. */
  showConnector?: boolean;
  leftTitle: string;
  leftValue: string;
  rightTitle: string;
  rightValue: string;
  paymentMethod?: string | null;
  isLoading?: boolean;
  onClick?: (valueKey: string) => void;
  valueKey: string;
};

/** A row of a timeline, such as a payment, with its state, date and amount. */
export function TimelineRow({
  check,
  showConnector = false,
  leftTitle,
  leftValue,
  rightTitle,
  rightValue,
  paymentMethod,
  isLoading = false,
  onClick,
  valueKey,
}: TimelineRowProps) {
  const {meaning, ...drawing} = stateIcons[check] ?? uncheckedIcon;
  const content = (
    <>
      <View style={styles.track}>
        <View aria-label={meaning && translate(meaning)} role={meaning && 'img'}>
          <RoundIcon {...drawing} size={ICON_SIZE} />
        </View>
        {showConnector && <View style={styles.connector} />}
      </View>
      <View style={styles.facts}>
        <View style={styles.date}>
          <Text style={textStyles.caption}>{leftTitle}</Text>
          <Text style={textStyles.label}>{leftValue}</Text>
        </View>
        {isLoading ? (
          <Spinner />
        ) : (
          <View style={styles.amount}>
            <Text style={textStyles.caption}>{rightTitle}</Text>
            <View style={styles.value}>
              {paymentMethod ? getPaymentMethodIcon(paymentMethod, true) : null}
              <Text style={[textStyles.label, fonts.medium]}>{rightValue}</Text>
            </View>
          </View>
        )}
      </View>
    </>
  );
  return onClick ? (
    <MultiplatformPressable onPress={() => onClick(valueKey)} style={styles.row}>
      {content}
    </MultiplatformPressable>
  ) : (
    <View accessible style={styles.row}>
      {content}
    </View>
  );
}

const ICON_SIZE = 28;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: spacing.spacingOneAndHalfx,
    paddingVertical: spacing.spacingOneAndHalfx,
  },
  track: {alignItems: 'center'},
  // The line extends through the padding between this row and the next, up to the next icon.
  connector: {
    flex: 1,
    width: 1.5,
    marginTop: spacing.spacingHalfx,
    marginBottom: spacing.spacingHalfx - 2 * spacing.spacingOneAndHalfx,
    backgroundColor: customColors.lightGray,
  },
  // With a large font, the amount wraps below the date.
  facts: {flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.spacingOneAndHalfx},
  date: {flexGrow: 1, maxWidth: '100%'},
  amount: {marginLeft: 'auto', alignItems: 'flex-end'},
  value: {flexDirection: 'row', alignItems: 'center', gap: spacing.spacing1x},
});
