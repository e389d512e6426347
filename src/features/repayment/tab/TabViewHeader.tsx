import {Animated, StyleSheet, Text, View} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {customColors, spacing} from '#/theme/theme';

type TabViewHeaderProps = {
  activePage: number;
  onUpcomingPaymentsClick: () => void;
  onPastPaymentsClick: () => void;
  /** The horizontal position of the line below the selected tab. */
  sliderOffset: Animated.AnimatedInterpolation<number>;
};

export function TabViewHeader({
  activePage,
  onUpcomingPaymentsClick,
  onPastPaymentsClick,
  sliderOffset,
}: TabViewHeaderProps) {
  const labels = [
    {key: 'repayment_upcoming_payments', onPress: onUpcomingPaymentsClick},
    {key: 'repayment_past_payments', onPress: onPastPaymentsClick},
  ] as const;
  return (
    <View style={styles.header}>
      <View role="tablist" style={styles.labels}>
        {labels.map(({key, onPress}, page) => (
          <MultiplatformPressable
            accessibilityRole="tab"
            aria-selected={page === activePage}
            key={key}
            onPress={onPress}
            style={styles.label}
          >
            <Text style={[textStyles.bold, page === activePage && styles.active]}>
              {translate(key)}
            </Text>
          </MultiplatformPressable>
        ))}
      </View>
      <View style={styles.track}>
        <Animated.View style={[styles.slider, {transform: [{translateX: sliderOffset}]}]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {marginHorizontal: spacing.gutter},
  labels: {flexDirection: 'row'},
  label: {flex: 1, minHeight: 44, alignItems: 'center', justifyContent: 'center'},
  active: {color: readableBlue},
  track: {height: 3, borderRadius: spacing.spacing1x, backgroundColor: customColors.tavuLightGray},
  slider: {width: '50%', height: 3, borderRadius: spacing.spacing1x, backgroundColor: readableBlue},
});
