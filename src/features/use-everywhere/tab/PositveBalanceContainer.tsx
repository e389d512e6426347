import {StyleSheet, Text} from 'react-native';
import type {PositiveBalanceContainer} from '#/api/types/useEverywhere';
import {FlatButton} from '#/components/buttons/FlatButton';
import {WrappingRow} from '#/components/cards/WrappingRow';
import {ActionComponent} from '#/components/serverActions';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {customColors, spacing} from '#/theme/theme';

type PositveBalanceContainerProps = {positiveBalanceContainer: PositiveBalanceContainer};

/** The amount that the user has on the card, if the balance is positive. */
export const PositveBalanceContainer = ({
  positiveBalanceContainer: {amount, cta},
}: PositveBalanceContainerProps) => (
  <WrappingRow
    end={
      <ActionComponent action={cta}>
        {start => <FlatButton isSmall onPress={start} text={cta.label ?? ''} />}
      </ActionComponent>
    }
    style={styles.box}
  >
    <Text style={textStyles.body}>{amount.label}</Text>
    <Text style={styles.amount}>{amount.value.display.displayValue}</Text>
  </WrappingRow>
);

const styles = StyleSheet.create({
  box: {
    padding: spacing.spacing2x,
    borderWidth: 1,
    borderColor: customColors.tavuBlue,
    borderRadius: spacing.spacing1x,
    backgroundColor: '#E0F3FF',
  },
  amount: {...textStyles.value, color: readableBlue},
});
