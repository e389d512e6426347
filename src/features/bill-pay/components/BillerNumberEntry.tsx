import {StyleSheet, View} from 'react-native';
import {IconButton} from '#/components/buttons/IconButton';
import {FieldError} from '#/components/fields/FieldError';
import type {AugmentedInput} from '#/components/products/billerInputs';
import {readableBlue} from '#/components/text/readableColor';
import {translate} from '#/localisation/i18n';
import {BarcodeIllustration} from '#/svg/illustrations/BarcodeIllustration';
import {spacing} from '#/theme/theme';
import {BillerNumberField} from './BillerNumberField';

interface BillerNumberEntryProps {
  /** Undefined if the user can only scan a barcode. */
  numberInput?: AugmentedInput;
  barcodeInput?: AugmentedInput;
  accountNumber: string;
  onAccountNumberChange: (typed: string) => void;
  error: string;
  autoFocus?: boolean;
  openCamera: () => void;
}

/** Returns the label of the field: phone number, account number or barcode. */
export function nameNumber(numberInput?: AugmentedInput): string {
  if (!numberInput) {
    return translate('payment_barcode');
  }
  const isPhone = numberInput.type === 'PHONE_NUMBER';
  return translate(isPhone ? 'payment_phone_number' : 'payment_account_number');
}

/** A field for the account number with a biller. If bills have a barcode, the user can scan that instead. */
export function BillerNumberEntry({
  numberInput,
  barcodeInput,
  accountNumber,
  onAccountNumberChange,
  error,
  autoFocus,
  openCamera,
}: BillerNumberEntryProps) {
  if (!numberInput) {
    return (
      <>
        <View style={styles.drawing}>
          <BarcodeIllustration height={96} width={120} />
        </View>
        <FieldError text={error} />
      </>
    );
  }
  return (
    <View style={styles.row}>
      <View style={styles.field}>
        <BillerNumberField
          accessibilityLabel={nameNumber(numberInput)}
          autoFocus={autoFocus}
          error={error}
          input={numberInput}
          onChangeText={onAccountNumberChange}
          value={accountNumber}
        />
      </View>
      {barcodeInput && (
        <IconButton
          color={readableBlue}
          icon="barcode"
          label={translate('payment_scan_code')}
          onPress={openCamera}
          size={28}
          style={styles.scan}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: spacing.spacing1x},
  field: {flex: 1},
  scan: {height: spacing.spacing7x},
  drawing: {alignItems: 'center'},
});
