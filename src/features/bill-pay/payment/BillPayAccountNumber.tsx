import {Input} from '#/components/fields/Input';
import {RecentAccountNumbersContainer} from '#/components/fields/RecentAccountNumbersContainer';
import type {AugmentedInput} from '../billerInputs';
import type {Account} from './useAccount';

/** What a number looks like: "55 0000 0000". */
function getExample({mask, type}: AugmentedInput): string {
  const example = mask.replace(/[[\]]/g, '');
  return type === 'PHONE_NUMBER' ? `55 ${example.slice(2).trimStart()}` : example;
}

interface BillPayAccountNumberProps {
  account: Account;
  /** What the number is called. */
  label: string;
  /** Is called with a number that was paid before. */
  onRecentNumber: (accountNumber: string) => void;
}

/** Asks for the number of the account that is to be paid. */
export function BillPayAccountNumber({account, label, onRecentNumber}: BillPayAccountNumberProps) {
  const {accountNumber, error, numberInput, selectedProduct} = account;
  return (
    <>
      {numberInput && (
        <Input
          accessibilityLabel={label}
          error={error}
          keyboardType={numberInput.keyboardType === 'ALPHANUMERIC' ? 'default' : 'phone-pad'}
          onChangeText={account.changeAccountNumber}
          placeholder={getExample(numberInput)}
          v2
          value={accountNumber}
        />
      )}
      <RecentAccountNumbersContainer
        accountNumber={accountNumber}
        onAccountNumberChange={onRecentNumber}
        recentlyUsedAccountNumbers={selectedProduct?.recentlyUsedAccountNumbers ?? []}
      />
    </>
  );
}
