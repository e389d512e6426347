import type {ReactNode} from 'react';
import {
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import {ProgressBarTavu} from '#/components/headers/ProgressBarTavu';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';

type ModalScrollViewProps = {
  stepNumber?: number;
  /** The one-time-card flow has fewer steps. */
  isOTT?: boolean;
  keyboardShouldPersistTaps?: ScrollViewProps['keyboardShouldPersistTaps'];
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** The page of one step of a purchase. */
export function ModalScrollView({
  stepNumber,
  isOTT = false,
  keyboardShouldPersistTaps = 'always',
  containerStyle,
  children,
}: ModalScrollViewProps) {
  const steps = isOTT ? 3 : 5;
  return (
    <View style={styles.page}>
      {stepNumber ? (
        <ProgressBarTavu
          accessibilityLabel={translate('onboarding_step', {0: stepNumber, 1: steps})}
          customStyle={styles.progress}
          progress={stepNumber / steps}
        />
      ) : null}
      <ScrollView
        contentContainerStyle={[styles.content, containerStyle]}
        keyboardShouldPersistTaps={keyboardShouldPersistTaps}
      >
        {children}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1},
  progress: {marginVertical: spacing.spacing1x},
  content: {
    flexGrow: 1,
    justifyContent: 'space-between',
    paddingHorizontal: spacing.spacing2x,
    paddingBottom: spacing.spacing2x,
  },
});
