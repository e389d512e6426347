import {Text} from 'react-native';
import {customColors} from '#/theme/theme';
import {BadgeFrame} from './BadgeFrame';
import {readableBlue} from './readableColor';
import {textStyles} from './textStyles';

export function BluePillWithText({text}: {text: string}) {
  return (
    <BadgeFrame style={{backgroundColor: customColors.notificationBackground}}>
      <Text style={[textStyles.badge, {color: readableBlue}]}>{text}</Text>
    </BadgeFrame>
  );
}
