import {StyleSheet, Text, View} from 'react-native';
import type {CreditIncreaseContainer} from '#/api/types/account';
import {FlatButtonSmall} from '#/components/buttons/FlatButtonSmall';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {DEFAULT_CTA_MAX_WIDTH} from '#/components/cards/ElevatedContainerWithCTA';
import {WrappingRow} from '#/components/cards/WrappingRow';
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

/** A task that raises the credit limit, and its progress. */
export function IncreaseCreditTask({task, appTheme, onPress}: IncreaseCreditTaskProps) {
  const {title, progress, progressDetails, ctaProperties} = task;
  const color = darkenForWhiteText(appTheme.tint ?? appTheme.colors.start);
  return (
    <ElevatedContainer>
      <WrappingRow
        end={
          <FlatButtonSmall
            borderColor={darkenForWhiteText(appTheme.colors.start)}
            color={color}
            disabled={ctaProperties.disabled}
            mode={
              ctaProperties.invertedColorScheme && !ctaProperties.disabled
                ? 'outlined'
                : 'contained'
            }
            onPress={onPress}
            style={styles.button}
            text={ctaProperties.label}
            textColor={ctaProperties.invertedColorScheme ? color : undefined}
          />
        }
      >
        <View style={styles.row}>
          <ProgressPie color={color} progress={progress} />
          <View style={styles.texts}>
            <Text style={textStyles.body}>{title}</Text>
            <OverUnderText over={progressDetails.over} under={progressDetails.under} />
          </View>
        </View>
      </WrappingRow>
    </ElevatedContainer>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: spacing.spacingOneAndHalfx},
  texts: {flex: 1},
  button: {minWidth: 108, maxWidth: DEFAULT_CTA_MAX_WIDTH},
});
