/*
 * Lays out a page as a sticky header and a sheet that slides up over it. The scroll offset drives
 * an animated value, which squares off the sheet's corners, and a listener, which passes the event
 * on to the list and decides the colour of the status bar's text. That decision compares the
 * offset with the sheet's position, which is measured on layout.
 */
import {type ReactNode, type Ref, useRef, useState} from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {TOAST_SPACE} from '#/components/screens/ScreenFooter';
import {USE_NATIVE_DRIVER} from '#/platform/animationDriver';
import {colors} from '#/theme/theme';
import {
  HEADER_OVERLAP,
  type ScrollGradientTopHeaderProps,
  ScrollGradientTopHeaderWithCreditLimit,
} from './ScrollGradientTopHeaderWithCreditLimit';
import {useLightStatusBar} from './useLightStatusBar';

type ScrollGradientContainerProps = ScrollGradientTopHeaderProps & {
  children?: ReactNode;
  customStyle?: StyleProp<ViewStyle>;
  scrollViewRef?: Ref<ScrollView>;
  /** The properties that a virtualised list sets if it uses this container to scroll its rows. */
  list?: ScrollViewProps;
};

/** The events that a virtualised list needs from its scroll component, besides `onScroll`. */
const LIST_EVENTS = [
  'onContentSizeChange',
  'onLayout',
  'onMomentumScrollBegin',
  'onMomentumScrollEnd',
  'onScrollBeginDrag',
  'onScrollEndDrag',
] as const;

const CORNER_RADIUS = 15;

/** A page whose content scrolls up over the header. */
export function ScrollGradientContainer({
  children,
  customStyle,
  scrollViewRef,
  list = {},
  ...header
}: ScrollGradientContainerProps) {
  const {height} = useWindowDimensions();
  // The lazy initialiser creates the value once, so it keeps its offset when the component renders
  // again.
  const [offset] = useState(() => new Animated.Value(0));
  // In a window 800 high, the opacity is 0.5 at an offset of 80 and 1 from 160 on. Without the
  // clamp, it would continue past 1.
  const squareness = offset.interpolate({
    inputRange: [0, 0.2 * height],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });
  const {top} = useSafeAreaInsets();
  // Infinity makes the comparison in `handleScroll` false until the sheet has been measured, so
  // the status bar begins light. A ref is enough, because a new position alone needs no render.
  const sheetTop = useRef(Number.POSITIVE_INFINITY);
  const [isUnderStatusBar, setIsUnderStatusBar] = useState(false);
  useLightStatusBar(!isUnderStatusBar);

  function handleScroll(event: NativeSyntheticEvent<NativeScrollEvent>) {
    list.onScroll?.(event);
    // With a sheet top of 300 and an inset of 40, this turns true beyond 280, where the sheet
    // covers half of the status bar. Most events set the value it already has, which doesn't
    // render the page again.
    setIsUnderStatusBar(event.nativeEvent.contentOffset.y > sheetTop.current - top / 2);
  }

  // The corner fillers have to match the sheet, so a background set in `customStyle` applies to
  // them too.
  const {backgroundColor = colors.surface} = StyleSheet.flatten(customStyle) ?? {};
  // Of `list`, only the named events and `onScroll` are used. The header must stay the first
  // child, because `stickyHeaderIndices` refers to it by position.
  return (
    <Animated.ScrollView
      {...Object.fromEntries(LIST_EVENTS.map(name => [name, list[name]]))}
      contentContainerStyle={styles.content}
      onScroll={Animated.event([{nativeEvent: {contentOffset: {y: offset}}}], {
        listener: handleScroll,
        useNativeDriver: USE_NATIVE_DRIVER,
      })}
      ref={scrollViewRef}
      scrollEventThrottle={2}
      showsVerticalScrollIndicator={false}
      stickyHeaderIndices={[0]}
    >
      <ScrollGradientTopHeaderWithCreditLimit {...header} />
      <View
        onLayout={({nativeEvent}) => {
          // This position is relative to the scrolled content, so it can be compared directly with
          // `contentOffset.y`.
          sheetTop.current = nativeEvent.layout.y;
        }}
        style={[styles.sheet, customStyle]}
      >
        <Animated.View style={[styles.corners, {backgroundColor, opacity: squareness}]} />
        {children}
      </View>
    </Animated.ScrollView>
  );
}

/**
 * The sheet's negative margin covers only the header's bottom padding, which includes the same
 * `HEADER_OVERLAP`.
 */
const styles = StyleSheet.create({
  content: {flexGrow: 1, paddingBottom: TOAST_SPACE},
  sheet: {
    flexGrow: 1,
    marginTop: -HEADER_OVERLAP,
    zIndex: 9999,
    borderTopLeftRadius: CORNER_RADIUS,
    borderTopRightRadius: CORNER_RADIUS,
    backgroundColor: colors.surface,
  },
  // Fills the gaps outside of the content's rounded corners as the content moves up. Animating the corners'
  // radius instead would repaint the whole content in every frame.
  corners: {position: 'absolute', top: 0, left: 0, right: 0, height: CORNER_RADIUS},
});
