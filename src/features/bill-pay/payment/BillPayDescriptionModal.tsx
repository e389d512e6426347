import {StyleSheet, Text, View} from 'react-native';
import {ActionButtons} from '#/components/buttons/ActionButtons';
import type {ProductModel} from '#/components/products/sectionModel';
import {BottomSheet} from '#/components/sheets/BottomSheet';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';
import {useLastValue} from './useLastValue';

interface BillPayDescriptionModalProps {
  /** The product to describe. If undefined, the sheet is closed. */
  product?: ProductModel;
  /** The amount that the user has chosen, if any. */
  amount?: string;
  onClose: () => void;
}

/** A sheet with the details of a product. */
export function BillPayDescriptionModal({product, amount, onClose}: BillPayDescriptionModalProps) {
  const shownProduct = useLastValue(product);
  return (
    <BottomSheet isVisible={Boolean(product)} onCancel={onClose} title={shownProduct?.title}>
      <View style={styles.content}>
        {amount && <Text style={textStyles.value}>{amount}</Text>}
        <Text style={textStyles.label}>{shownProduct?.description}</Text>
        <ActionButtons onPress={onClose} text={translate('bill_pay_description_modal_cta')} />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({content: {alignSelf: 'stretch', gap: spacing.spacing2x}});
