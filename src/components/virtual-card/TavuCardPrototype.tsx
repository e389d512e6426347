import {StyleSheet, Text, View} from 'react-native';
import {textStyles} from '#/components/text/textStyles';
import {MastercardMark} from '#/svg/marks/MastercardMark';
import {TavuMark} from '#/svg/marks/TavuMark';
import {colors, spacing} from '#/theme/theme';
import {CardBackground} from './CardBackground';
import {toDollars} from './toDollars';

type TavuCardPrototypeProps = {
  /** The amount of the purchase, in centavos. */
  orderAmount?: string;
  showPinkOtt?: boolean;
  /** Makes the picture as large as its parent. */
  inCardDetails?: boolean;
  /** The width of each of the two logos. */
  overrideLogosPx?: number;
};

/** A small picture of a card for one purchase. */
export function TavuCardPrototype({
  orderAmount,
  showPinkOtt = false,
  inCardDetails = false,
  overrideLogosPx = 25,
}: TavuCardPrototypeProps) {
  return (
    <View style={[styles.card, inCardDetails ? styles.filling : {width: 3 * overrideLogosPx}]}>
      <CardBackground design={showPinkOtt ? 'pink' : 'blue'} />
      <View style={styles.marks}>
        <TavuMark size={overrideLogosPx} />
        <MastercardMark size={overrideLogosPx} />
      </View>
      {orderAmount && (
        <Text allowFontScaling={false} style={styles.amount}>
          {toDollars(orderAmount)}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    aspectRatio: 1.5,
    justifyContent: 'center',
    gap: spacing.spacingQuarterx,
    padding: spacing.spacingHalfx,
    borderRadius: 5,
    overflow: 'hidden',
  },
  filling: {width: '100%'},
  marks: {flexDirection: 'row', justifyContent: 'space-between'},
  amount: {...textStyles.caption, color: colors.surface},
});
