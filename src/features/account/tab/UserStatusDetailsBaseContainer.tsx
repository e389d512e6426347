import type {ReactNode} from 'react';
import {View} from 'react-native';
import {spacing} from '#/theme/theme';
import {AccountScreenDivider} from '../components/AccountScreenDivider';

export function UserStatusDetailsBaseContainer({children}: {children?: ReactNode}) {
  return (
    <View>
      <AccountScreenDivider />
      <View style={{marginTop: spacing.spacing2x}}>{children}</View>
    </View>
  );
}
