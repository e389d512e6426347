import type {ReactNode} from 'react';
import {type StyleProp, Text, type ViewStyle} from 'react-native';
import {CheckoutStepContainer} from '#/components/checkout/CheckoutStepContainer';
import {textStyles} from '#/components/text/textStyles';
import {spacing} from '#/theme/theme';

type GrayBackgroundContainerWithTitleProps = {
  title: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export function GrayBackgroundContainerWithTitle({
  title,
  style,
  children,
}: GrayBackgroundContainerWithTitleProps) {
  return (
    <CheckoutStepContainer customStyle={[{gap: spacing.spacing1x}, style]}>
      <Text style={textStyles.body}>{title}</Text>
      {children}
    </CheckoutStepContainer>
  );
}
