import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {UseEverywhereDetails} from '#/api/types/useEverywhere';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {InfoSheet} from '#/components/sheets/InfoSheet';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {Icon} from '#/svg/Icon';
import {CalendarIllustration} from '#/svg/illustrations/CalendarIllustration';
import {CooldownIllustration} from '#/svg/illustrations/CooldownIllustration';
import {WalletIllustration} from '#/svg/illustrations/WalletIllustration';
import {customColors, spacing} from '#/theme/theme';

const tiles = [
  {amount: 'balance', kind: 'balance', Drawing: CalendarIllustration},
  {amount: 'processing', kind: 'processing', Drawing: CooldownIllustration},
  {amount: 'creditAvailable', kind: 'credit', Drawing: WalletIllustration},
] as const;

/** The three amounts of the card's account. Pressing an amount opens an explanation. */
export function DetailsContainer({details}: {details: UseEverywhereDetails}) {
  // Not cleared when the sheet closes, because the sheet still shows the explanation while it slides out.
  const [{kind: explained, Drawing}, setExplained] = useState<(typeof tiles)[number]>(tiles[0]);
  const [isExplaining, setIsExplaining] = useState(false);
  return (
    <View style={styles.panel}>
      {tiles.map(tile => (
        <MultiplatformPressable
          key={tile.kind}
          onPress={() => {
            setExplained(tile);
            setIsExplaining(true);
          }}
          style={styles.tile}
        >
          <View style={styles.label}>
            <Text style={[textStyles.caption, styles.text]}>{details[tile.amount].label}</Text>
            <Icon name="info" size={14} />
          </View>
          <Text style={textStyles.title}>{details[tile.amount].value.displayValue}</Text>
        </MultiplatformPressable>
      ))}
      <InfoSheet
        description={translate(`ue_modal_${explained}_description`)}
        illustration={<Drawing height={128} width={160} />}
        isVisible={isExplaining}
        onClose={() => setIsExplaining(false)}
        title={translate(`ue_modal_${explained}_title`)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: spacing.spacing1x,
    paddingHorizontal: spacing.spacingOneAndHalfx,
    borderRadius: spacing.spacing1x,
    backgroundColor: customColors.greyBackground,
  },
  tile: {
    flexGrow: 1,
    minHeight: spacing.spacing8x,
    justifyContent: 'center',
    paddingVertical: spacing.spacing1x,
    gap: spacing.spacingHalfx,
  },
  label: {flexDirection: 'row', alignItems: 'center', gap: spacing.spacingHalfx},
  text: {flexShrink: 1},
});
