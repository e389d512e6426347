import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {ExplainedButton} from '#/components/buttons/ExplainedButton';
import {TextButton} from '#/components/buttons/TextButton';
import type {AugmentedInput} from '#/components/products/billerInputs';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {readCode} from '#/localisation/typedText';
import {spacing} from '#/theme/theme';
import {BillerNumberField} from '../components/BillerNumberField';
import {BillPaymentModalHeader} from './BillPaymentModalHeader';
import {barCodeIsValid} from './barCodeIsValid';

type BillPaymentManualBarcodeEntryProps = {
  input: AugmentedInput;
  /** The initial text of the barcode field. */
  lastCode: string;
  /** True if the user has to type the barcode, because the camera can't be used. */
  hasNoCamera: boolean;
  /** Lets the user allow the camera in the phone's settings. Undefined if that isn't possible. */
  openSettings?: () => void;
  goBack: () => void;
  submitManualBarcode: (code: string) => void;
};

export function BillPaymentManualBarcodeEntry({
  input,
  lastCode,
  hasNoCamera,
  openSettings,
  goBack,
  submitManualBarcode,
}: BillPaymentManualBarcodeEntryProps) {
  const [code, setCode] = useState(lastCode);
  return (
    <>
      <BillPaymentModalHeader goBack={goBack} title={translate('barcode_entry_manual_title')} />
      <View style={styles.entry}>
        {hasNoCamera && <Text style={textStyles.body}>{translate('barcode_no_camera')}</Text>}
        {openSettings && (
          <TextButton
            onPress={openSettings}
            text={translate('identity_verification_settings_cta')}
          />
        )}
        <BillerNumberField
          autoFocus
          input={input}
          label={translate('barcode_entry_manual_description')}
          onChangeText={text => setCode(readCode(text))}
          onKeyPress={({nativeEvent}) => nativeEvent.key === 'Escape' && goBack()}
          onSubmitEditing={() => submitManualBarcode(code)}
          value={code}
        />
        <ExplainedButton
          onPress={() => submitManualBarcode(code)}
          reason={!barCodeIsValid(code, input) && translate('bill_enter_number')}
          text={translate('barcode_entry_manual_cta')}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  // Tall enough that the keyboard doesn't cover the text field.
  entry: {width: '100%', minHeight: 464, gap: spacing.spacing2x, paddingTop: spacing.spacing1x},
});
