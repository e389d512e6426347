import {LinearGradient} from 'expo-linear-gradient';
import {StyleSheet, Text, View} from 'react-native';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {readableBlue} from '#/components/text/readableColor';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import {textStyles} from '#/components/text/textStyles';
import type {IconName} from '#/svg/Icon';
import {RoundIcon} from '#/svg/RoundIcon';
import {colors, customColors, spacing} from '#/theme/theme';
import {OverUnderText} from '../components/OverUnderText';

const icons = {Timer: 'clock', Invoice: 'receipt'} satisfies Record<string, IconName>;

export type QuestIcon = keyof typeof icons;

type QuestScreenHeaderProps = {
  icon: QuestIcon;
  title: string;
  subtitle: string;
  /** Whether the user has completed the task. */
  completed: boolean;
  containerTitle: string;
  containerOver: number | string;
  containerUnder: number | string;
};

/** The description of a VIP task, and the user's progress. */
export function QuestScreenHeader({
  icon,
  title,
  subtitle,
  completed,
  containerTitle,
  containerOver,
  containerUnder,
}: QuestScreenHeaderProps) {
  const textColor = completed ? colors.surface : undefined;
  return (
    <View style={styles.header}>
      <RoundIcon
        color={customColors.bannerBlue}
        iconColor={readableBlue}
        name={icons[icon]}
        size={72}
      />
      <View style={styles.texts}>
        <ScreenTitle style={styles.centered}>{title}</ScreenTitle>
        <Text style={[textStyles.body, styles.centered]}>{subtitle}</Text>
      </View>
      <ElevatedContainer customStyles={styles.card}>
        {completed && (
          <LinearGradient
            colors={COMPLETED_GRADIENT}
            end={{x: 0, y: 1}}
            start={{x: 0.8, y: 0}}
            style={[StyleSheet.absoluteFill, styles.ground]}
          />
        )}
        <Text style={[textStyles.caption, {color: textColor ?? customColors.secondaryText}]}>
          {containerTitle}
        </Text>
        <OverUnderText
          highlightOver
          over={containerOver}
          textColor={textColor}
          under={containerUnder}
        />
      </ElevatedContainer>
    </View>
  );
}

/** The background of a completed task's progress, dark enough for white text. */
const COMPLETED_GRADIENT = ['#0447A3', readableBlue] as const;

const styles = StyleSheet.create({
  header: {alignItems: 'center', gap: spacing.spacing2x},
  texts: {gap: spacing.spacingHalfx},
  centered: {textAlign: 'center'},
  card: {minWidth: '60%', alignItems: 'center', gap: spacing.spacingHalfx},
  ground: {borderRadius: spacing.spacing1x},
});
