import {useDispatch} from 'react-redux';
import {emitAnalyticEventAction} from '#/core/analytics';
import {translate} from '#/localisation/i18n';
import {PillRow} from './PillRow';

type RecentAccountNumbersContainerProps = {
  recentlyUsedAccountNumbers: string[];
  /** The current text of the field for the account number. */
  accountNumber: string;
  /** Whether a press on the selected number has an effect, such as submitting it again. */
  canPressSelected?: boolean;
  onAccountNumberChange: (accountNumber: string) => void;
};

/**
 * Suggests account numbers that the user has entered before. Place it below the field for the account number.
 */
export function RecentAccountNumbersContainer({
  recentlyUsedAccountNumbers,
  accountNumber,
  canPressSelected = false,
  onAccountNumberChange,
}: RecentAccountNumbersContainerProps) {
  const dispatch = useDispatch();

  function choose(number: string) {
    if (number !== accountNumber || canPressSelected) {
      onAccountNumberChange(number);
      dispatch(emitAnalyticEventAction({name: 'SUGGESTED_ACCOUNT_NUMBER_CLICK'}));
    }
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
