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

/** The maximum time between a call of `turnTo` and the first visible movement. */
const SCROLL_START_MS = 300;

/**
 * Arranges pages side by side in a scroll view, each as wide as the scroll view. While another screen covers
 * the pages, browsers report a width and a scroll position of 0. These values are ignored, so that the user
 * returns to the same page.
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

  /**
   * Scrolls to a page. The page becomes active at once, so that the Tab key can't focus the previous page.
   */
  function turnTo(page: number) {
    turnedAt.current = Date.now();
    setActivePage(page);
    scrollTo(page, true);
  }

  /** Scrolls to the active page when the pages first appear, and whenever their width changes. */
  function scrollToActivePage(contentWidth: number) {
    if (contentWidth !== placedWidth.current) {
      placedWidth.current = contentWidth;
      scrollTo(activePage, false);
    }
  }

  /**
   * Updates the width of the pages. If another screen has covered them during a scroll, the scroll was
   * interrupted, so this completes it.
   */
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

  function handleScroll({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) {
    const {contentOffset, layoutMeasurement} = nativeEvent;
    const position = contentOffset.x / width;
    const nearestPage = Math.round(position);
    const isAtRest = Math.abs(position - nearestPage) < 0.01;
    const isStarting = Date.now() - turnedAt.current < SCROLL_START_MS;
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
      onContentSizeChange: scrollToActivePage,
      onScroll: Animated.event([{nativeEvent: {contentOffset: {x: offset}}}], {
        listener: handleScroll,
        useNativeDriver: USE_NATIVE_DRIVER,
      }),
      pagingEnabled: true,
      ref: scrollView,
      scrollEventThrottle: 16,
      showsHorizontalScrollIndicator: false,
    },
  };
}
