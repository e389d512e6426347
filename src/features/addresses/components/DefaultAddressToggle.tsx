import {StyleSheet, Text} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {Icon} from '#/svg/Icon';
import {customColors, spacing} from '#/theme/theme';
import {setPredeterminedAddress} from '../actions';

const getIsDefault = ({address}: RootState) => Boolean(address.address?.predetermined);

/** The checkbox that makes the current address the default address. */
export function DefaultAddressToggle() {
  const isDefault = useSelector(getIsDefault);
  const dispatch = useDispatch();
  return (
    <MultiplatformPressable
      accessibilityRole="checkbox"
      aria-checked={isDefault}
      onPress={() => dispatch(setPredeterminedAddress(!isDefault))}
      style={styles.row}
    >
      <Icon color={readableBlue} name={isDefault ? 'checkbox-checked' : 'checkbox'} size={24} />
      <Text style={[textStyles.label, styles.text]}>{translate('address_set_default')}</Text>
    </MultiplatformPressable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: spacing.spacing6x,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacingOneAndHalfx,
    marginTop: spacing.spacing1x,
    paddingHorizontal: spacing.spacingOneAndHalfx,
    borderRadius: spacing.spacing1x,
    backgroundColor: customColors.greyBackground,
  },
  text: {flex: 1},
});
