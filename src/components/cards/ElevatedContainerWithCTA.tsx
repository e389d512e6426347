import {PixelRatio, type StyleProp, StyleSheet, type TextStyle, type ViewStyle} from 'react-native';
import {FlatButtonSmall} from '#/components/buttons/FlatButtonSmall';
import {darkenForWhiteText} from '#/components/text/readableColor';
import {TextWithSubtext} from '#/components/text/TextWithSubtext';
import type {IconName} from '#/svg/Icon';
import {colors, spacing} from '#/theme/theme';
import {ElevatedContainer} from './ElevatedContainer';

export const DEFAULT_CTA_MAX_WIDTH = 150;
/** The height of a `FlatButtonSmall`. Not used yet. */
export const DEFAULT_CTA_HEIGHT = 44;

type ElevatedContainerWithCTAProps = {
  text?: string;
  subtext: string;
  subtextIcon?: IconName;
  ctaText?: string;
  cta?: () => void;
  ctaIcon?: IconName;
  ctaBackgroundColor?: string;
  ctaDisabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  subtextStyle?: StyleProp<TextStyle>;
  subtextIconStyle?: StyleProp<ViewStyle>;
  ctaTextStyle?: StyleProp<TextStyle>;
};

export function ElevatedContainerWithCTA({
  text = '',
  subtext,
  subtextIcon,
  ctaText = '',
  cta,
  ctaIcon,
  ctaBackgroundColor,
  ctaDisabled,
  containerStyle,
  textStyle,
  subtextStyle,
  subtextIconStyle,
  ctaTextStyle,
}: ElevatedContainerWithCTAProps) {
  const cardColor = StyleSheet.flatten(containerStyle)?.backgroundColor;
  const hasWhiteText = StyleSheet.flatten(textStyle)?.color === colors.surface;
  return (
    <ElevatedContainer
      customStyles={[
        styles.row,
        containerStyle,
        hasWhiteText &&
          typeof cardColor === 'string' && {backgroundColor: darkenForWhiteText(cardColor)},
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
        <FlatButtonSmall
          color={ctaBackgroundColor}
          disabled={ctaDisabled}
          endIcon={ctaIcon}
          onPress={cta}
          style={styles.button}
          text={ctaText}
          textStyle={ctaTextStyle}
        />
      )}
    </ElevatedContainer>
  );
}

const styles = StyleSheet.create({
  // If the text and the button don't fit side by side, the button wraps below the text.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: spacing.spacingOneAndHalfx,
  },
  texts: {flexGrow: 1, flexShrink: 1, flexBasis: 112 * PixelRatio.getFontScale()},
  button: {maxWidth: DEFAULT_CTA_MAX_WIDTH},
});
