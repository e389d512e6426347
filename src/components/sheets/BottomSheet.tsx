import {type ReactNode, useEffect, useRef, useState} from 'react';
import {
  Animated,
  Dimensions,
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
import {hardwareBackButton} from '#/platform/hardwareBackButton';
import {useTypedKeys} from '#/platform/useTypedKeys';
import {spacing} from '#/theme/theme';
import {sheetStyles} from './sheetStyles';

const SWIPE_TO_CANCEL = 80;

type BottomSheetProps = {
  isVisible: boolean;
  /** The backdrop was pressed, or the sheet swiped down. The caller hides the sheet. */
  onCancel?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/**
 * As high as what it holds. Its backdrop covers the view that it is put in, which should fill the
 * screen.
 */
export function BottomSheet({isVisible, onCancel, style, children}: BottomSheetProps) {
  const [isDrawn, setIsDrawn] = useState(isVisible);
  if (isVisible && !isDrawn) {
    setIsDrawn(true);
  }

  const sheet = useRef<View>(null);
  const [height, setHeight] = useState(() => Dimensions.get('window').height);
  const [shown] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const animation = Animated.timing(shown, {
      toValue: isVisible ? 1 : 0,
      duration: 250,
      useNativeDriver: USE_NATIVE_DRIVER,
    });
    animation.start(({finished}) => finished && setIsDrawn(isVisible));
    return () => animation.stop();
  }, [isVisible, shown]);
  useEffect(() => {
    if (isVisible) {
      // Not at once: the modal around the sheet first notes where the focus goes back to.
      const timer = setTimeout(() => sheet.current?.focus());
      return () => clearTimeout(timer);
    }
  }, [isVisible]);

  const cancel = useRef(onCancel);
  cancel.current = onCancel;
  const [{swiped, responder}] = useState(() => makeSwipe(() => cancel.current?.()));
  useTypedKeys(sheet, key => key === 'Escape' && onCancel?.());
  useEffect(() => {
    if (isVisible) {
      return hardwareBackButton.subscribe(() => {
        cancel.current?.();
        return !!cancel.current;
      });
    }
  }, [isVisible]);

  if (!isDrawn) {
    return null;
  }
  const slide = shown.interpolate({inputRange: [0, 1], outputRange: [height, 0]});
  return (
    <View style={styles.screen}>
      <Animated.View style={[sheetStyles.backdrop, {opacity: shown}]}>
        <Pressable
          accessibilityLabel={translate('ui_close')}
          accessibilityRole="button"
          disabled={!onCancel}
          onPress={() => onCancel?.()}
          style={styles.fill}
        />
      </Animated.View>
      <Animated.View
        {...responder.panHandlers}
        onLayout={event => setHeight(event.nativeEvent.layout.height)}
        style={[
          sheetStyles.sheet,
          styles.sheet,
          style,
          {transform: [{translateY: Animated.add(slide, swiped)}]},
        ]}
      >
        <View aria-modal ref={sheet} role="dialog" style={styles.dialog} tabIndex={-1}>
          <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
        </View>
      </Animated.View>
      {/* Takes the second press of a button that has closed the sheet. */}
      {!isVisible && <View style={StyleSheet.absoluteFill} />}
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
  fill: {flex: 1},
  sheet: {maxHeight: '95%'},
  dialog: {flexGrow: 1, flexShrink: 1, outlineStyle: 'solid', outlineWidth: 0},
  content: {flexGrow: 1, alignItems: 'center', padding: spacing.spacing3x},
});
