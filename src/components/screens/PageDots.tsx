import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {readableBlue} from '#/components/text/readableColor';
import {customColors, spacing} from '#/theme/theme';

type PageDotsProps = {
  count: number;
  activePage: number;
  color?: string;
  activeColor?: string;
  style?: StyleProp<ViewStyle>;
};

/** A row with a dot for each page of a carousel. */
export const PageDots = ({
  count,
  activePage,
  color = customColors.lightGray,
  activeColor = readableBlue,
  style,
}: PageDotsProps) => (
  <View style={[styles.dots, style]}>
    {Array.from({length: count}, (_, page) => page).map(page => (
      <View
        key={page}
        style={[styles.dot, {backgroundColor: page === activePage ? activeColor : color}]}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  dots: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.spacing1x,
  },
  dot: {width: 8, height: 8, borderRadius: 4},
});
