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

/** A step that is short: its buttons scroll with it. A long one has them in the page's `footer`. */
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
  // The page leaves the same room around its content.
  bottom: {margin: -spacing.spacing2x, marginTop: 'auto'},
});
