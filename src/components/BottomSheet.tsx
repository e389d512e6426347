import {type ReactNode, useEffect, useRef, useState} from 'react';
import {
  Animated,
  PanResponder,
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import {translate} from '#/localisation/i18n';
import {USE_NATIVE_DRIVER} from '#/platform/animationDriver';
import {useTypedKeys} from '#/platform/useTypedKeys';
import {customColors, spacing} from '#/theme/theme';

const HEIGHT = 4.5 * spacing.spacing12x;
const SWIPE_TO_CANCEL = 80;

type BottomSheetProps = {
  isVisible: boolean;
  /** The backdrop was pressed, or the sheet swiped down. The caller hides the sheet. */
  onCancel?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Covers the view that it is put in, which should fill the screen. */
export function BottomSheet({isVisible, onCancel, style, children}: BottomSheetProps) {
  const [isDrawn, setIsDrawn] = useState(isVisible);
  if (isVisible && !isDrawn) {
    setIsDrawn(true);
  }

  const sheet = useRef<View>(null);
  const [shown] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (isVisible) {
      sheet.current?.focus();
    }
    const animation = Animated.timing(shown, {
      toValue: isVisible ? 1 : 0,
      duration: 250,
      useNativeDriver: USE_NATIVE_DRIVER,
    });
    animation.start(({finished}) => finished && setIsDrawn(isVisible));
    return () => animation.stop();
  }, [isVisible, shown]);

  const cancel = useRef(onCancel);
  cancel.current = onCancel;
  const [{swiped, responder}] = useState(() => makeSwipe(() => cancel.current?.()));
  useTypedKeys(sheet, key => key === 'Escape' && onCancel?.());

  if (!isDrawn) {
    return null;
  }
  const slide = shown.interpolate({inputRange: [0, 1], outputRange: [HEIGHT, 0]});
  return (
    <View style={styles.screen}>
      <Animated.View style={[styles.backdrop, {opacity: shown}]}>
        <Pressable
          accessibilityLabel={translate('ui_close')}
          accessibilityRole="button"
          onPress={() => onCancel?.()}
          style={styles.fill}
        />
      </Animated.View>
      <Animated.View
        {...responder.panHandlers}
        style={[styles.sheet, style, {transform: [{translateY: Animated.add(slide, swiped)}]}]}
      >
        <View aria-modal ref={sheet} role="dialog" style={styles.dialog} tabIndex={-1}>
          <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
        </View>
      </Animated.View>
    </View>
  );
}

/** Lets the sheet follow a finger that pulls it down. */
function makeSwipe(onSwipe: () => void) {
  const swiped = new Animated.Value(0);
  const settle = () =>
    Animated.spring(swiped, {toValue: 0, useNativeDriver: USE_NATIVE_DRIVER}).start();
  const responder = PanResponder.create({
    onMoveShouldSetPanResponder: (_, {dx, dy}) => dy > 8 && dy > Math.abs(dx),
    onPanResponderMove: (_, {dy}) => swiped.setValue(Math.max(dy, 0)),
    onPanResponderRelease: (_, {dy, vy}) => {
      if (dy > SWIPE_TO_CANCEL || vy > 1) {
        onSwipe();
      }
      settle();
    },
    onPanResponderTerminate: settle,
  });
  return {swiped, responder};
}

const styles = StyleSheet.create({
  screen: {...StyleSheet.absoluteFill, zIndex: 10, justifyContent: 'flex-end', overflow: 'hidden'},
  backdrop: {...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.74)'},
  fill: {flex: 1},
  sheet: {
    height: HEIGHT,
    maxHeight: '95%',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: customColors.white,
  },
  dialog: {flex: 1, outlineStyle: 'solid', outlineWidth: 0},
  content: {flexGrow: 1, alignItems: 'center', padding: spacing.spacing3x},
});
