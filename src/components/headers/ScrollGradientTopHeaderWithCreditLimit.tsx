import {LinearGradient} from 'expo-linear-gradient';
import {Fragment, memo, type ReactElement} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import type {StreakDetails} from '#/api/types/account';
import type {DueDateTimer} from '#/api/types/bootstrap';
import {
  StreakDetailsContainer,
  StreakDetailsPlaceholder,
} from '#/components/account/StreakDetailsContainer';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {DueInTimerContainer} from '#/components/cards/DueInTimerContainer';
import {getOverlayOpacity, isReadableOn} from '#/components/text/readableColor';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {Icon} from '#/svg/Icon';
import {type AppTheme, colors, loadingAppTheme, spacing} from '#/theme/theme';
import {CenteredHeader, CenteredHeaderVariant} from './CenteredHeader';
import {TavuLinearGreadient} from './TavuLinearGreadient';

/**
 * The full strength of the shadow under a search bar, once content has gone beneath it. No search bar
 * has one yet.
 */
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
  streakDetails?: StreakDetails | null;
  /** Whether to reserve the space for `streakDetails`, which are missing so far. */
  isAwaitingStreak?: boolean;
  hideTavuLogo?: boolean;
};

/** Memoised, because the list below renders all the time while it is scrolled. */
export const ScrollGradientTopHeaderWithCreditLimit = memo(function TopHeader({
  header,
  mainText,
  subtext,
  withLockIcon = false,
  icons = [],
  appTheme,
  onClickMainContainer,
  dueDateTimer,
  streakDetails,
  isAwaitingStreak = false,
  hideTavuLogo = false,
}: ScrollGradientTopHeaderProps) {
  const {top} = useSafeAreaInsets();
  const theme: AppTheme = appTheme ?? loadingAppTheme;
  const grounds = theme.gradientColors ?? [theme.colors.start, theme.colors.end];
  const veil = getOverlayOpacity(grounds);
  const {tint = colors.surface} = theme;
  const isTintReadable = grounds.every(ground => isReadableOn(ground, tint));
  return (
    <TavuLinearGreadient style={[styles.header, {paddingTop: top}]} theme={theme}>
      {veil > 0 && (
        <LinearGradient
          colors={[veilOf(veil), veilOf(veil), veilOf(0)]}
          locations={[0, 0.6, 1]}
          style={[styles.veil, {height: top + VEILED_HEIGHT}]}
        />
      )}
      <CenteredHeader
        childrenLeft={!hideTavuLogo && <Logo isTitle={!header} />}
        childrenRight={icons.map((icon, index) => (
          <Fragment key={icon.key ?? index}>{icon}</Fragment>
        ))}
        text={header}
        variant={CenteredHeaderVariant.LIGHT}
      />
      <MultiplatformPressable
        accessibilityRole={onClickMainContainer && 'button'}
        onPress={onClickMainContainer}
        style={styles.figure}
      >
        <Text
          style={[textStyles.body, styles.subtext, {color: isTintReadable ? tint : colors.surface}]}
        >
          {subtext}
        </Text>
        <View style={styles.row}>
          {withLockIcon && <Icon color={DIMMED_WHITE} name="lock" size={16} />}
          <Text
            numberOfLines={2}
            style={[
              textStyles.figure,
              styles.white,
              styles.mainText,
              withLockIcon && {color: DIMMED_WHITE},
            ]}
          >
            {mainText}
          </Text>
        </View>
      </MultiplatformPressable>
      {dueDateTimer && <DueInTimerContainer timer={dueDateTimer} />}
      {streakDetails && <StreakDetailsContainer details={streakDetails} veil={veil} />}
      {isAwaitingStreak && <StreakDetailsPlaceholder />}
    </TavuLinearGreadient>
  );
});

/** On the home screen, which has no title, the logo is the heading. */
function Logo({isTitle}: {isTitle: boolean}) {
  const style = [textStyles.heading, styles.white];
  return isTitle ? (
    <ScreenTitle aria-label={translate('tab_bar_home')} style={style}>
      {LOGO}
    </ScreenTitle>
  ) : (
    <Text style={style}>{LOGO}</Text>
  );
}

const LOGO = 'tavu';
const DIMMED_WHITE = 'rgba(255, 255, 255, 0.75)';

/** Covers the title and the figure, plus some space for the veil to fade out. */
const VEILED_HEIGHT = 200;
const veilOf = (opacity: number) => `rgba(0, 0, 0, ${opacity})` as const;

const styles = StyleSheet.create({
  header: {
    paddingHorizontal: spacing.gutter,
    paddingBottom: HEADER_OVERLAP + spacing.spacing2x,
    gap: spacing.spacingOneAndHalfx,
  },
  veil: {position: 'absolute', top: 0, left: 0, right: 0},
  figure: {minHeight: 52, alignItems: 'center', justifyContent: 'center'},
  row: {maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: spacing.spacingHalfx},
  subtext: {textAlign: 'center'},
  white: {color: colors.surface},
  mainText: {flexShrink: 1, textAlign: 'center'},
});
