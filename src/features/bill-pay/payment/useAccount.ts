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

/** Which account is to be paid, and with which biller or for which of the things that it sells. */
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
    // A bill that is there already comes from the hub.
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
    /** What stands in the field, which has no place for a barcode. */
    typedNumber: isInField ? accountNumber : '',
    lastBarcode: isInField ? '' : accountNumber,
    isAccountNumberValid: isTypedNumber(accountNumber),
    /** What the biller says to the number. */
    error: bill ? '' : errorMessage.message,

    changeAccountNumber(typed: string) {
      // The biller is asked about the number that stands there.
      if (isLoading) {
        return;
      }
      setAccountNumber(format(typed).text);
      if (errorMessage.message) {
        dispatch(clearErrorMessage());
      }
    },

    /** Asks the biller for what is to be paid. */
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

    /** Another number is to be paid, or something else. The old one stays, to be put right. */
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
