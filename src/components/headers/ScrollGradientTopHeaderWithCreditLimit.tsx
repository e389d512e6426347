import {Fragment, type ReactElement} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {
  type StreakDetails,
  StreakDetailsContainer,
} from '#/components/account/StreakDetailsContainer';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {
  type DueDateTimer,
  DueInTimerContainer,
  DueInTimerPlace,
} from '#/components/cards/DueInTimerContainer';
import {FittingText} from '#/components/text/FittingText';
import {darkenForWhiteText, isReadableOn} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {Icon} from '#/svg/Icon';
import {type AppTheme, colors, loadingAppTheme, spacing} from '#/theme/theme';
import {CenteredHeader, CenteredHeaderVariant} from './CenteredHeader';
import {TavuLinearGreadient} from './TavuLinearGreadient';

/** The full strength of the shadow under a search bar, once content has gone beneath it. */
export const ANDROID_TARGET_OPACITY = 6;
export const IOS_TARGET_OPACITY = 0.1;

/** The part of the header over which the content lies. */
export const HEADER_OVERLAP = 80;

export type ScrollGradientTopHeaderProps = {
  header?: string;
  /** The large figure: the credit available, or the member's name. */
  mainText: string;
  /** The caption above the figure. */
  subtext: string;
  withLockIcon?: boolean;
  /** At the right end of the header. */
  icons?: ReactElement[];
  appTheme?: AppTheme | null;
  onClickMainContainer?: () => void;
  dueDateTimer?: DueDateTimer | null;
  /** It isn't known yet whether there is a `dueDateTimer`. */
  isAwaitingDueDate?: boolean;
  streakDetails?: StreakDetails | null;
  hideTavuLogo?: boolean;
};

export function ScrollGradientTopHeaderWithCreditLimit({
  header,
  mainText,
  subtext,
  withLockIcon = false,
  icons = [],
  appTheme,
  onClickMainContainer,
  dueDateTimer,
  isAwaitingDueDate = false,
  streakDetails,
  hideTavuLogo = false,
}: ScrollGradientTopHeaderProps) {
  const {top} = useSafeAreaInsets();
  const theme: AppTheme = appTheme ?? loadingAppTheme;
  const {start, end} = theme.colors;
  const gradientColors = (theme.gradientColors ?? [start, end]).map(darkenForWhiteText);
  const hasReadableTint =
    theme.tint && gradientColors.every(ground => isReadableOn(ground, theme.tint ?? ''));
  return (
    <TavuLinearGreadient
      style={[styles.header, {paddingTop: top + spacing.spacing1x}]}
      theme={{...theme, gradientColors}}
    >
      <CenteredHeader
        childrenLeft={!hideTavuLogo && <Text style={[textStyles.heading, styles.white]}>tavu</Text>}
        childrenRight={icons.map((icon, index) => (
          <Fragment key={icon.key ?? index}>{icon}</Fragment>
        ))}
        text={header}
        variant={CenteredHeaderVariant.LIGHT}
      />
      <MultiplatformPressable
        accessibilityRole={onClickMainContainer && 'button'}
        disabled={!onClickMainContainer}
        onPress={onClickMainContainer}
        style={styles.figure}
      >
        <Text style={[textStyles.body, {color: hasReadableTint ? theme.tint : colors.surface}]}>
          {subtext}
        </Text>
        <View style={styles.row}>
          {withLockIcon && <Icon color={DIMMED_WHITE} name="lock" size={16} />}
          <FittingText
            numberOfLines={2}
            style={[
              textStyles.figure,
              styles.white,
              styles.mainText,
              withLockIcon && {color: DIMMED_WHITE},
            ]}
          >
            {mainText}
          </FittingText>
        </View>
      </MultiplatformPressable>
      {dueDateTimer && <DueInTimerContainer timer={dueDateTimer} />}
      {isAwaitingDueDate && <DueInTimerPlace />}
      {streakDetails && <StreakDetailsContainer details={streakDetails} />}
    </TavuLinearGreadient>
  );
}

const DIMMED_WHITE = 'rgba(255, 255, 255, 0.75)';

const styles = StyleSheet.create({
  header: {
    paddingHorizontal: spacing.gutter,
    paddingBottom: HEADER_OVERLAP + spacing.spacing2x,
    gap: spacing.spacingOneAndHalfx,
  },
  figure: {minHeight: 44, alignItems: 'center', justifyContent: 'center'},
  row: {maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: spacing.spacingHalfx},
  white: {color: colors.surface},
  mainText: {flexShrink: 1, textAlign: 'center'},
});
