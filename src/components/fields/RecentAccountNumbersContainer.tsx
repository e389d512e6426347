import {useDispatch} from 'react-redux';
import {emitAnalyticEventAction} from '#/core/analytics';
import {translate} from '#/localisation/i18n';
import {PillRow} from './PillRow';

type RecentAccountNumbersContainerProps = {
  recentlyUsedAccountNumbers: string[];
  /** The current text of the field for the account number. */
  accountNumber: string;
  onAccountNumberChange: (accountNumber: string) => void;
};

/**
 * Suggests account numbers that the user has entered before. Place it below the field for the account number.
 */
export function RecentAccountNumbersContainer({
  recentlyUsedAccountNumbers,
  accountNumber,
  onAccountNumberChange,
}: RecentAccountNumbersContainerProps) {
  const dispatch = useDispatch();

  function choose(number: string) {
    onAccountNumberChange(number);
    dispatch(emitAnalyticEventAction({name: 'SUGGESTED_ACCOUNT_NUMBER_CLICK'}));
  }

  return recentlyUsedAccountNumbers.length > 0 ? (
    <PillRow
      label={translate('recent_account_numbers')}
      onPillPress={choose}
      selectedIndex={recentlyUsedAccountNumbers.indexOf(accountNumber)}
      texts={recentlyUsedAccountNumbers}
    />
  ) : null;
}
