import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {PaymentHeader} from '#/api/types/payments';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {spellDigits} from '#/components/virtual-card/spellDigits';
import {translate} from '#/localisation/i18n';
import {amountE5ToDisplayValue, formatAmount} from '#/localisation/money';
import {Icon} from '#/svg/Icon';
import {spacing} from '#/theme/theme';
import {PaymentDetails, type PaymentDetailsProps} from './PaymentDetails';
import type {CopiedDetail} from './useCopiedDetail';

type PaymentDetailsCopyProps = PaymentDetailsProps & {
  /** The value as screen readers should read it. Undefined if they read `value` correctly. */
  spokenValue?: string;
  copyAction: () => void;
  wasTextCopied: boolean;
};

/** A value with a label. A press copies the value. */
function PaymentDetailsCopy({
  spokenValue,
  copyAction,
  wasTextCopied,
  ...detail
}: PaymentDetailsCopyProps) {
  return (
    <MultiplatformPressable
      accessibilityLabel={
        spokenValue && `${translate('copy_named', {0: detail.label})}, ${spokenValue}`
      }
      onPress={copyAction}
      style={[styles.row, styles.copyable]}
    >
      <PaymentDetails {...detail} />
      {wasTextCopied ? (
        <Text style={styles.copied}>{translate('repayment_clabe_copy_copied')}</Text>
      ) : (
        <View aria-label={translate('ui_copy')} role="img">
          <Icon color={readableBlue} name="copy" size={20} />
        </View>
      )}
    </MultiplatformPressable>
  );
}

type SpeiPaymentMethodContainerProps = {
  amountE5: number;
  amountLabel?: string;
  speiDetails: PaymentHeader['speiRepaymentDetails'];
  clipboard: CopiedDetail;
  bank?: string;
  children?: ReactNode;
};

/** The account and the amount for a bank transfer. */
export function SpeiPaymentMethodContainer({
  amountE5,
  amountLabel = translate('repayment_payment_amount'),
  speiDetails: {accountName, clabe},
  clipboard: {copiedText, copy},
  bank = 'STP',
  children,
}: SpeiPaymentMethodContainerProps) {
  const copiedAmount = amountE5ToDisplayValue(amountE5);
  return (
    <ElevatedContainer customStyles={styles.card}>
      <PaymentDetailsCopy
        copyAction={() => copy('clabe', clabe)}
        label={translate('repayment_wire_transfer_key')}
        spokenValue={spellDigits(clabe)}
        value={clabe}
        wasTextCopied={copiedText === clabe}
      />
      <View style={[styles.row, styles.wrapping]}>
        <PaymentDetails label={translate('repayment_bank')} value={bank} />
        <PaymentDetails label={translate('repayment_name')} value={accountName ?? ''} />
      </View>
      <PaymentDetailsCopy
        copyAction={() => copy('amount', copiedAmount)}
        label={amountLabel}
        value={formatAmount(amountE5)}
        wasTextCopied={copiedText === copiedAmount}
      />
      {children}
    </ElevatedContainer>
  );
}

const styles = StyleSheet.create({
  card: {gap: spacing.spacing1x},
  row: {
    minHeight: spacing.spacing6x,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: spacing.spacing3x,
    rowGap: spacing.spacing1x,
  },
  wrapping: {flexWrap: 'wrap'},
  copyable: {justifyContent: 'space-between'},
  copied: {...textStyles.bold, color: readableBlue},
});
