import {StyleSheet, Text, View} from 'react-native';
import type {StreakDetails} from '#/api/types/account';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {StreakFlame} from '#/svg/marks/StreakFlame';
import {customColors, spacing} from '#/theme/theme';
import {StreakCard} from './StreakCard';

type StreakInfoCardProps = {
  calendar: NonNullable<StreakDetails['calendar']>;
  onInfoPress: () => void;
};

/** The card with the length of the user's current streak. */
export const StreakInfoCard = ({calendar, onInfoPress}: StreakInfoCardProps) => (
  <StreakCard onInfoPress={onInfoPress} title={translate('streak.detail.info.title')}>
    <View style={styles.row}>
      <View style={styles.disc}>
        <StreakFlame size={28} />
      </View>
      <Text style={styles.length}>
        {translate('streak.detail.info.length', {count: calendar.totalStreak})}
      </Text>
    </View>
  </StreakCard>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: spacing.spacingOneAndHalfx,
  },
  disc: {
    width: 48,
    height: 48,
    borderRadius: spacing.spacing3x,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: customColors.tavuLightGray,
  },
  length: {...textStyles.figure, flexShrink: 1, color: readableBlue},
});
