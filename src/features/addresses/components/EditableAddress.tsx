import {StyleSheet, Text, View} from 'react-native';
import {useSelector} from 'react-redux';
import type {AddressWithRole} from '#/api/types/address';
import {FlatButtonSmall} from '#/components/buttons/FlatButtonSmall';
import {IconButton} from '#/components/buttons/IconButton';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {getAddressLines} from '#/localisation/getAddressLines';
import {translate} from '#/localisation/i18n';
import {Icon} from '#/svg/Icon';
import {customColors, spacing} from '#/theme/theme';
import {getAddressState, getProfileName} from '../selectors';

type EditableAddressProps = {entry: AddressWithRole; onEdit: () => void; onDelete: () => void};

function getAddressTypeText({address, role}: AddressWithRole): string {
  if (address.predetermined) {
    return translate('predetermined_address');
  }
  return translate(role === 'HOME' ? 'home_address' : 'delivery_address');
}

/**
 * One of the user's addresses, with buttons to edit and delete it. The address from the sign-up has no
 * buttons.
 */
export function EditableAddress({entry, onEdit, onDelete}: EditableAddressProps) {
  const {address, role} = entry;
  const {isLoading} = useSelector(getAddressState);
  const profileName = useSelector(getProfileName);
  const isDefault = Boolean(address.predetermined);
  const title = address.addressedTo || profileName;
  const lines = getAddressLines(address);
  // Includes the street, because several addresses can have the same recipient.
  const accessibleName = [title, lines[0]].join(', ');
  return (
    <View style={styles.row}>
      <Icon
        color={isDefault ? readableBlue : customColors.tertiaryText}
        name={isDefault ? 'star' : 'location'}
        size={24}
      />
      <View style={styles.texts}>
        <Text style={[textStyles.title, isDefault && styles.defaultTitle]}>{title}</Text>
        <Text style={textStyles.bold}>{getAddressTypeText(entry)}</Text>
        <Text style={textStyles.body}>{lines.filter(Boolean).join('\n')}</Text>
        {role !== 'HOME' && (
          <View style={styles.buttons}>
            <FlatButtonSmall
              accessibilityLabel={`${translate('edit_ui')}: ${accessibleName}`}
              disabled={isLoading}
              mode="outlined"
              onPress={onEdit}
              text={translate('edit_ui')}
            />
            <IconButton
              disabled={isLoading}
              icon="trash"
              label={translate('address_delete', {0: accessibleName})}
              onPress={onDelete}
              size={20}
            />
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: spacing.spacingOneAndHalfx},
  texts: {flex: 1, gap: spacing.spacingQuarterx},
  defaultTitle: {color: readableBlue},
  buttons: {flexDirection: 'row', gap: spacing.spacing1x, marginTop: spacing.spacing1x},
});
