import {type ReactNode, useEffect, useState} from 'react';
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

/** How long the system lets it slide out. */
const SLIDE_MS = 500;

type PopupModalProps = {
  visible: boolean;
  onClose: () => void;
  content: ReactNode;
  /** What a screen reader calls it. */
  accessibilityLabel?: string;
  /** Only the button below the content and the back button close it. */
  preventCloseOnTouch?: boolean;
  customContainerStyle?: StyleProp<ViewStyle>;
};

/** A card in the middle of the darkened screen. */
export function PopupModal({
  visible,
  onClose,
  content,
  accessibilityLabel,
  preventCloseOnTouch = false,
  customContainerStyle,
}: PopupModalProps) {
  const isItsTurn = useModalQueue(visible, SLIDE_MS);
  // A touch that was meant for the screen below must not close what is still sliding over it.
  const [hasArrived, setHasArrived] = useState(false);
  useEffect(() => {
    if (!visible) {
      setHasArrived(false);
    }
  }, [visible]);

  return (
    <Modal
      animationType={isMotionReduced() ? 'fade' : 'slide'}
      aria-label={accessibilityLabel}
      navigationBarTranslucent
      onRequestClose={onClose}
      onShow={() => setHasArrived(true)}
      statusBarTranslucent
      transparent
      visible={visible && isItsTurn}
    >
      <KeyboardAvoidingView behavior="padding" style={styles.screen}>
        <Pressable
          accessibilityElementsHidden
          aria-hidden
          disabled={preventCloseOnTouch || !hasArrived}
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
