import {useIsFocused} from '@react-navigation/native';
import {useState} from 'react';
import {showToast} from '#/core/toasts';
import {useInterval} from '#/core/useInterval';
import {getToday} from '#/localisation/dateFormatter';
import {translate} from '#/localisation/i18n';

/**
 * How often to check the date. Short enough that the user can't read and sign an outdated plan between two
 * checks.
 */
const CHECK_INTERVAL_MS = 1000;

/**
 * Calls `refetchPlans` if a form stays open until the next day in Mexico, because the due dates of a loan
 * depend on the day on which it is signed. A toast explains the change, unless `refetchPlans` returns a falsy
 * value because the form has no plans yet.
 */
export function useNewDay(isBusy: boolean, refetchPlans: () => unknown) {
  const [day, setDay] = useState(getToday);
  useInterval(useIsFocused() && !isBusy, CHECK_INTERVAL_MS, () => {
    const today = getToday();
    if (today !== day) {
      setDay(today);
      if (refetchPlans()) {
        showToast({type: 'info', title: translate('new_day_text')});
      }
    }
  });
}
