import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {UseEverywhereDetails} from '#/api/types/useEverywhere';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {InfoSheet} from '#/components/sheets/InfoSheet';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {Icon} from '#/svg/Icon';
import {customColors, spacing} from '#/theme/theme';

const tiles = [
  {amount: 'balance', kind: 'balance'},
  {amount: 'processing', kind: 'processing'},
  {amount: 'creditAvailable', kind: 'credit'},
] as const;

/** The three amounts of the card's account. Pressing an amount opens an explanation. */
export function DetailsContainer({details}: {details: UseEverywhereDetails}) {
  // Not cleared when the sheet closes, because the sheet still shows the explanation while it slides out.
  const [explained, setExplained] = useState<(typeof tiles)[number]['kind']>('balance');
  const [isExplaining, setIsExplaining] = useState(false);
  return (
    <View style={styles.panel}>
      {tiles.map(({amount, kind}) => (
        <MultiplatformPressable
          key={kind}
          onPress={() => {
            setExplained(kind);
            setIsExplaining(true);
          }}
          style={styles.tile}
        >
          <View style={styles.label}>
            <Text style={[textStyles.caption, styles.text]}>{details[amount].label}</Text>
            <Icon name="info" size={14} />
          </View>
          <Text style={textStyles.title}>{details[amount].value.displayValue}</Text>
        </MultiplatformPressable>
      ))}
      <InfoSheet
        description={translate(`ue_modal_${explained}_description`)}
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
