import type {ReactNode} from 'react';
import {RecentAccountNumbersContainer} from '#/components/fields/RecentAccountNumbersContainer';
import {translate} from '#/localisation/i18n';
import {ClabeInput} from './ClabeInput';
import {Step} from './Step';

type ClabeStepProps = {
  clabe: string;
  updateClabe: (clabe: string) => void;
  isMutable?: boolean;
  recentlyUsedAccountNumbers?: string[];
  /** Without it, the step shows no more than its title. */
  currentRepaymentOption: unknown;
  /** Ends the step. */
  children?: ReactNode;
};

/** Asks for the bank account that money is sent to. */
export function ClabeStep({
  clabe,
  updateClabe,
  isMutable = true,
  recentlyUsedAccountNumbers = [],
  currentRepaymentOption,
  children,
}: ClabeStepProps) {
  return (
    <Step title={translate('payment_where_to_send_description')}>
      {!!currentRepaymentOption && (
        <>
          <ClabeInput isMutable={isMutable} onChange={updateClabe} value={clabe} />
          {isMutable && (
            <RecentAccountNumbersContainer
              accountNumber={clabe}
              onAccountNumberChange={updateClabe}
              recentlyUsedAccountNumbers={recentlyUsedAccountNumbers}
            />
          )}
          {children}
        </>
      )}
    </Step>
  );
}
