import type {ReactNode} from 'react';
import {RecentAccountNumbersContainer} from '#/components/fields/RecentAccountNumbersContainer';
import {translate} from '#/localisation/i18n';
import {ClabeInput} from './ClabeInput';
import {Step} from './Step';

type ClabeStepProps = {
  clabe: string;
  updateClabe: (clabe: string) => void;
  recentlyUsedAccountNumbers?: string[];
  /** The selected repayment plan. Until there is one, the step only shows its title. */
  currentRepaymentOption: unknown;
  /** Elements at the end of the step, such as its button. */
  children?: ReactNode;
};

/** The step in which the user enters the bank account that receives the money. */
export function ClabeStep({
  clabe,
  updateClabe,
  recentlyUsedAccountNumbers = [],
  currentRepaymentOption,
  children,
}: ClabeStepProps) {
  return (
    <Step title={translate('payment_where_to_send_description')}>
      {!!currentRepaymentOption && (
        <>
          <ClabeInput onChange={updateClabe} value={clabe} />
          <RecentAccountNumbersContainer
            accountNumber={clabe}
            onAccountNumberChange={updateClabe}
            recentlyUsedAccountNumbers={recentlyUsedAccountNumbers}
          />
          {children}
        </>
      )}
    </Step>
  );
}
