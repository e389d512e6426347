import {type ReactNode, useState} from 'react';
import {Text} from 'react-native';
import {Step} from '#/components/checkout/Step';
import type {ProductModel} from '#/components/products/sectionModel';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {nameNumber} from '../components/BillerNumberEntry';
import {BillPayAccountNumber} from './BillPayAccountNumber';
import {BillPayChildProductsContainer} from './BillPayChildProductsContainer';
import {FinishedEntry} from './FinishedEntry';
import type {Account} from './useAccount';

interface AccountStepsProps {
  product: ProductModel;
  account: Account;
  /** Whether the biller has accepted the account number. */
  isFinished: boolean;
  finishNumber: (accountNumber: string) => void;
  openCamera: () => void;
  seeMore: (product: ProductModel) => void;
  /** The button below the account number. */
  children: ReactNode;
}

/** The first steps of a payment, in which the user chooses a product and enters an account number. */
export function AccountSteps({
  product,
  account,
  isFinished,
  finishNumber,
  openCamera,
  seeMore,
  children,
}: AccountStepsProps) {
  const {accountNumber, resetState, selectedProduct} = account;
  const [isExpanded, setIsExpanded] = useState(true);
  return (
    <>
      <Step title={translate('payment_provider')}>
        <Text style={textStyles.label}>{product.title}</Text>
      </Step>
      {product.children && product.children.length > 0 && (
        <Step
          isExpanded={isExpanded}
          onExpand={selectedProduct && (() => setIsExpanded(!isExpanded))}
          title={translate('bill_pay_select_child_product')}
        >
          <BillPayChildProductsContainer
            products={product.children}
            seeMore={seeMore}
            selectedProduct={selectedProduct}
            selectProduct={({uuid}) => {
              resetState(uuid);
              setIsExpanded(false);
            }}
            showAll={isExpanded}
          />
        </Step>
      )}
      {selectedProduct && (
        <Step title={nameNumber(account.numberInput)}>
          {isFinished ? (
            <FinishedEntry onChange={() => resetState()} text={accountNumber} />
          ) : (
            <BillPayAccountNumber
              account={account}
              onRecentNumber={finishNumber}
              openCamera={openCamera}
            />
          )}
          {children}
        </Step>
      )}
    </>
  );
}
