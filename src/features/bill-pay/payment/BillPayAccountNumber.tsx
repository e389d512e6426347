import {RecentAccountNumbersContainer} from '#/components/fields/RecentAccountNumbersContainer';
import {BillerNumberEntry} from '../components/BillerNumberEntry';
import type {Account} from './useAccount';

interface BillPayAccountNumberProps {
  account: Account;
  /** Called with a number that the user has paid before. */
  onRecentNumber: (accountNumber: string) => void;
  openCamera: () => void;
}

/** The number of the account to pay. The user can also choose one that they have paid before. */
export function BillPayAccountNumber({
  account,
  onRecentNumber,
  openCamera,
}: BillPayAccountNumberProps) {
  const {barcodeInput, error, numberInput} = account;
  return (
    <>
      <BillerNumberEntry
        accountNumber={account.typedNumber}
        barcodeInput={barcodeInput}
        error={error}
        numberInput={numberInput}
        onAccountNumberChange={account.changeAccountNumber}
        openCamera={openCamera}
      />
      <RecentAccountNumbersContainer
        accountNumber={account.accountNumber}
        onAccountNumberChange={onRecentNumber}
        recentlyUsedAccountNumbers={account.recentNumbers}
      />
    </>
  );
}
