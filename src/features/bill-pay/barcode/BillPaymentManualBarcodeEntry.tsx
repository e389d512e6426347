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
  /** The initial text of the field. */
  lastCode: string;
  /** Whether the user has to type the code because no camera can be used. */
  hasNoCamera: boolean;
  /** Undefined if the user can't allow the camera in the phone's settings. */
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
  // As high as the camera's picture, so that there is space for a keyboard below the field.
  entry: {width: '100%', minHeight: 464, gap: spacing.spacing2x, paddingTop: spacing.spacing1x},
});
