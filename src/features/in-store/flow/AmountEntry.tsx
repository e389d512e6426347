import {useState} from 'react';
import {View} from 'react-native';
import {ToggleablePurchasingPower} from '../components/ToggleablePurchasingPower';
import {AmountContainer} from './AmountContainer';

type AmountEntryProps = {
  initialAmount?: string;
  updateAmount: (amount: string) => void;
  /** The user's remaining credit, formatted for display. */
  purchasingPower?: string;
};

export function AmountEntry({initialAmount = '', updateAmount, purchasingPower}: AmountEntryProps) {
  const [hasInput, setHasInput] = useState(initialAmount !== '');
  const [toggle, setToggle] = useState(false);
  return (
    <View>
      <AmountContainer
        hasInput={hasInput}
        initialAmount={initialAmount}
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
