import {Text} from 'react-native';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {customColors} from '#/theme/theme';
import {BadgeFrame} from './BadgeFrame';

export function BluePillWithText({text}: {text: string}) {
  return (
    <BadgeFrame style={{backgroundColor: customColors.notificationBackground}}>
      <Text style={[textStyles.badge, {flexShrink: 1, color: readableBlue}]}>{text}</Text>
    </BadgeFrame>
  );
}
