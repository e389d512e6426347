import {type ReactNode, type Ref, useState} from 'react';
import {
  Animated,
  type ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import {colors} from '#/theme/theme';
import {
  HEADER_OVERLAP,
  type ScrollGradientTopHeaderProps,
  ScrollGradientTopHeaderWithCreditLimit,
} from './ScrollGradientTopHeaderWithCreditLimit';

type ScrollGradientContainerProps = ScrollGradientTopHeaderProps & {
  children?: ReactNode;
  customStyle?: StyleProp<ViewStyle>;
  scrollViewRef?: Ref<ScrollView>;
  /** What a virtualised list asks of its scroll component, when the sheet holds such a list. */
  scrollEvents?: Pick<
    ScrollViewProps,
    | 'onContentSizeChange'
    | 'onLayout'
    | 'onMomentumScrollBegin'
    | 'onMomentumScrollEnd'
    | 'onScroll'
    | 'onScrollBeginDrag'
    | 'onScrollEndDrag'
  >;
};

/** A sheet of content that scrolls up over its header. */
export function ScrollGradientContainer({
  children,
  customStyle,
  scrollViewRef,
  scrollEvents,
  ...header
}: ScrollGradientContainerProps) {
  const {height} = useWindowDimensions();
  const [offset] = useState(() => new Animated.Value(0));
  const cornerRadius = offset.interpolate({
    inputRange: [0, 0.2 * height],
    outputRange: [15, 0],
    extrapolateRight: 'clamp',
  });
  return (
    <Animated.ScrollView
      {...scrollEvents}
      contentContainerStyle={styles.content}
      onScroll={Animated.event([{nativeEvent: {contentOffset: {y: offset}}}], {
        listener: scrollEvents?.onScroll,
        useNativeDriver: false,
      })}
      ref={scrollViewRef}
      scrollEventThrottle={2}
      showsVerticalScrollIndicator={false}
      stickyHeaderIndices={[0]}
    >
      <ScrollGradientTopHeaderWithCreditLimit {...header} />
      <Animated.View
        style={[
          styles.sheet,
          customStyle,
          {borderTopLeftRadius: cornerRadius, borderTopRightRadius: cornerRadius},
        ]}
      >
        {children}
      </Animated.View>
    </Animated.ScrollView>
  );
}

const styles = StyleSheet.create({
  content: {flexGrow: 1},
  sheet: {
    flexGrow: 1,
    marginTop: -HEADER_OVERLAP,
    zIndex: 9999,
    backgroundColor: colors.surface,
  },
});
