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
   * Called when the user presses the backdrop, pulls the sheet down or opens another screen. Must hide the
   * sheet.
   */
  onCancel?: () => void;
  /**
   * Called instead of `onCancel` when the user presses the system's back button. For a sheet that has several
   * steps.
   */
  onBack?: () => void;
  /** Whether a press on the backdrop calls `onCancel`. By default, it does. */
  canPressBackdrop?: boolean;
  title?: string;
  /** The accessible name of a sheet without a `title`. */
  accessibilityLabel?: string;
  /** Whether the children scroll by themselves, as a list does. */
  isList?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/**
 * A sheet that slides up from the bottom over the whole screen, as high as its content. It waits until its
 * screen is the current one and no other sheet is open.
 */
export function BottomSheet({
  isVisible,
  onCancel,
  onBack = onCancel,
  canPressBackdrop = true,
  title,
  accessibilityLabel = title,
  isList = false,
  style,
  children,
}: BottomSheetProps) {
  const isCurrentScreen = useIsCurrentScreen();
  const [isRendered, setIsRendered] = useState(false);
  const isItsTurn = useModalQueue(isRendered || (isVisible && isCurrentScreen));
  const isOpen = isVisible && isCurrentScreen && isItsTurn;
  if (isOpen && !isRendered) {
    setIsRendered(true);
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
    animation.start(({finished}) => finished && setIsRendered(isOpen));
    return () => animation.stop();
  }, [isOpen, shown]);
  useEffect(() => {
    if (isOpen) {
      // Delayed, because the modal must first save which element had the focus, to return it later.
      const timer = setTimeout(() => sheet.current?.focus());
      return () => clearTimeout(timer);
    }
  }, [isOpen]);

  const cancel = useRef(onCancel);
  cancel.current = onCancel;
  const [{swiped, responder}] = useState(() => createSwipe(() => cancel.current?.()));
  useTypedKeys(sheet, key => key === 'Escape' && onCancel?.());
  const goBack = useEffectEvent(() => {
    onBack?.();
    return !!onBack;
  });
  useEffect(() => (isOpen ? hardwareBackButton.subscribe(() => goBack()) : undefined), [isOpen]);
  const wasLeft = isRendered && isVisible && !isCurrentScreen;
  useEffect(() => {
    if (wasLeft) {
      cancel.current?.();
    }
  }, [wasLeft]);

  const bottom = useContext(SafeAreaInsetsContext)?.bottom ?? 0;
  if (!isRendered) {
    return null;
  }
  const slide = shown.interpolate({inputRange: [0, 1], outputRange: [height, 0]});
  return (
    <Modal
      aria-label={accessibilityLabel}
      navigationBarTranslucent
      // Only set on Android. In a browser, the Escape key that closes an alert would also close the sheet
      // below the alert.
      onRequestClose={devicePlatformIs('android') ? () => onBack?.() : undefined}
      statusBarTranslucent
      transparent
    >
      <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={-bottom} style={styles.fill}>
        <Animated.View style={[styles.backdrop, {opacity: shown}]}>
          {canPressBackdrop && (
            <MultiplatformPressable
              accessibilityLabel={translate('ui_close')}
              activeOpacity={1}
              displayAndroidAsIOS
              onPress={onCancel}
              style={styles.fill}
            />
          )}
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
        {/* While the sheet closes, ignores a second press on the button that has closed it. */}
        {!isOpen && <View style={StyleSheet.absoluteFill} />}
        {isOpen && <ToastHost isInSheet />}
      </KeyboardAvoidingView>
    </Modal>
  );
}

/** Lets the sheet follow a finger that pulls its grip down. */
function createSwipe(onSwipe: () => void) {
  const swiped = new Animated.Value(0);
  const settle = () =>
    Animated.spring(swiped, {toValue: 0, useNativeDriver: USE_NATIVE_DRIVER}).start();
  const responder = PanResponder.create({
    // Claim the gesture when the touch starts. Otherwise the modal around the sheet would claim it, and the
    // sheet could not follow the finger.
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
  // Dragging with a mouse must not select the title.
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
