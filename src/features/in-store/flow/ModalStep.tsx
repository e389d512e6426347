import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {StepButtons, type StepButtonsProps} from '#/components/checkout/StepButtons';
import {ScreenFooter} from '#/components/screens/ScreenFooter';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import {textStyles} from '#/components/text/textStyles';
import {spacing} from '#/theme/theme';

type ModalStepProps = StepButtonsProps & {
  title?: string;
  subtitle?: string;
  children?: ReactNode;
};

/**
 * A short step of a purchase. Its buttons scroll with the content. Long steps pass their buttons to the
 * `footer` of `ModalScrollView` instead.
 */
export function ModalStep({title, subtitle, children, ...buttons}: ModalStepProps) {
  return (
    <View style={styles.step}>
      <ScreenTitle>{title}</ScreenTitle>
      {subtitle ? <Text style={textStyles.body}>{subtitle}</Text> : null}
      {children}
      <ScreenFooter style={styles.bottom}>
        <StepButtons {...buttons} />
      </ScreenFooter>
    </View>
  );
}

const styles = StyleSheet.create({
  step: {flexGrow: 1, gap: spacing.spacing2x, paddingTop: spacing.spacing1x},
  // Cancels out the padding of the surrounding `ModalScrollView`.
  bottom: {margin: -spacing.spacing2x, marginTop: 'auto'},
});
