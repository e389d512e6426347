import {ScrollView, View} from 'react-native';
import {devicePlatformIs} from '#/platform/devicePlatformIs';
import type {AdjustableScrollViewProps} from './AdjustableScrollView';

/** Only set on Android, because iOS adds these actions by itself and would list them twice. */
const actions = devicePlatformIs('android')
  ? [{name: 'increment'}, {name: 'decrement'}]
  : undefined;

/** The outer view has the value and the actions, because Android ignores those of a scroll view. */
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
