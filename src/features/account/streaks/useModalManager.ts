import {useState} from 'react';
import {useDispatch} from 'react-redux';
import {emitAnalyticEventAction} from '#/core/analytics';

export type StreakModalType = 'zero-streak' | 'positive-streak' | 'milestone';

const eventNames = {
  'zero-streak': 'RACHAS_ZERO_STREAK',
  'positive-streak': 'RACHAS_ACTUAL_STREAK',
  milestone: 'RACHAS_GOAL',
} as const;

/** Opens and closes the sheet that explains streaks, and logs each opening. */
export function useModalManager() {
  const [type, setType] = useState<StreakModalType>('milestone');
  const [isVisible, setIsVisible] = useState(false);
  const dispatch = useDispatch();

  const open = (newType: StreakModalType) => {
    setType(newType);
    setIsVisible(true);
    dispatch(emitAnalyticEventAction({name: eventNames[newType]}));
  };
  return {type, isVisible, open, close: () => setIsVisible(false)};
}
