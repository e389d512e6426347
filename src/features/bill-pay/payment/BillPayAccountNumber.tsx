import {RecentAccountNumbersContainer} from '#/components/fields/RecentAccountNumbersContainer';
import {BillerNumberEntry} from '../components/BillerNumberEntry';
import type {Account} from './useAccount';

interface BillPayAccountNumberProps {
  account: Account;
  /** Called when the user selects an account number that they have paid before. */
  onRecentNumber: (accountNumber: string) => void;
  openCamera: () => void;
}

/** A field for the account number, and a list of account numbers that the user has paid before. */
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
        canPressSelected={!account.isLoading}
        onAccountNumberChange={onRecentNumber}
        recentlyUsedAccountNumbers={account.recentNumbers}
      />
    </>
  );
}
