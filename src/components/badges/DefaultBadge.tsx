import {Text} from 'react-native';
import type {BadgeV2} from '#/api/types/badge';
import {readableColor} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {Icon} from '#/svg/Icon';
import {customColors} from '#/theme/theme';
import {BadgeFrame} from './BadgeFrame';

export function DefaultBadge({badge}: {badge: BadgeV2}) {
  const color = badge.textColor || readableColor(customColors.tavuBlue);
  return (
    <BadgeFrame
      style={
        badge.backgroundColor ? {backgroundColor: badge.backgroundColor} : {paddingHorizontal: 0}
      }
    >
      {!!badge.icon && <Icon color={color} name="sparkle" size={12} />}
      <Text style={[textStyles.badge, {flexShrink: 1, color}]}>{badge.text}</Text>
    </BadgeFrame>
  );
}
