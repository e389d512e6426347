import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {CatalogFilter} from '#/api/types/marketplace';
import {ActionButtons} from '#/components/buttons/ActionButtons';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {BottomSheet} from '#/components/sheets/BottomSheet';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {Icon} from '#/svg/Icon';
import {spacing} from '#/theme/theme';
import {readLocalisedText} from '../readLocalisedText';
import {TavuRadioButton} from './TavuRadioButton';

type MarketplaceBottomSheetProps = {
  filterOptions: CatalogFilter[];
  /** The filter that is applied to the catalogue. Null if there is none. */
  selectedFilterItem: CatalogFilter | null;
  setAdditionalFilter: (filter: CatalogFilter | null) => void;
};

/** A link with the name of the catalogue's filter. Pressing it opens a sheet to change the filter. */
export function MarketplaceBottomSheet({
  filterOptions,
  selectedFilterItem,
  setAdditionalFilter,
}: MarketplaceBottomSheetProps) {
  const [isOpen, setIsOpen] = useState(false);
  const [choice, setChoice] = useState(selectedFilterItem);

  function open() {
    setChoice(selectedFilterItem);
    setIsOpen(true);
  }

  function apply(filter: CatalogFilter | null) {
    setIsOpen(false);
    setAdditionalFilter(filter);
  }

  return (
    <>
      <MultiplatformPressable onPress={open} style={styles.link}>
        <Text numberOfLines={1} style={styles.linkText}>
          {readLocalisedText(selectedFilterItem?.filterString) ||
            translate('marketplace_category_filter_indicator')}
        </Text>
        <Icon color={readableBlue} name="filter" size={20} />
      </MultiplatformPressable>
      <BottomSheet
        isVisible={isOpen}
        onCancel={() => setIsOpen(false)}
        title={translate('marketplace_category_filter_title')}
      >
        <View accessibilityRole="radiogroup" style={styles.options}>
          {filterOptions.map(option => (
            <TavuRadioButton
              itemName={readLocalisedText(option.filterString)}
              key={option.index}
              onSelect={() => setChoice(option)}
              selected={option.index === choice?.index}
            />
          ))}
        </View>
        <ActionButtons
          onPress={() => apply(choice)}
          onSecondPress={() => apply(null)}
          secondText={translate('marketplace_category_reset_filter')}
          text={translate('marketplace_category_apply_filter')}
        />
      </BottomSheet>
    </>
  );
}

const styles = StyleSheet.create({
  link: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-end',
    gap: spacing.spacing1x,
  },
  linkText: {...textStyles.bold, flexShrink: 1, color: readableBlue},
  options: {alignSelf: 'stretch', marginBottom: spacing.spacing2x},
});
