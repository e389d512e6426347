import {type Ref, useImperativeHandle, useRef, useState} from 'react';
import type {AugmentedInput} from '#/components/products/billerInputs';
import {BottomSheet} from '#/components/sheets/BottomSheet';
import {reportError} from '#/core/reportError';
import {translate} from '#/localisation/i18n';
import {openAppSettings} from '#/platform/openAppSettings';
import {BillPaymentCamera} from './BillPaymentCamera';
import {BillPaymentManualBarcodeEntry} from './BillPaymentManualBarcodeEntry';
import {barCodeIsValid} from './barCodeIsValid';

type BarcodeEntryProps = {
  input: AugmentedInput;
  /** The barcode that the user has scanned or typed before. Prefills the text field. */
  lastCode?: string;
  onClose: () => void;
  /** Called with the first barcode of a valid length. The sheet stays open until the caller closes it. */
  onCode: (code: string, isTyped: boolean) => void;
};

type GoBack = () => void;

function BarcodeEntry({
  input,
  lastCode = '',
  onClose,
  onCode,
  ref,
}: BarcodeEntryProps & {ref: Ref<GoBack>}) {
  const [isTyping, setIsTyping] = useState(false);
  /** Whether the user can allow the camera in the phone's settings. Undefined while the camera works. */
  const [canAllowCamera, setCanAllowCamera] = useState<boolean>();
  const hasNoCamera = canAllowCamera !== undefined;
  const goBack = isTyping && !hasNoCamera ? () => setIsTyping(false) : onClose;
  useImperativeHandle(ref, () => goBack);
  const hasCode = useRef(false);

  function finish(code: string, isTyped: boolean) {
    if (!hasCode.current && barCodeIsValid(code, input)) {
      hasCode.current = true;
      onCode(code, isTyped);
    }
  }

  /**
   * Opens the phone's settings, and closes the sheet. The camera only starts when the user opens the sheet
   * again.
   */
  const openSettings = () => void openAppSettings().then(onClose, reportError);

  return isTyping || hasNoCamera ? (
    <BillPaymentManualBarcodeEntry
      goBack={goBack}
      hasNoCamera={hasNoCamera}
      input={input}
      lastCode={lastCode}
      openSettings={canAllowCamera ? openSettings : undefined}
      submitManualBarcode={code => finish(code, true)}
    />
  ) : (
    <BillPaymentCamera
      goBack={goBack}
      onUnavailable={(canBeAllowed = false) => setCanAllowCamera(canBeAllowed)}
      openManualBarcodeEntry={() => setIsTyping(true)}
      readBarcode={code => finish(code, false)}
    />
  );
}

/** Reads the barcode of a bill with the camera, or lets the user type it. */
export function BarcodeSheet({isVisible, ...entry}: BarcodeEntryProps & {isVisible: boolean}) {
  const goBack = useRef<GoBack>(null);
  return (
    <BottomSheet
      accessibilityLabel={translate('barcode_entry_scan')}
      isVisible={isVisible}
      onBack={() => goBack.current?.()}
      onCancel={entry.onClose}
    >
      <BarcodeEntry {...entry} ref={goBack} />
    </BottomSheet>
  );
}
