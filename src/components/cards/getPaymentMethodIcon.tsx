import type {ComponentType} from 'react';
import {StyleSheet, View} from 'react-native';
import {MastercardMark} from '#/svg/marks/MastercardMark';
import {SpeiMark} from '#/svg/marks/SpeiMark';
import {TavuMark} from '#/svg/marks/TavuMark';
import {VisaMark} from '#/svg/marks/VisaMark';
import {colors, customColors} from '#/theme/theme';

type Face = {name: string; color: string; Mark: ComponentType<{size: number}>};

const tavuCard: Face = {name: 'Tavu', color: customColors.tavuBlue, Mark: TavuMark};
const inStoreCard: Face = {...tavuCard, color: customColors.tavuPink};

/** The keys are the exact names that the back end uses. */
const faces = new Map<unknown, Face>([
  ['MasterCard', {name: 'Mastercard', color: colors.surface, Mark: MastercardMark}],
  ['Visa', {name: 'Visa', color: colors.surface, Mark: VisaMark}],
  ['SPEI', {name: 'SPEI', color: customColors.spei, Mark: SpeiMark}],
]);

/**
 * Returns the icon of a card brand or payment method. For an unknown one, that is the icon of the app's own
 * card.
 */
export function getPaymentMethodIcon(method?: string | null, isSmall = false, isInStore = false) {
  const {name, color, Mark} = isInStore ? inStoreCard : (faces.get(method) ?? tavuCard);
  const [width, height] = isSmall ? [25, 20] : [40, 30];
  return (
    <View aria-label={name} role="img" style={[styles.box, {width, height}]}>
      <View style={[styles.card, {backgroundColor: color}]}>
        <Mark size={0.6 * width} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {justifyContent: 'center'},
  card: {
    aspectRatio: 1.5,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 3,
    borderColor: customColors.lightGray,
  },
});
