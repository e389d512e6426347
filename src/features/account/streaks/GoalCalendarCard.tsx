import type {StreakDetails} from '#/api/types/account';
import {translate} from '#/localisation/i18n';
import {ProgressTracker} from './ProgressTracker';
import {StreakCard} from './StreakCard';

type GoalCalendarCardProps = {
  calendar: NonNullable<StreakDetails['calendar']>;
  onInfoPress: () => void;
};

/** The calendar of the payments up to the next reward. */
export const GoalCalendarCard = ({calendar, onInfoPress}: GoalCalendarCardProps) => (
  <StreakCard onInfoPress={onInfoPress} title={translate('streak.detail.calendar.title')}>
    <ProgressTracker steps={calendar.steps} />
  </StreakCard>
);
