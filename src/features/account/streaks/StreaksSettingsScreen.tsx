import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {useSelector} from 'react-redux';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';
import {AccountPart} from '../components/AccountPart';
import {getStreakDetails} from '../selectors';
import {GoalCalendarCard} from './GoalCalendarCard';
import {RewardHighlightCard} from './RewardHighlightCard';
import {StreakInfoCard} from './StreakInfoCard';
import {StreakModal} from './StreakModal';
import {useModalManager} from './useModalManager';

/** The screen that shows how many payments in a row the user has made on time, and the next rewards. */
export function StreaksSettingsScreen() {
  const details = useSelector(getStreakDetails);
  const modal = useModalManager();
  const {currentStreak, milestoneStreak, calendar} = details ?? {};
  const streak = currentStreak?.value ?? 0;
  return (
    <AccountPart part={calendar} record="accountDetails">
      {shownCalendar => (
        <ScrollView contentContainerStyle={styles.content}>
          <View style={styles.texts}>
            <ScreenTitle style={[textStyles.figure, styles.centered]}>
              {translate('streak.detail.title')}
            </ScreenTitle>
            <Text style={[textStyles.body, styles.centered]}>
              {translate('streak.detail.subtitle')}
            </Text>
          </View>
          <StreakInfoCard
            calendar={shownCalendar}
            onInfoPress={() => modal.open(streak === 0 ? 'zero-streak' : 'positive-streak')}
          />
          <GoalCalendarCard calendar={shownCalendar} onInfoPress={() => modal.open('milestone')} />
          <RewardHighlightCard />
          <StreakModal
            isVisible={modal.isVisible}
            onClose={modal.close}
            streakGoal={(milestoneStreak?.value ?? 0) - streak}
            type={modal.type}
          />
        </ScrollView>
      )}
    </AccountPart>
  );
}

const styles = StyleSheet.create({
  content: {gap: spacing.spacing2x, padding: spacing.gutter, paddingTop: 0},
  texts: {gap: spacing.spacingHalfx},
  centered: {textAlign: 'center'},
});
