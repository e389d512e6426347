import {View} from 'react-native';
import {TavuDivider} from '#/components/cards/TavuDivider';
import {spacing} from '#/theme/theme';

export function AccountScreenDivider() {
  return (
    <View style={{marginTop: spacing.spacing3x}}>
      <TavuDivider />
    </View>
  );
}
