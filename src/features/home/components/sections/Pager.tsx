import {useIsFocused} from '@react-navigation/native';
import {
  type ReactElement,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import {TabStopContext} from '#/components/buttons/MultiplatformPressable';
import {PageDots} from '#/components/screens/PageDots';
import {useInterval} from '#/core/useInterval';
import {isMotionReduced} from '#/platform/motion';
import {isScreenReaderOn} from '#/platform/screenReader';
import {spacing} from '#/theme/theme';

const AUTOPLAY_INTERVAL_MS = 5000;
const OTHER_PAGES_DELAY_MS = 300;

type PagerProps = {
  pages: ReactElement[];
  /**
   * Whether the pages turn automatically, in a loop, until the user touches or focuses them. If the user
   * prefers reduced motion or uses a screen reader, they don't.
   */
  autoplay?: boolean;
};

/** A horizontal carousel that shows one page at a time. */
export function Pager({pages, autoplay = false}: PagerProps) {
  const windowWidth = useWindowDimensions().width;
  const [width, setWidth] = useState(windowWidth);
  const [activePage, setActivePage] = useState(0);
  const [isPlaying, setIsPlaying] = useState(false);
  /** Whether the first page is placed after the last one, so that the loop can scroll on to it. */
  const [isFirstPageAtEnd, setIsFirstPageAtEnd] = useState(false);
  const [areAllRendered, setAreAllRendered] = useState(false);
  const scrollView = useRef<ScrollView>(null);
  const offset = useRef(0);
  const isLoop = autoplay && pages.length > 1;

  // The other pages are rendered later, because rendering all pages at once would make scrolling stutter.
  useEffect(() => {
    const timer = setTimeout(() => setAreAllRendered(true), OTHER_PAGES_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);

  const goTo = (page: number, animated: boolean) =>
    scrollView.current?.scrollTo({x: page * width, animated});

  useEffect(() => {
    isScreenReaderOn().then(isOn => setIsPlaying(isLoop && !isOn && !isMotionReduced()));
  }, [isLoop]);

  // Stop turning the pages while another screen covers this one.
  useInterval(useIsFocused() && isPlaying, AUTOPLAY_INTERVAL_MS, () =>
    goTo(Math.round(offset.current / width) + 1, true),
  );

  function onScroll({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) {
    offset.current = nativeEvent.contentOffset.x;
    const page = Math.round(offset.current / width);
    const isAtRest = Math.abs(offset.current - page * width) < 1;
    const hasLoopEnded = isAtRest && page === pages.length;
    setIsFirstPageAtEnd(isLoop && !hasLoopEnded && offset.current > (pages.length - 1) * width - 1);
    if (isAtRest) {
      setActivePage(page % pages.length);
    }
  }

  // At the end of the loop, the first page is shown behind the last one. Once the page is back in its own
  // place, jump there without an animation.
  const returnToFirst = useEffectEvent(() => {
    if (activePage === 0 && offset.current > width / 2) {
      goTo(0, false);
    }
  });
  useLayoutEffect(() => {
    if (!isFirstPageAtEnd) {
      returnToFirst();
    }
  }, [isFirstPageAtEnd]);

  const stop = () => setIsPlaying(false);

  return (
    <View onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}>
      <ScrollView
        horizontal
        onFocus={stop}
        onScroll={onScroll}
        onTouchStart={stop}
        pagingEnabled
        ref={scrollView}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        tabIndex={0}
      >
        {pages.map((page, index) => (
          <View
            key={page.key}
            style={[
              {width},
              isFirstPageAtEnd && index === 0 && {transform: [{translateX: pages.length * width}]},
            ]}
          >
            <TabStopContext value={index === activePage}>
              {(index === 0 || areAllRendered) && page}
            </TabStopContext>
          </View>
        ))}
        {isLoop && <View style={{width}} />}
      </ScrollView>
      {pages.length > 1 && (
        <PageDots activePage={activePage} count={pages.length} style={styles.dots} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  dots: {marginTop: spacing.spacing1x},
});
