import {View} from 'react-native';
import {spacing} from '#/theme/theme';
import {TavuDivider} from './TavuDivider';

export function AccountScreenDivider() {
  return (
    <View style={{marginTop: spacing.spacing3x}}>
      <TavuDivider />
    </View>
  );
}
