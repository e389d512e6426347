import {type ReactElement, useEffect, useEffectEvent, useRef, useState} from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import {customColors, spacing} from '#/theme/theme';

const AUTOPLAY_INTERVAL_MS = 5000;

type PagerProps = {
  pages: ReactElement[];
  /** Turns the pages by itself; the first one follows the last. */
  autoplay?: boolean;
};

/** Pages as wide as the pager, one of them in view, with a dot for each. */
export function Pager({pages, autoplay = false}: PagerProps) {
  const windowWidth = useWindowDimensions().width;
  const [width, setWidth] = useState(windowWidth);
  const [activePage, setActivePage] = useState(0);
  const scrollView = useRef<ScrollView>(null);
  const offset = useRef(0);
  const isTouched = useRef(false);
  const isLoop = autoplay && pages.length > 1;

  const goTo = (page: number, animated: boolean) =>
    scrollView.current?.scrollTo({x: page * width, animated});

  const turnPage = useEffectEvent(() => {
    if (!isTouched.current) {
      goTo(Math.round(offset.current / width) + 1, true);
    }
  });

  useEffect(() => {
    if (isLoop) {
      const timer = setInterval(() => turnPage(), AUTOPLAY_INTERVAL_MS);
      return () => clearInterval(timer);
    }
  }, [isLoop]);

  function onScroll({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) {
    offset.current = nativeEvent.contentOffset.x;
    const page = Math.round(offset.current / width);
    const isAtRest = Math.abs(offset.current - page * width) < 1;
    if (isAtRest && page === pages.length) {
      goTo(0, false);
    }
    if (isAtRest) {
      setActivePage(page % pages.length);
    }
  }

  const touch = (isDown: boolean) => () => {
    isTouched.current = isDown;
  };

  return (
    <View onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}>
      <ScrollView
        horizontal
        onScroll={onScroll}
        onTouchCancel={touch(false)}
        onTouchEnd={touch(false)}
        onTouchStart={touch(true)}
        pagingEnabled
        ref={scrollView}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
      >
        {pages.map(page => (
          <View key={page.key} style={{width}}>
            {page}
          </View>
        ))}
        {isLoop && (
          // The first page again, on which the last one leads back to the beginning unseen.
          <View aria-hidden style={{width}}>
            {activePage === pages.length - 1 && pages[0]}
          </View>
        )}
      </ScrollView>
      {pages.length > 1 && (
        <View style={styles.dots}>
          {pages.map(({key}, page) => (
            <View key={key} style={[styles.dot, page === activePage && styles.activeDot]} />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  dots: {
    marginTop: spacing.spacing1x,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: spacing.spacingThreeQuartersx,
  },
  dot: {
    width: spacing.spacing1x,
    height: spacing.spacing1x,
    borderRadius: spacing.spacingHalfx,
    backgroundColor: customColors.lightGray,
    opacity: 0.4,
  },
  activeDot: {backgroundColor: customColors.tavuBlue, opacity: 1},
});
