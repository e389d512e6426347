/*
 * Lays out an elevated row with texts on one side and, when `cta` is given, a pressable pill on
 * the other. The text props go on to TextWithSubtext, while the `cta` props shape the pill. Label
 * and icon share one style array, which keeps their colours in step.
 */
import {type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle} from 'react-native';
import {Icon, type IconName} from '#/svg/Icon';
import {colors, customColors, spacing} from '#/theme/theme';
import {ElevatedContainer} from './ElevatedContainer';
import {MultiplatformPressable} from './MultiplatformPressable';
import {readableColor} from './readableColor';
import {TextWithSubtext} from './TextWithSubtext';
import {textStyles} from './textStyles';

/**
 * Caps the width of the press target, and so of the pill inside it.
 */
export const DEFAULT_CTA_MAX_WIDTH = 150;
export const DEFAULT_CTA_HEIGHT = 40;

type ElevatedContainerWithCTAProps = {
  text?: string;
  /**
   * Handed to TextWithSubtext as an array with one element.
   */
  subtext: string;
  subtextIcon?: IconName;
  ctaText?: string;
  /** Without it there is no button. */
  cta?: () => void;
  ctaIcon?: IconName;
  /**
   * Goes through readableColor before it is painted, so the pill may show another shade than the
   * one passed in.
   */
  ctaBackgroundColor?: string;
  ctaDisabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  subtextStyle?: StyleProp<TextStyle>;
  subtextIconStyle?: StyleProp<ViewStyle>;
  ctaTextStyle?: StyleProp<TextStyle>;
  ctaIconStyle?: StyleProp<ViewStyle>;
};

export function ElevatedContainerWithCTA({
  text = '',
  subtext,
  subtextIcon,
  ctaText,
  cta,
  ctaIcon,
  ctaBackgroundColor = customColors.tavuBlue,
  ctaDisabled,
  containerStyle,
  textStyle,
  subtextStyle,
  subtextIconStyle,
  ctaTextStyle,
  ctaIconStyle,
}: ElevatedContainerWithCTAProps) {
  // Later entries win, so a colour in `ctaTextStyle` replaces the one in `styles.label`. The icon
  // flattens this same array to find its colour, which is why it follows the override too.
  const labelStyle = [textStyles.bold, styles.label, ctaTextStyle];
  return (
    <ElevatedContainer customStyles={[styles.row, containerStyle]}>
      <TextWithSubtext
        mainContainerStyle={styles.texts}
        subtext={[subtext]}
        subtextIcon={subtextIcon}
        subtextIconStyle={subtextIconStyle}
        subtextStyle={subtextStyle}
        text={text}
        textStyle={textStyle}
      />
      {cta && (
        <MultiplatformPressable
          disabled={ctaDisabled}
          hideRippleOverflow
          onPress={cta}
          style={styles.target}
        >
          <View style={[styles.pill, {backgroundColor: readableColor(ctaBackgroundColor)}]}>
            <Text style={labelStyle}>{ctaText}</Text>
            {ctaIcon && (
              <View style={ctaIconStyle}>
                <Icon color={String(StyleSheet.flatten(labelStyle).color)} name={ctaIcon} size={12} />
              </View>
            )}
          </View>
        </MultiplatformPressable>
      )}
    </ElevatedContainer>
  );
}

/**
 * Texts and button share the free width 4 to 3.5 until the button reaches its cap: of 300 it gets
 * 140, but of 400 it would get about 187 and stops at 150. The target is at least 44 high although
 * the pill may be 40, so presses just above or below the pill still count.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: spacing.spacingOneAndHalfx},
  texts: {flex: 4},
  target: {flex: 3.5, maxWidth: DEFAULT_CTA_MAX_WIDTH, minHeight: 44, justifyContent: 'center'},
  pill: {
    minHeight: DEFAULT_CTA_HEIGHT,
    paddingHorizontal: spacing.spacingOneAndHalfx,
    paddingVertical: spacing.spacingHalfx,
    borderRadius: spacing.spacing3x,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.spacingHalfx,
  },
  label: {color: colors.surface, textAlign: 'center', flexShrink: 1},
});
