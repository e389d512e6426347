/*
 * Draws a thin dividing line that doubles as the progress bar of the sign-up. The screen's name
 * determines the filled share; a missing or unlisted name counts as no completed steps and leaves
 * the plain line.
 */
import {StyleSheet, View} from 'react-native';
import {readableBlue} from '#/components/text/readableColor';
import {translate} from '#/localisation/i18n';
import {customColors, spacing} from '#/theme/theme';
import {getSignupStateProgress} from './signupProgress';

type SignupFlowHeaderDividerProps = {screenName?: string; overrideFull?: boolean};

export function SignupFlowHeaderDivider({
  screenName = '',
  overrideFull = false,
}: SignupFlowHeaderDividerProps) {
  const {steps, total} = getSignupStateProgress(screenName);
  // `DocumentEntry` has 2 of 4 steps done, which gives 50. The 120 pushes the knob at the end of
  // the fill out of the frame, which clips it, so a full bar shows no knob; at 100 the knob would
  // still be visible.
  const percentage = overrideFull ? 120 : (steps / total) * 100;
  return (
    <View
      // The accessible name has no step number, because the header counts the steps differently.
      accessibilityLabel={translate('ui_progress')}
      accessibilityRole="progressbar"
      // Hidden from screen readers while the bar is empty, because it is then only a dividing line.
      aria-hidden={percentage === 0}
      aria-valuemax={100}
      aria-valuemin={0}
      aria-valuenow={Math.min(percentage, 100)}
      style={styles.frame}
    >
      <View style={styles.track} />
      <View style={[styles.fill, {width: `${percentage}%`}]}>
        {percentage > 0 && <View style={styles.knob} />}
      </View>
    </View>
  );
}

/**
 * The sizes depend on each other: the knob is 10 high on a line of 2, so a `top` of -4 centres it,
 * and the frame is just high enough not to clip it. The frame's margin is 4 smaller to make up for
 * the space above the line.
 */
const styles = StyleSheet.create({
  frame: {
    height: 10,
    alignSelf: 'stretch',
    marginTop: spacing.spacingOneAndHalfx - 4,
    justifyContent: 'center',
    overflow: 'hidden',
  },
  track: {height: 2, backgroundColor: customColors.tavuLightGray},
  fill: {position: 'absolute', left: 0, height: 2, backgroundColor: readableBlue},
  knob: {
    position: 'absolute',
    right: 0,
    top: -4,
    width: 10,
    height: 10,
    borderRadius: 5,
    backgroundColor: readableBlue,
  },
});
