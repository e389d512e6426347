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

/** The opacity of the shadow under a search bar while content is scrolled beneath it. Not used yet. */
export const ANDROID_TARGET_OPACITY = 6;
export const IOS_TARGET_OPACITY = 0.1;

/** The height by which the content overlaps the header. */
export const HEADER_OVERLAP = 80;

export type ScrollGradientTopHeaderProps = {
  header?: string;
  /** The large text: the available credit, or the member's name. */
  mainText: string;
  /** The caption above `mainText`. */
  subtext: string;
  withLockIcon?: boolean;
  /** The buttons at the right end of the header. */
  icons?: ReactElement[];
  appTheme?: AppTheme | null;
  onClickMainContainer?: () => void;
  dueDateTimer?: DueDateTimer | null;
  streakDetails?: StreakDetails | null;
  /** Set this while `streakDetails` are loading, to reserve their space. */
  isAwaitingStreak?: boolean;
  hideTavuLogo?: boolean;
};

/** Memoised, because the list below re-renders constantly while it is scrolled. */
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
  const backgrounds = theme.gradientColors ?? [theme.colors.start, theme.colors.end];
  const overlayOpacity = getOverlayOpacity(backgrounds);
  const {tint = colors.surface} = theme;
  const isTintReadable = backgrounds.every(background => isReadableOn(background, tint));
  return (
    <TavuLinearGreadient style={[styles.header, {paddingTop: top}]} theme={theme}>
      {overlayOpacity > 0 && (
        <LinearGradient
          colors={[getBlack(overlayOpacity), getBlack(overlayOpacity), getBlack(0)]}
          locations={[0, 0.6, 1]}
          style={[styles.overlay, {height: top + OVERLAY_HEIGHT}]}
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
          {withLockIcon && <Icon color={TRANSLUCENT_WHITE} name="lock" size={16} />}
          <Text
            numberOfLines={2}
            style={[
              textStyles.figure,
              styles.white,
              styles.mainText,
              withLockIcon && {color: TRANSLUCENT_WHITE},
            ]}
          >
            {mainText}
          </Text>
        </View>
      </MultiplatformPressable>
      {dueDateTimer && <DueInTimerContainer timer={dueDateTimer} />}
      {streakDetails && (
        <StreakDetailsContainer details={streakDetails} overlayOpacity={overlayOpacity} />
      )}
      {isAwaitingStreak && <StreakDetailsPlaceholder />}
    </TavuLinearGreadient>
  );
});

/** On the home screen, which has no title, the logo is the heading. */
function Logo({isTitle}: {isTitle: boolean}) {
  const style = [textStyles.heading, styles.white];
  return isTitle ? (
    <ScreenTitle aria-label={translate('tab_bar_home')} style={style}>
      {LOGO_TEXT}
    </ScreenTitle>
  ) : (
    <Text style={style}>{LOGO_TEXT}</Text>
  );
}

const LOGO_TEXT = 'tavu';
const TRANSLUCENT_WHITE = 'rgba(255, 255, 255, 0.75)';

/** The height of the dark gradient. It covers the title and the large text, and fades out below them. */
const OVERLAY_HEIGHT = 200;
const getBlack = (opacity: number) => `rgba(0, 0, 0, ${opacity})` as const;

const styles = StyleSheet.create({
  header: {
    paddingHorizontal: spacing.gutter,
    paddingBottom: HEADER_OVERLAP + spacing.spacing2x,
    gap: spacing.spacingOneAndHalfx,
  },
  overlay: {position: 'absolute', top: 0, left: 0, right: 0},
  figure: {minHeight: 52, alignItems: 'center', justifyContent: 'center'},
  row: {maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: spacing.spacingHalfx},
  subtext: {textAlign: 'center'},
  white: {color: colors.surface},
  mainText: {flexShrink: 1, textAlign: 'center'},
});
