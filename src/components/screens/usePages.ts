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
 * Pages beside each other in a scroll view, each as wide as the view that holds them all.
 *
 * In a browser a screen under another one has no width, and its scroll view stands at 0. What such a
 * screen measures is left out, so that its page is still there when the person comes back.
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

  /** Finds its page again when the width has changed, as at first. */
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
