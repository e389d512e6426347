import type {Dispatch, SetStateAction} from 'react';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {translate} from '#/localisation/i18n';
import {FoldingCard} from './FoldingCard';

type PurchasingPowerProps = {balance: string};

type ToggleablePurchasingPowerProps = PurchasingPowerProps & {
  /** Whether the explanation of the credit is shown. */
  toggle: boolean;
  setToggle: Dispatch<SetStateAction<boolean>>;
};

export const ToggleablePurchasingPower = ({
  toggle,
  setToggle,
  balance,
}: ToggleablePurchasingPowerProps) => (
  <MultiplatformPressable aria-expanded={toggle} onPress={() => setToggle(isOpen => !isOpen)}>
    {toggle ? <PurchasingInstructions balance={balance} /> : <PurchasingPower balance={balance} />}
  </MultiplatformPressable>
);

export const PurchasingPower = ({balance}: PurchasingPowerProps) => (
  <FoldingCard icon="wallet" text={`${balance} ${translate('in_store_purchasing_power')}`} />
);

export const PurchasingInstructions = ({balance}: PurchasingPowerProps) => (
  <FoldingCard
    explanation={translate('in_store_description_details')}
    icon="wallet"
    text={`${balance} ${translate('in_store_purchasing_power')}`}
  />
);
