import {useEffect, useEffectEvent, useState} from 'react';
import {Keyboard} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import type {BillerInputType} from '#/api/types/home';
import type {ProductModel} from '#/components/products/sectionModel';
import {clearErrorMessage} from '#/session/signed-out/actions';
import * as actions from '../actions';
import {getBillPayHub, isBillPayHubActive} from '../hub/selectors';
import {getBillPayment, getIsBeingPaid} from '../selectors';
import {formatNumber} from './applyMask';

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

  const [childUuid, setChildUuid] = useState<string>();
  const selectedProduct = product.children?.length
    ? product.children.find(({uuid}) => uuid === childUuid)
    : product;
  const inputs = selectedProduct?.supportedInputs ?? [];
  const barcodeInput = inputs.find(({type}) => type === 'BAR_CODE');
  const numberInput = inputs.find(({type}) => type !== 'BAR_CODE');

  const [accountNumber, setAccountNumber] = useState(
    selectedBillToPay?.billerProductToRemind.accountId ?? '',
  );
  const format = (typed: string) =>
    numberInput ? formatNumber(typed, numberInput) : {text: typed, isComplete: false};
  const isTypedNumber = (number: string) => {
    const {isComplete, text} = format(number);
    return isComplete && text === number;
  };
  const isInField = Boolean(numberInput) && format(accountNumber).text === accountNumber;

  function createBill(accountId: string, inputType: BillerInputType) {
    if (selectedProduct) {
      Keyboard.dismiss();
      setAccountNumber(accountId);
      dispatch(actions.createBill({productUuid: selectedProduct.uuid, accountId, inputType}));
    }
  }

  const payPresetNumber = useEffectEvent(() => {
    const presetNumber = product.billPresetProperties?.accountNumber;
    // If there is already a bill, it comes from the hub.
    if (!bill && presetNumber && numberInput) {
      createBill(format(presetNumber).text, numberInput.type);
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
    typedNumber: isInField ? accountNumber : '',
    lastBarcode: isInField ? '' : accountNumber,
    isAccountNumberValid: isTypedNumber(accountNumber),
    /** The biller's error message for the number. */
    error: bill ? '' : errorMessage.message,

    changeAccountNumber(typed: string) {
      // The biller is just checking the current number.
      if (isLoading) {
        return;
      }
      setAccountNumber(format(typed).text);
      if (errorMessage.message) {
        dispatch(clearErrorMessage());
      }
    },

    /** Asks the biller what there is to pay. */
    finish(number: string, inputType: BillerInputType) {
      createBill(number, inputType);
      if (selectedProduct && isHubActive) {
        const {uuid: productUuid} = selectedProduct;
        dispatch(actions.startCheckIfCanAddProductToBillPayHub({productUuid, inputType}));
      }
    },

    /** How a number was given that has been paid before. */
    getInputType: (number: string): BillerInputType =>
      barcodeInput && !isTypedNumber(number) ? 'BAR_CODE' : (numberInput?.type ?? 'ACCOUNT_NUMBER'),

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
