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

/** So long it may take until a page that was asked for visibly moves. */
const STARTING_MS = 300;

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
  const turnedAt = useRef(0);
  const isCovered = useRef(false);

  const scrollTo = (page: number, animated: boolean) =>
    scrollView.current?.scrollTo({x: page * width, animated});

  /** The page is active at once, so that the Tab key doesn't lead back to the one that leaves. */
  function turnTo(page: number) {
    turnedAt.current = Date.now();
    setActivePage(page);
    scrollTo(page, true);
  }

  /** Scrolls to the active page, at first and whenever the width has changed. */
  function place(contentWidth: number) {
    if (contentWidth !== placedWidth.current) {
      placedWidth.current = contentWidth;
      scrollTo(activePage, false);
    }
  }

  /** A page that was still turning when its screen was covered hasn't got there. */
  function measure({nativeEvent}: LayoutChangeEvent) {
    const newWidth = nativeEvent.layout.width;
    if (newWidth > 0) {
      setWidth(newWidth);
      if (isCovered.current) {
        scrollTo(activePage, false);
      }
    }
    isCovered.current = newWidth === 0;
  }

  function follow({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) {
    const {contentOffset, layoutMeasurement} = nativeEvent;
    const position = contentOffset.x / width;
    const nearestPage = Math.round(position);
    const isAtRest = Math.abs(position - nearestPage) < 0.01;
    const isStarting = Date.now() - turnedAt.current < STARTING_MS;
    if (layoutMeasurement.width > 0 && isAtRest && !isStarting) {
      setActivePage(nearestPage);
    }
  }

  return {
    activePage,
    offset,
    turnTo,
    width,
    measure,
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
