import {useState} from 'react';
import {View} from 'react-native';
import {AmountContainer} from './AmountContainer';
import {ToggleablePurchasingPower} from './ToggleablePurchasingPower';

type AmountEntryProps = {
  updateAmount: (amount: string) => void;
  /** The credit that is left, as a text to be shown. */
  purchasingPower?: string;
  /** What is wrong with the amount. */
  error?: string | null;
};

export function AmountEntry({updateAmount, purchasingPower, error}: AmountEntryProps) {
  const [hasInput, setHasInput] = useState(false);
  const [toggle, setToggle] = useState(false);
  return (
    <View>
      <AmountContainer
        error={error}
        hasInput={hasInput}
        setHasInput={setHasInput}
        updateAmount={updateAmount}
      />
      <ToggleablePurchasingPower
        balance={purchasingPower || '$---'}
        setToggle={setToggle}
        toggle={toggle}
      />
    </View>
  );
}
