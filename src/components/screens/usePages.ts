import {useRef, useState} from 'react';
import {
  Animated,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  useWindowDimensions,
} from 'react-native';
import {USE_NATIVE_DRIVER} from '#/platform/animationDriver';

/**
 * Pages side by side in a scroll view, each as wide as the view around them.
 *
 * In a browser, a covered screen has no width and its scroll view reports position 0. Such
 * measurements are ignored, so that the user finds the same page on returning.
 */
export function usePages(firstPage: number) {
  const windowWidth = useWindowDimensions().width;
  const [width, setWidth] = useState(windowWidth);
  const [activePage, setActivePage] = useState(firstPage);
  const [offset] = useState(() => new Animated.Value(firstPage * width));
  const scrollView = useRef<ScrollView>(null);
  const placedWidth = useRef(0);

  const turnTo = (page: number, animated = true) =>
    scrollView.current?.scrollTo({x: page * width, animated});

  /** Scrolls to the active page, at first and whenever the width has changed. */
  function place(contentWidth: number) {
    if (contentWidth !== placedWidth.current) {
      placedWidth.current = contentWidth;
      turnTo(activePage, false);
    }
  }

  function follow({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) {
    const {contentOffset, layoutMeasurement} = nativeEvent;
    const position = contentOffset.x / width;
    const nearestPage = Math.round(position);
    if (layoutMeasurement.width > 0 && Math.abs(position - nearestPage) < 0.01) {
      setActivePage(nearestPage);
    }
  }

  return {
    activePage,
    offset,
    turnTo,
    width,
    measure: ({nativeEvent}: LayoutChangeEvent) =>
      setWidth(oldWidth => nativeEvent.layout.width || oldWidth),
    scrollProps: {
      horizontal: true,
      onContentSizeChange: place,
      onScroll: Animated.event([{nativeEvent: {contentOffset: {x: offset}}}], {
        listener: follow,
        useNativeDriver: USE_NATIVE_DRIVER,
      }),
      pagingEnabled: true,
      ref: scrollView,
      scrollEventThrottle: 16,
      showsHorizontalScrollIndicator: false,
    },
  };
}
