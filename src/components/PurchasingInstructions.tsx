/*
 * Shows the expanded form of PurchasingPower: the up arrow replaces the default, and a divider and
 * the translated details go under the balance.
 */
import {Text} from 'react-native';
import {translate} from '#/localisation/i18n';
import {PurchasingPower} from './PurchasingPower';
import {TavuDivider} from './TavuDivider';
import {textStyles} from './textStyles';
import {UpArrow} from './UpArrow';

export function PurchasingInstructions({balance}: {balance: string}) {
  return (
    <PurchasingPower arrow={<UpArrow />} balance={balance}>
      <TavuDivider />
      <Text style={textStyles.caption}>{translate('in_store_description_details')}</Text>
    </PurchasingPower>
  );
}
