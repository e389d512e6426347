import {StyleSheet, Text, View} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {useCopiedText} from '#/components/text/useCopiedText';
import {translate} from '#/localisation/i18n';
import {Icon} from '#/svg/Icon';
import {spacing} from '#/theme/theme';

/** The code that a biller has issued for a payment, with a button that copies it. */
export function PaymentCode({code}: {code: string}) {
  const {copiedText, copy} = useCopiedText();
  const label = translate('payment_code');
  return (
    <ElevatedContainer customStyles={styles.card}>
      <View style={styles.texts}>
        <Text style={textStyles.body}>{label}</Text>
        <Text selectable style={textStyles.value}>
          {code}
        </Text>
      </View>
      <MultiplatformPressable
        accessibilityLabel={translate('copy_named', {0: label})}
        onPress={() => copy(code)}
        style={styles.copy}
      >
        {copiedText === undefined ? (
          <Icon color={readableBlue} name="copy" size={20} />
        ) : (
          <Text style={styles.copied}>{translate('repayment_clabe_copy_copied')}</Text>
        )}
      </MultiplatformPressable>
    </ElevatedContainer>
  );
}

const styles = StyleSheet.create({
  card: {flexDirection: 'row', alignItems: 'center', gap: spacing.spacing2x},
  texts: {flex: 1, gap: spacing.spacingHalfx},
  copy: {minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center'},
  copied: {...textStyles.bold, color: readableBlue},
});
