import {useEffect, useEffectEvent, useState} from 'react';
import {Keyboard} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import type {BillRequest} from '#/api/types/billPay';
import type {ProductModel} from '#/components/products/sectionModel';
import {clearErrorMessage} from '#/session/signed-out/actions';
import * as actions from '../actions';
import {getBillPayHub, isBillPayHubActive} from '../hub/selectors';
import {getBillPayment, getIsBeingPaid} from '../selectors';
import {formatNumber, formatTyped} from './applyMask';

type GivenNumber = Pick<BillRequest, 'accountId' | 'inputType'>;

/** The account to pay, and for which biller or product. */
export function useAccount(product: ProductModel) {
  const {
    createBillResponse: bill,
    errorMessage,
    isAwaitingNetworkRequest: isLoading,
  } = useSelector(getBillPayment);
  const isBeingPaid = useSelector(getIsBeingPaid);
  const {selectedBillToPay} = useSelector(getBillPayHub);
  const isHubActive = useSelector(isBillPayHubActive);
  const dispatch = useDispatch();

  const children = product.children ?? [];
  // The only one needs no choosing.
  const [childUuid, setChildUuid] = useState(children.length === 1 ? children[0]?.uuid : undefined);
  const selectedProduct = children.length ? children.find(({uuid}) => uuid === childUuid) : product;
  const inputs = selectedProduct?.supportedInputs ?? [];
  const barcodeInput = inputs.find(({type}) => type === 'BAR_CODE');
  const numberInput = inputs.find(({type}) => type !== 'BAR_CODE');

  const format = (typed: string) =>
    numberInput ? formatNumber(typed, numberInput) : {text: typed, isComplete: false};

  /** Whatever form a number was kept in, it gets the biller's. One that can't have it was scanned. */
  function readNumber(number: string): GivenNumber {
    const {isComplete, text} = format(number);
    return barcodeInput && !isComplete
      ? {accountId: number, inputType: 'BAR_CODE'}
      : {accountId: text, inputType: numberInput?.type ?? 'ACCOUNT_NUMBER'};
  }

  const [{accountId: accountNumber, inputType}, setNumber] = useState(() =>
    readNumber(selectedBillToPay?.billerProductToRemind.accountId ?? ''),
  );
  const isScanned = inputType === 'BAR_CODE';

  function createBill(number: GivenNumber) {
    if (selectedProduct) {
      Keyboard.dismiss();
      setNumber(number);
      dispatch(actions.createBill({productUuid: selectedProduct.uuid, ...number}));
    }
  }

  const payPresetNumber = useEffectEvent(() => {
    const presetNumber = product.billPresetProperties?.accountNumber;
    // If there is already a bill, it comes from the hub.
    if (!bill && presetNumber && numberInput) {
      createBill(readNumber(presetNumber));
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each product
  useEffect(payPresetNumber, [selectedProduct]);

  return {
    selectedProduct,
    barcodeInput,
    numberInput,
    accountNumber,
    /** The text of the field, which never shows a barcode. */
    typedNumber: isScanned ? '' : accountNumber,
    lastBarcode: isScanned ? accountNumber : '',
    isAccountNumberValid: !isScanned && format(accountNumber).isComplete,
    /** Those of a package may stand with the company that sells it. */
    recentNumbers: [
      ...new Set(
        [selectedProduct, product]
          .flatMap(paid => paid?.recentlyUsedAccountNumbers ?? [])
          .map(number => readNumber(number).accountId),
      ),
    ],
    /** The biller's error message for the number. */
    error: bill ? '' : errorMessage.message,

    changeAccountNumber(typed: string) {
      if (!numberInput) {
        return;
      }
      // The biller is still checking the number as it was.
      if (isLoading) {
        dispatch(actions.clearBillState());
      }
      const held = isScanned ? '' : accountNumber;
      setNumber({accountId: formatTyped(typed, held, numberInput), inputType: numberInput.type});
      if (errorMessage.message) {
        dispatch(clearErrorMessage());
      }
    },

    /** Asks the biller what there is to pay. */
    finish(number: GivenNumber) {
      createBill(number);
      if (selectedProduct && isHubActive) {
        const {uuid: productUuid} = selectedProduct;
        dispatch(
          actions.startCheckIfCanAddProductToBillPayHub({productUuid, inputType: number.inputType}),
        );
      }
    },

    readNumber,

    /** The user wants another number or product. The old number stays, to be corrected. */
    resetState(newChildUuid = childUuid) {
      if (!isBeingPaid) {
        setChildUuid(newChildUuid);
        dispatch(actions.clearBillState());
        dispatch(clearErrorMessage());
      }
    },
  };
}

export type Account = ReturnType<typeof useAccount>;
