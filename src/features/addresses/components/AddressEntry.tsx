import {StyleSheet} from 'react-native';
import type {AddressSuggestion} from '#/api/types/address';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {readableBlue} from '#/components/text/readableColor';
import {TextWithSubtext} from '#/components/text/TextWithSubtext';
import {Icon} from '#/svg/Icon';
import {spacing} from '#/theme/theme';

export const ROW_HEIGHT = 60;

type AddressEntryProps = {
  suggestion: AddressSuggestion;
  onPress: () => void;
  /** Whether the place is being looked up. */
  isLoading: boolean;
};

/** A place from the search results. */
export function AddressEntry({suggestion, onPress, isLoading}: AddressEntryProps) {
  const {mainText, secondaryText} = suggestion;
  return (
    <MultiplatformPressable isLoading={isLoading} onPress={onPress} style={styles.row}>
      <Icon color={readableBlue} name="location" size={24} />
      <TextWithSubtext
        mainContainerStyle={styles.texts}
        subtext={[secondaryText]}
        text={mainText}
      />
    </MultiplatformPressable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacingOneAndHalfx,
    paddingVertical: spacing.spacing1x,
  },
  texts: {flex: 1},
});
