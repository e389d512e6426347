import {PixelRatio, StyleSheet, Text, View} from 'react-native';
import type {CreditIncreaseContainer} from '#/api/types/account';
import {FlatButtonSmall} from '#/components/buttons/FlatButtonSmall';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {DEFAULT_CTA_MAX_WIDTH} from '#/components/cards/ElevatedContainerWithCTA';
import {darkenForWhiteText} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {type AppTheme, spacing} from '#/theme/theme';
import {OverUnderText} from '../components/OverUnderText';
import {ProgressPie} from './ProgressPie';

type IncreaseCreditTaskProps = {
  task: CreditIncreaseContainer;
  appTheme: AppTheme;
  onPress: () => void;
};

/** Something to do that raises the credit limit, and how far it has come. */
export function IncreaseCreditTask({task, appTheme, onPress}: IncreaseCreditTaskProps) {
  const {title, progress, progressDetails, ctaProperties} = task;
  const color = darkenForWhiteText(appTheme.tint ?? appTheme.colors.start);
  return (
    <ElevatedContainer customStyles={styles.row}>
      <ProgressPie color={color} progress={progress} />
      <View style={styles.texts}>
        <Text style={textStyles.body}>{title}</Text>
        <OverUnderText over={progressDetails.over} under={progressDetails.under} />
      </View>
      <FlatButtonSmall
        borderColor={darkenForWhiteText(appTheme.colors.start)}
        color={color}
        disabled={ctaProperties.disabled}
        mode={
          ctaProperties.invertedColorScheme && !ctaProperties.disabled ? 'outlined' : 'contained'
        }
        onPress={onPress}
        style={styles.button}
        text={ctaProperties.label}
        textColor={ctaProperties.invertedColorScheme ? color : undefined}
      />
    </ElevatedContainer>
  );
}

const styles = StyleSheet.create({
  // Where not all fits beside each other, the button goes below.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: spacing.spacingOneAndHalfx,
  },
  texts: {flexGrow: 1, flexShrink: 1, flexBasis: 88 * PixelRatio.getFontScale()},
  button: {minWidth: 118, maxWidth: DEFAULT_CTA_MAX_WIDTH, marginLeft: 'auto'},
});
