import {ScrollView, View} from 'react-native';
import {devicePlatformIs} from '#/platform/devicePlatformIs';
import type {AdjustableScrollViewProps} from './AdjustableScrollView';

/**
 * The actions with which screen-reader users change the value. Only Android needs them, because iOS adds them
 * by itself.
 */
const actions = devicePlatformIs('android')
  ? [{name: 'increment'}, {name: 'decrement'}]
  : undefined;

/** The value and its actions are on the outer view, because Android ignores them on a scroll view. */
export const AdjustableScrollView = ({
  label,
  texts,
  index,
  onIndexChange,
  style,
  ...scrollView
}: AdjustableScrollViewProps) => (
  <View
    accessibilityActions={actions}
    accessibilityLabel={label}
    accessibilityRole="adjustable"
    accessible
    // Without `aria-live`, Android doesn't announce the new value.
    aria-live="polite"
    aria-valuetext={texts[index]}
    onAccessibilityAction={({nativeEvent}) => {
      const next = index + (nativeEvent.actionName === 'increment' ? 1 : -1);
      if (texts[next] !== undefined) {
        onIndexChange(next);
      }
    }}
    style={style}
  >
    <ScrollView importantForAccessibility="no-hide-descendants" {...scrollView} />
  </View>
);
