import {StyleSheet, Text} from 'react-native';
import {EditableBox} from '#/components/fields/EditableBox';
import {readableColor} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {customColors} from '#/theme/theme';

type NonEditAmountContainerProps = {amount: string; disabled?: boolean};

export function NonEditAmountContainer({amount, disabled = false}: NonEditAmountContainerProps) {
  return (
    <EditableBox title={translate('ott_purchase_amount')}>
      <Text style={[textStyles.value, disabled && styles.disabled]}>{amount}</Text>
    </EditableBox>
  );
}

const styles = StyleSheet.create({
  disabled: {color: readableColor(customColors.onSurfaceSecondary)},
});
