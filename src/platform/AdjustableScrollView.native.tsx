import {ScrollView, View} from 'react-native';
import {devicePlatformIs} from '#/platform/devicePlatformIs';
import type {AdjustableScrollViewProps} from './AdjustableScrollView';

/** An iPhone knows them by itself, and would offer them again under these names. */
const actions = devicePlatformIs('android')
  ? [{name: 'increment'}, {name: 'decrement'}]
  : undefined;

/** The view around it speaks for it: a scroll view has no value, and no actions on Android. */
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
    // Otherwise Android wouldn't tell the new value.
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
