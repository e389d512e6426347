import {type ReactNode, useContext, useEffect, useEffectEvent, useRef, useState} from 'react';
import {
  Animated,
  Dimensions,
  KeyboardAvoidingView,
  Modal,
  PanResponder,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {ToastHost} from '#/components/messages/ToastHost';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {USE_NATIVE_DRIVER} from '#/platform/animationDriver';
import {devicePlatformIs} from '#/platform/devicePlatformIs';
import {hardwareBackButton} from '#/platform/hardwareBackButton';
import {isMotionReduced} from '#/platform/motion';
import {useTypedKeys} from '#/platform/useTypedKeys';
import {customColors, spacing} from '#/theme/theme';
import {SheetHeading} from './SheetHeading';
import {useIsCurrentScreen} from './useIsCurrentScreen';
import {useModalQueue} from './useModalQueue';

const SWIPE_TO_CANCEL = 80;

type BottomSheetProps = {
  isVisible: boolean;
  /**
   * The backdrop was pressed, the sheet pulled down by its grip, or another screen opened. The caller
   * hides the sheet.
   */
  onCancel?: () => void;
  /** The system's back button was pressed, in a sheet that has steps. Otherwise it cancels. */
  onBack?: () => void;
  title?: string;
  /** What a screen reader calls a sheet that has no `title`. */
  accessibilityLabel?: string;
  /** The children scroll themselves, as a list does. */
  isList?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/**
 * Slides up over the whole screen, wherever it is rendered, as soon as that screen is in front and no
 * other sheet is up. Its height fits its content.
 */
export function BottomSheet({
  isVisible,
  onCancel,
  onBack = onCancel,
  title,
  accessibilityLabel = title,
  isList = false,
  style,
  children,
}: BottomSheetProps) {
  const isInFront = useIsCurrentScreen();
  const [isDrawn, setIsDrawn] = useState(false);
  const isItsTurn = useModalQueue(isDrawn || (isVisible && isInFront));
  const isOpen = isVisible && isInFront && isItsTurn;
  if (isOpen && !isDrawn) {
    setIsDrawn(true);
  }

  const sheet = useRef<View>(null);
  const [height, setHeight] = useState(() => Dimensions.get('window').height);
  const [shown] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const animation = Animated.timing(shown, {
      toValue: isOpen ? 1 : 0,
      duration: isMotionReduced() ? 0 : 250,
      useNativeDriver: USE_NATIVE_DRIVER,
    });
    animation.start(({finished}) => finished && setIsDrawn(isOpen));
    return () => animation.stop();
  }, [isOpen, shown]);
  useEffect(() => {
    if (isOpen) {
      // Not at once: the modal around the sheet first notes where the focus goes back to.
      const timer = setTimeout(() => sheet.current?.focus());
      return () => clearTimeout(timer);
    }
  }, [isOpen]);

  const cancel = useRef(onCancel);
  cancel.current = onCancel;
  const [{swiped, responder}] = useState(() => makeSwipe(() => cancel.current?.()));
  useTypedKeys(sheet, key => key === 'Escape' && onCancel?.());
  const goBack = useEffectEvent(() => {
    onBack?.();
    return !!onBack;
  });
  useEffect(() => (isOpen ? hardwareBackButton.subscribe(() => goBack()) : undefined), [isOpen]);
  const wasLeft = isDrawn && isVisible && !isInFront;
  useEffect(() => {
    if (wasLeft) {
      cancel.current?.();
    }
  }, [wasLeft]);

  const bottom = useContext(SafeAreaInsetsContext)?.bottom ?? 0;
  if (!isDrawn) {
    return null;
  }
  const slide = shown.interpolate({inputRange: [0, 1], outputRange: [height, 0]});
  return (
    <Modal
      aria-label={accessibilityLabel}
      navigationBarTranslucent
      // In a browser, the Escape key that closes an alert would also close the sheet below it.
      onRequestClose={devicePlatformIs('android') ? () => onBack?.() : undefined}
      statusBarTranslucent
      transparent
    >
      <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={-bottom} style={styles.fill}>
        <Animated.View style={[styles.backdrop, {opacity: shown}]}>
          <MultiplatformPressable
            accessibilityLabel={translate('ui_close')}
            activeOpacity={1}
            displayAndroidAsIOS
            onPress={onCancel}
            style={styles.fill}
          />
        </Animated.View>
        <Animated.View
          onLayout={event => setHeight(event.nativeEvent.layout.height)}
          style={[
            styles.sheet,
            {paddingBottom: bottom},
            style,
            {transform: [{translateY: Animated.add(slide, swiped)}]},
          ]}
        >
          <View ref={sheet} style={styles.content} tabIndex={-1}>
            <View style={styles.head} {...(onCancel && responder.panHandlers)}>
              {onCancel && <View style={styles.grip} />}
              {title ? (
                <SheetHeading aria-level={2} role="heading" style={styles.title}>
                  {title}
                </SheetHeading>
              ) : null}
            </View>
            {isList ? (
              children
            ) : (
              <ScrollView
                contentContainerStyle={[styles.scrolled, !title && styles.untitled]}
                keyboardShouldPersistTaps="handled"
              >
                {children}
              </ScrollView>
            )}
          </View>
        </Animated.View>
        {/* Blocks a second press on the button that has closed the sheet. */}
        {!isOpen && <View style={StyleSheet.absoluteFill} />}
        {isOpen && <ToastHost isInSheet />}
      </KeyboardAvoidingView>
    </Modal>
  );
}

/** Lets the sheet follow a finger that pulls its grip down. */
function makeSwipe(onSwipe: () => void) {
  const swiped = new Animated.Value(0);
  const settle = () =>
    Animated.spring(swiped, {toValue: 0, useNativeDriver: USE_NATIVE_DRIVER}).start();
  const responder = PanResponder.create({
    // From the first touch on: later the modal around the sheet has it, and keeps it.
    onStartShouldSetPanResponder: () => true,
    onPanResponderMove: (_, {dy}) => swiped.setValue(Math.max(dy, 0)),
    onPanResponderRelease: (_, {dy, vy}) => {
      if (dy > SWIPE_TO_CANCEL || (dy > 8 && vy > 1)) {
        onSwipe();
      }
      settle();
    },
    onPanResponderTerminate: settle,
  });
  return {swiped, responder};
}

const styles = StyleSheet.create({
  backdrop: {...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.74)'},
  fill: {flex: 1},
  sheet: {
    width: '100%',
    maxWidth: 480,
    maxHeight: '95%',
    marginTop: 'auto',
    alignSelf: 'center',
    borderTopLeftRadius: spacing.spacing2x,
    borderTopRightRadius: spacing.spacing2x,
    backgroundColor: customColors.white,
  },
  content: {flexShrink: 1, outlineStyle: 'solid', outlineWidth: 0},
  // Whoever pulls it with a mouse doesn't mean to select its text.
  head: {minHeight: spacing.spacing4x, paddingTop: spacing.spacing1x, userSelect: 'none'},
  grip: {
    position: 'absolute',
    top: spacing.spacing1x,
    alignSelf: 'center',
    width: 40,
    height: 4,
    borderRadius: 2,
    backgroundColor: customColors.lightGray,
  },
  title: {...textStyles.heading, padding: spacing.gutter, paddingBottom: spacing.spacing1x},
  scrolled: {alignItems: 'center', padding: spacing.gutter},
  untitled: {paddingTop: 0},
});
