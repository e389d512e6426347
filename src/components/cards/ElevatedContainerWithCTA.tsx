import {
  type ColorValue,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {darkenForWhiteText} from '#/components/text/readableColor';
import {TextWithSubtext} from '#/components/text/TextWithSubtext';
import {adaptTextStyle, textStyles} from '#/components/text/textStyles';
import {Icon, type IconName} from '#/svg/Icon';
import {colors, customColors, spacing} from '#/theme/theme';
import {ElevatedContainer} from './ElevatedContainer';

export const DEFAULT_CTA_MAX_WIDTH = 150;
export const DEFAULT_CTA_HEIGHT = 40;

type ElevatedContainerWithCTAProps = {
  text?: string;
  subtext: string;
  subtextIcon?: IconName;
  ctaText?: string;
  /** Without it there is no button. */
  cta?: () => void;
  ctaIcon?: IconName;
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
  const cardColor = StyleSheet.flatten(containerStyle)?.backgroundColor;
  const labelStyle = StyleSheet.flatten([
    textStyles.bold,
    styles.label,
    adaptTextStyle(ctaTextStyle),
    ctaDisabled && styles.disabledLabel,
  ]);
  return (
    <ElevatedContainer
      customStyles={[
        styles.row,
        containerStyle,
        !!cardColor && {backgroundColor: groundOf(textStyle, cardColor)},
      ]}
    >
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
          <View
            style={[
              styles.pill,
              {backgroundColor: groundOf(labelStyle, ctaBackgroundColor)},
              ctaDisabled && styles.disabledPill,
            ]}
          >
            <Text style={labelStyle}>{ctaText}</Text>
            {ctaIcon && (
              <View style={ctaIconStyle}>
                <Icon color={String(labelStyle.color)} name={ctaIcon} size={12} />
              </View>
            )}
          </View>
        </MultiplatformPressable>
      )}
    </ElevatedContainer>
  );
}

/** The card's or button's own colour, or a darker one where white words need it. */
function groundOf(textStyle: StyleProp<TextStyle>, color: ColorValue): ColorValue {
  const hasWhiteText = StyleSheet.flatten(textStyle)?.color === colors.surface;
  return hasWhiteText && typeof color === 'string' ? darkenForWhiteText(color) : color;
}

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
  disabledPill: {backgroundColor: '#EFEFEF'},
  label: {color: colors.surface, textAlign: 'center', flexShrink: 1},
  disabledLabel: {color: customColors.tertiaryText},
});
