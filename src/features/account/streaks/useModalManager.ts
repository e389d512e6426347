import {useState} from 'react';
import {useDispatch} from 'react-redux';
import {emitAnalyticEventAction} from '#/core/analytics';

export type StreakModalType = 'zero-streak' | 'positive-streak' | 'milestone';

const eventNames = {
  'zero-streak': 'RACHAS_ZERO_STREAK',
  'positive-streak': 'RACHAS_ACTUAL_STREAK',
  milestone: 'RACHAS_GOAL',
} as const;

/** Which explanation was opened last, and whether it still is. Each opening is reported. */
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
