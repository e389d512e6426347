import type {ReactElement} from 'react';
import {InfoSheet} from '#/components/sheets/InfoSheet';
import {type TranslationKey, translate} from '#/localisation/i18n';
import {StreakIllustration} from '#/svg/illustrations/StreakIllustration';
import {TrophyIllustration} from '#/svg/illustrations/TrophyIllustration';
import type {StreakModalType} from './useModalManager';

type Explanation = {title: TranslationKey; description: TranslationKey; drawing: ReactElement};

const drawingSize = {height: 128, width: 160};

const explanations: Record<StreakModalType, Explanation> = {
  'zero-streak': {
    title: 'streak_modal_streak_title',
    description: 'streak_modal_zero_streak_description',
    drawing: <StreakIllustration {...drawingSize} />,
  },
  'positive-streak': {
    title: 'streak_modal_streak_title',
    description: 'streak_modal_positive_streak_description',
    drawing: <StreakIllustration {...drawingSize} />,
  },
  milestone: {
    title: 'streak_modal_milestone_title',
    description: 'streak_modal_milestone_description_values',
    drawing: <TrophyIllustration {...drawingSize} />,
  },
};

type StreakModalProps = {
  type: StreakModalType;
  isVisible: boolean;
  /** The number of payments until the next reward. */
  streakGoal: number;
  onClose: () => void;
};

/** Explains the user's streak, or its next reward. */
export function StreakModal({type, isVisible, streakGoal, onClose}: StreakModalProps) {
  const {title, description, drawing} = explanations[type];
  return (
    <InfoSheet
      description={translate(description, {streakGoal})}
      illustration={drawing}
      isVisible={isVisible}
      onClose={onClose}
      title={translate(title)}
    />
  );
}
