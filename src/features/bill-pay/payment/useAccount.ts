import {useEffect, useEffectEvent, useState} from 'react';
import {Keyboard} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import type {BillRequest} from '#/api/types/billPay';
import type {ProductModel} from '#/components/products/sectionModel';
import * as actions from '../actions';
import {getBillPayHub, isBillPayHubActive} from '../hub/selectors';
import {getBillPayment} from '../selectors';
import {formatNumber, formatTyped} from './applyMask';

type AccountInput = Pick<BillRequest, 'accountId' | 'inputType'>;

/** Manages the payment steps in which the user chooses a product and enters an account number. */
export function useAccount(product: ProductModel) {
  const {
    createBillResponse: bill,
    errorMessage,
    isAwaitingNetworkRequest: isLoading,
  } = useSelector(getBillPayment);
  const {selectedBillToPay} = useSelector(getBillPayHub);
  const isHubActive = useSelector(isBillPayHubActive);
  const dispatch = useDispatch();

  const children = product.children ?? [];
  const [childUuid, setChildUuid] = useState<string>();
  const selectedProduct = children.length ? children.find(({uuid}) => uuid === childUuid) : product;
  const inputs = selectedProduct?.supportedInputs ?? [];
  const barcodeInput = inputs.find(({type}) => type === 'BAR_CODE');
  const numberInput = inputs.find(({type}) => type !== 'BAR_CODE');

  const format = (typed: string) =>
    numberInput ? formatNumber(typed, numberInput) : {text: typed, isComplete: false};

  const presetNumber = product.billPresetProperties?.accountNumber ?? '';

  /**
   * Formats a saved account number like the biller does. A number that doesn't fit the format is a barcode.
   */
  function readNumber(number: string): AccountInput {
    const {isComplete, text} = format(number);
    return barcodeInput && !isComplete
      ? {accountId: number, inputType: 'BAR_CODE'}
      : {accountId: text, inputType: numberInput?.type ?? 'ACCOUNT_NUMBER'};
  }

  const [{accountId: accountNumber, inputType}, setNumber] = useState(() =>
    readNumber(selectedBillToPay?.billerProductToRemind.accountId ?? presetNumber),
  );
  const isScanned = inputType === 'BAR_CODE';

  function createBill(number: AccountInput) {
    if (selectedProduct) {
      Keyboard.dismiss();
      setNumber(number);
      dispatch(actions.createBill({productUuid: selectedProduct.uuid, ...number}));
    }
  }

  const payPresetNumber = useEffectEvent(() => {
    const preset = readNumber(presetNumber);
    const isUnchanged = readNumber(accountNumber).accountId === preset.accountId;
    // If the bill has already loaded, the user has opened it from the bill-pay hub.
    if (!bill && presetNumber && isUnchanged && numberInput) {
      createBill(preset);
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once for each product
  useEffect(payPresetNumber, [selectedProduct]);

  return {
    selectedProduct,
    barcodeInput,
    numberInput,
    accountNumber,
    /** Whether the bill for the account number is loading. */
    isLoading,
    /** The text of the account field. Empty if the user has scanned a barcode. */
    typedNumber: isScanned ? '' : accountNumber,
    lastBarcode: isScanned ? accountNumber : '',
    isAccountNumberValid: !isScanned && format(accountNumber).isComplete,
    /**
     * Account numbers that the user has paid before. The back end lists them with the product or its biller.
     */
    recentNumbers: [
      ...new Set(
        [selectedProduct, product]
          .flatMap(paid => paid?.recentlyUsedAccountNumbers ?? [])
          .map(number => readNumber(number).accountId),
      ),
    ],
    /** The error message for the account number. */
    error: bill ? '' : errorMessage.message,

    changeAccountNumber(typed: string) {
      if (!numberInput) {
        return;
      }
      // Cancel the request in flight, because it is for the old number.
      if (isLoading) {
        dispatch(actions.clearBillState());
      }
      const current = isScanned ? '' : accountNumber;
      setNumber({accountId: formatTyped(typed, current, numberInput), inputType: numberInput.type});
      if (errorMessage.message) {
        dispatch(actions.clearErrorMessage());
      }
    },

    /** Fetches the bill for this account number. */
    finish(number: AccountInput) {
      createBill(number);
      if (selectedProduct && isHubActive) {
        const {uuid: productUuid} = selectedProduct;
        dispatch(
          actions.startCheckIfCanAddProductToBillPayHub({productUuid, inputType: number.inputType}),
        );
      }
    },

    readNumber,

    /** Lets the user change the account number or the product. The old number stays in the field. */
    resetState(newChildUuid = childUuid) {
      setChildUuid(newChildUuid);
      dispatch(actions.clearBillState());
      dispatch(actions.clearErrorMessage());
    },
  };
}

export type Account = ReturnType<typeof useAccount>;
