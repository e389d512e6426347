import type {ReactNode} from 'react';
import {
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import {SafeScreen, type SafeScreenProps} from '#/components/screens/SafeScreen';
import {ScreenFooter} from '#/components/screens/ScreenFooter';
import {IsSectionOpen} from '#/components/text/useHeading';
import {spacing} from '#/theme/theme';
import {StepProgress} from './StepProgress';

type ModalScrollViewProps = Pick<SafeScreenProps, 'isLocked'> & {
  stepNumber?: number;
  /**
   * Whether the step belongs to a purchase with a one-time card, which has 3 steps instead of 5. No screen
   * sets this yet.
   */
  isOTT?: boolean;
  keyboardShouldPersistTaps?: ScrollViewProps['keyboardShouldPersistTaps'];
  containerStyle?: StyleProp<ViewStyle>;
  /** An element below the scrolling content that is always visible. */
  footer?: ReactNode;
  children?: ReactNode;
};

/**
 * The page for one step of a purchase. Screen readers focus the title of the step, because the header is the
 * same in all steps.
 */
export function ModalScrollView({
  stepNumber,
  isOTT = false,
  keyboardShouldPersistTaps = 'always',
  containerStyle,
  footer,
  isLocked,
  children,
}: ModalScrollViewProps) {
  return (
    <SafeScreen isLocked={isLocked}>
      {stepNumber ? <StepProgress stepNumber={stepNumber} steps={isOTT ? 3 : 5} /> : null}
      <ScrollView
        contentContainerStyle={[styles.content, containerStyle]}
        keyboardShouldPersistTaps={keyboardShouldPersistTaps}
      >
        <IsSectionOpen value={true}>{children}</IsSectionOpen>
      </ScrollView>
      {footer && <ScreenFooter>{footer}</ScreenFooter>}
    </SafeScreen>
  );
}

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    justifyContent: 'space-between',
    paddingHorizontal: spacing.spacing2x,
    paddingTop: spacing.spacing1x,
    paddingBottom: spacing.spacing2x,
  },
});
