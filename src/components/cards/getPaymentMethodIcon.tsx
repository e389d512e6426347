import type {ComponentType} from 'react';
import {StyleSheet, View} from 'react-native';
import {CardBackground} from '#/components/virtual-card/CardBackground';
import {MastercardMark} from '#/svg/marks/MastercardMark';
import {SpeiMark} from '#/svg/marks/SpeiMark';
import {TavuMark} from '#/svg/marks/TavuMark';
import {VisaMark} from '#/svg/marks/VisaMark';
import {colors, customColors} from '#/theme/theme';

type PaymentMethodDesign = {
  name: string;
  /** The colour behind the mark. Our own cards have a `CardBackground` instead. */
  color?: string;
  Mark: ComponentType<{size: number}>;
};

const tavuCard: PaymentMethodDesign = {name: 'Tavu', Mark: TavuMark};

/** The icons of card brands and payment methods. The keys are the names that the back end uses. */
const paymentMethodDesigns = new Map<unknown, PaymentMethodDesign>([
  ['MasterCard', {name: 'Mastercard', color: colors.surface, Mark: MastercardMark}],
  ['Visa', {name: 'Visa', color: colors.surface, Mark: VisaMark}],
  ['SPEI', {name: 'SPEI', color: customColors.spei, Mark: SpeiMark}],
]);

/** Returns the icon of a card brand or payment method, or the icon of Tavu's card if there is none. */
export function getPaymentMethodIcon(method?: string | null, isSmall = false, isInStore = false) {
  const design = isInStore ? tavuCard : paymentMethodDesigns.get(method);
  // Screen readers must not say "Tavu" if the user has paid in another way.
  const {name, color, Mark} = design ?? {...tavuCard, name: method || tavuCard.name};
  const [width, height] = isSmall ? [25, 20] : [40, 30];
  return (
    <View aria-label={name} role="img" style={[styles.box, {width, height}]}>
      <View style={[styles.card, {backgroundColor: color}]}>
        {!color && <CardBackground design={isInStore ? 'pink' : 'blue'} />}
        {/* Without this view, browsers draw the background above the mark. */}
        <View>
          <Mark size={0.6 * width} />
        </View>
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
