import type {ReactNode} from 'react';
import {
  KeyboardAvoidingView,
  Modal,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import {TextButton} from '#/components/buttons/TextButton';
import {useModalQueue} from '#/components/sheets/useModalQueue';
import {translate} from '#/localisation/i18n';
import {isMotionReduced} from '#/platform/motion';
import {colors, spacing} from '#/theme/theme';

/** The duration of the system's closing animation. */
const CLOSING_MS = 500;

type PopupModalProps = {
  visible: boolean;
  onClose: () => void;
  content: ReactNode;
  accessibilityLabel?: string;
  /** If true, a press outside of the modal doesn't close it. */
  preventCloseOnTouch?: boolean;
  customContainerStyle?: StyleProp<ViewStyle>;
};

/** A modal card in the middle of the darkened screen. */
export function PopupModal({
  visible,
  onClose,
  content,
  accessibilityLabel,
  preventCloseOnTouch = false,
  customContainerStyle,
}: PopupModalProps) {
  const isItsTurn = useModalQueue(visible, CLOSING_MS);
  return (
    <Modal
      animationType={isMotionReduced() ? 'fade' : 'slide'}
      aria-label={accessibilityLabel}
      navigationBarTranslucent
      onRequestClose={onClose}
      statusBarTranslucent
      transparent
      visible={visible && isItsTurn}
    >
      <KeyboardAvoidingView behavior="padding" style={styles.screen}>
        <Pressable
          accessibilityElementsHidden
          aria-hidden
          disabled={preventCloseOnTouch}
          onPress={onClose}
          style={StyleSheet.absoluteFill}
          tabIndex={-1}
        />
        <View style={[styles.card, customContainerStyle]}>{content}</View>
        <TextButton
          onPress={onClose}
          text={translate('in_app_notification_close')}
          textColor={colors.surface}
        />
      </KeyboardAvoidingView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.spacing2x,
    backgroundColor: 'rgba(0, 0, 0, 0.8)',
  },
  card: {
    width: '90%',
    maxWidth: 480,
    overflow: 'hidden',
    borderRadius: spacing.spacing2x,
    backgroundColor: colors.surface,
  },
});
