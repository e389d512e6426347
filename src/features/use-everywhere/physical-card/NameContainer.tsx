import {StyleSheet, View} from 'react-native';
import {SelectionContainer} from '#/components/cards/SelectionContainer';
import {translate} from '#/localisation/i18n';
import {customColors, spacing} from '#/theme/theme';

type NameContainerProps = {name: string; selected: boolean; onSelect: (name: string) => void};

/** A cardholder name that the user can choose. */
export const NameContainer = ({name, selected, onSelect}: NameContainerProps) => (
  <View style={[styles.frame, selected && styles.selected]}>
    <SelectionContainer
      isNameContainer
      leftHandSubitle={name}
      leftHandTitle={translate('use_everywhere_physical_name_entry_cardholder_name')}
      onSelect={onSelect}
      selected={selected}
      uuid={name}
    />
  </View>
);

const styles = StyleSheet.create({
  frame: {
    paddingHorizontal: spacing.spacing2x,
    borderWidth: 1.5,
    borderRadius: spacing.cardBorderRadius,
    borderColor: customColors.tavuLightGray,
  },
  selected: {borderColor: customColors.tavuBlue},
});
