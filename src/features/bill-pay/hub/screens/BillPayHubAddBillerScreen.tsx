import {useState} from 'react';
import {Text} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import type {AvailableBiller} from '#/api/types/billPay';
import type {BillerInputType} from '#/api/types/home';
import {ExplainedButton} from '#/components/buttons/ExplainedButton';
import {Step} from '#/components/checkout/Step';
import {maybeMapSupportedInputs} from '#/components/products/billerInputs';
import {NoProducts} from '#/components/products/NoProducts';
import {ScreenWithFooter} from '#/components/screens/ScreenWithFooter';
import {useOnOpening} from '#/components/screens/useOnOpening';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {BarcodeSheet} from '../../barcode/BarcodeSheet';
import {BillerNumberEntry, nameNumber} from '../../components/BillerNumberEntry';
import {formatNumber, formatTyped} from '../../payment/applyMask';
import {clearErrorMessage, saveNewBiller} from '../actions';
import {getBillPayHub} from '../selectors';

function AddBiller({biller}: {biller: AvailableBiller}) {
  const {errorMessage, isLoading} = useSelector(getBillPayHub);
  const dispatch = useDispatch();
  const [accountNumber, setAccountNumber] = useState('');
  const [barcode, setBarcode] = useState('');
  const [isCameraOpen, setIsCameraOpen] = useState(false);

  const {supportedInputs: inputs} = maybeMapSupportedInputs(biller);
  const barcodeInput = inputs.find(({type}) => type === 'BAR_CODE');
  const numberInput = inputs.find(({type}) => type !== 'BAR_CODE');
  const isComplete = numberInput && formatNumber(accountNumber, numberInput).isComplete;
  const openCamera = () => setIsCameraOpen(true);

  const save = (accountId: string, accountIdType: BillerInputType) =>
    dispatch(
      saveNewBiller({
        billerProductUuid: biller.uuid,
        accountId: accountId.replaceAll(' ', ''),
        accountIdType,
      }),
    );

  function changeNumber(typed: string) {
    setAccountNumber(numberInput ? formatTyped(typed, accountNumber, numberInput) : typed);
    dispatch(clearErrorMessage());
  }

  function saveBarcode(code: string) {
    setBarcode(code);
    setIsCameraOpen(false);
    save(code, 'BAR_CODE');
  }

  return (
    <>
      <ScreenWithFooter
        footer={
          numberInput ? (
            <ExplainedButton
              isLoading={isLoading}
              onPress={() => save(formatNumber(accountNumber, numberInput).text, numberInput.type)}
              reason={!isComplete && translate('bill_enter_number')}
              text={translate('bill_pay_add_button')}
            />
          ) : (
            <ExplainedButton
              isLoading={isLoading}
              onPress={openCamera}
              text={translate('payment_scan_code')}
            />
          )
        }
        isLocked={isLoading}
      >
        <Step title={translate('bill_pay_hub_provider')}>
          <Text style={textStyles.label}>{biller.title}</Text>
        </Step>
        <Step title={nameNumber(numberInput)}>
          <BillerNumberEntry
            accountNumber={accountNumber}
            autoFocus
            barcodeInput={barcodeInput}
            error={errorMessage.message}
            numberInput={numberInput}
            onAccountNumberChange={changeNumber}
            openCamera={openCamera}
          />
        </Step>
      </ScreenWithFooter>
      {barcodeInput && (
        <BarcodeSheet
          input={barcodeInput}
          isVisible={isCameraOpen}
          lastCode={barcode}
          onClose={() => setIsCameraOpen(false)}
          onCode={saveBarcode}
        />
      )}
    </>
  );
}

/** Saves a biller, together with the number that identifies the user to it. */
export function BillPayHubAddBillerScreen() {
  const {selectedBillerProduct: biller} = useSelector(getBillPayHub);
  const dispatch = useDispatch();
  useOnOpening(() => dispatch(clearErrorMessage()));
  return biller ? <AddBiller biller={biller} /> : <NoProducts />;
}
