import {StyleSheet, Text, View} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {TavuLinearGreadient} from '#/components/headers/TavuLinearGreadient';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {type AppTheme, colors, spacing} from '#/theme/theme';
import {getLauncherForTheme} from './getLauncherForTheme';

type AppThemeSquareProps = {
  theme: AppTheme;
  isActive: boolean;
  onPress: (uuid: string) => void;
};

/** A theme that the user can select, unless it is already active. */
export function AppThemeSquare({theme, isActive, onPress}: AppThemeSquareProps) {
  return (
    <MultiplatformPressable
      aria-selected={isActive}
      disabled={isActive}
      onPress={() => onPress(theme.uuid)}
      style={styles.cell}
    >
      <TavuLinearGreadient style={styles.square} theme={theme}>
        {getLauncherForTheme(theme)}
        {isActive && (
          <View style={styles.tag}>
            <Text style={styles.tagText}>{translate('account_customize_theme_active')}</Text>
          </View>
        )}
      </TavuLinearGreadient>
      <Text style={textStyles.label}>{theme.title}</Text>
    </MultiplatformPressable>
  );
}

const styles = StyleSheet.create({
  cell: {gap: spacing.spacingHalfx},
  square: {
    aspectRatio: 1,
    justifyContent: 'flex-end',
    padding: spacing.spacingOneAndHalfx,
    borderRadius: spacing.spacing1x,
  },
  tag: {
    position: 'absolute',
    top: spacing.spacingOneAndHalfx,
    right: spacing.spacingOneAndHalfx,
    paddingHorizontal: spacing.spacing1x,
    paddingVertical: spacing.spacingQuarterx,
    borderRadius: 10,
    backgroundColor: 'rgba(68, 68, 68, 0.3)',
  },
  tagText: {...textStyles.badge, color: colors.surface},
});
