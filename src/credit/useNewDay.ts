import {useIsFocused} from '@react-navigation/native';
import {useState} from 'react';
import {showToast} from '#/core/toasts';
import {useInterval} from '#/core/useInterval';
import {formatToday} from '#/localisation/dateFormatter';
import {translate} from '#/localisation/i18n';

/** Shorter than anybody takes to read a plan and sign it. */
const PAUSE_MS = 1000;

/** Explains why a form has returned to its plans by itself. */
export const showNewDayToast = () =>
  showToast({type: 'info', title: translate('new_day_title'), text: translate('new_day_text')});

/**
 * Has a plan drawn up anew where somebody has left its form open until the next day in Mexico: its
 * payments are counted from the day on which it is signed.
 */
export function useNewDay(isBusy: boolean, drawUp: () => void) {
  const [day, setDay] = useState(formatToday);
  useInterval(useIsFocused() && !isBusy, PAUSE_MS, () => {
    const today = formatToday();
    if (today !== day) {
      setDay(today);
      drawUp();
    }
  });
}
