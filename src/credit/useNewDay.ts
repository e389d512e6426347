import {useIsFocused} from '@react-navigation/native';
import {useState} from 'react';
import {showToast} from '#/core/toasts';
import {useInterval} from '#/core/useInterval';
import {formatToday} from '#/localisation/dateFormatter';
import {translate} from '#/localisation/i18n';

/**
 * How often to check the date. Short enough that the user can't read and sign an outdated plan between two
 * checks.
 */
const CHECK_INTERVAL_MS = 1000;

/** Explains why a loan form has returned to the choice of plans by itself. */
export const showNewDayToast = () =>
  showToast({type: 'info', title: translate('new_day_title'), text: translate('new_day_text')});

/**
 * Calls `refetchPlans` if a form stays open until the next day in Mexico, because the due dates of a loan
 * depend on the day on which it is signed.
 */
export function useNewDay(isBusy: boolean, refetchPlans: () => void) {
  const [day, setDay] = useState(formatToday);
  useInterval(useIsFocused() && !isBusy, CHECK_INTERVAL_MS, () => {
    const today = formatToday();
    if (today !== day) {
      setDay(today);
      refetchPlans();
    }
  });
}
