import type {Dispatch, SetStateAction} from 'react';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {PurchasingInstructions} from './PurchasingInstructions';
import {PurchasingPower} from './PurchasingPower';

type ToggleablePurchasingPowerProps = {
  /** Whether the explanation of the credit is shown. */
  toggle: boolean;
  setToggle: Dispatch<SetStateAction<boolean>>;
  balance: string;
};

export function ToggleablePurchasingPower({
  toggle,
  setToggle,
  balance,
}: ToggleablePurchasingPowerProps) {
  return (
    <MultiplatformPressable aria-expanded={toggle} onPress={() => setToggle(isOpen => !isOpen)}>
      {toggle ? (
        <PurchasingInstructions balance={balance} />
      ) : (
        <PurchasingPower balance={balance} />
      )}
    </MultiplatformPressable>
  );
}
