import {RecentAccountNumbersContainer} from '#/components/fields/RecentAccountNumbersContainer';
import {BillerNumberEntry} from '../components/BillerNumberEntry';
import type {Account} from './useAccount';

interface BillPayAccountNumberProps {
  account: Account;
  /** Is called with a number that was paid before. */
  onRecentNumber: (accountNumber: string) => void;
  openCamera: () => void;
}

/** Asks for the number of the account to pay. */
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
