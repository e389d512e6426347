import type {TextStyle, ViewStyle} from 'react-native';
import {readableBlue, readableColor} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import type {IconName} from '#/svg/Icon';
import {customColors, shadows, spacing} from '#/theme/theme';

type ToastLook = {color: string; background: string; icon: IconName};

const informationLook: ToastLook = {
  color: readableBlue,
  background: customColors.tavuBackgroundBlue,
  icon: 'check-circle',
};
const looks: Record<string, ToastLook> = {
  error: {
    color: readableColor(customColors.alert),
    background: customColors.alertBackgroundRed,
    icon: 'alert-circle',
  },
  warning: {color: '#8A5A00', background: '#FBE3B5', icon: 'alert-circle'},
};

export const getToastLook = (type: string) => looks[type] ?? informationLook;

/** Stands below the contents of the screen, which make room for it. */
export const toastBox: ViewStyle = {
  margin: spacing.spacing1x,
  minHeight: 44,
  flexDirection: 'row',
  alignItems: 'center',
  gap: spacing.spacing1x,
  paddingHorizontal: spacing.spacingOneAndHalfx,
  paddingVertical: spacing.spacing1x,
  borderWidth: 1,
  borderRadius: 8,
  boxShadow: shadows.small,
};

export const toastText: TextStyle = {...textStyles.body, flex: 1};
