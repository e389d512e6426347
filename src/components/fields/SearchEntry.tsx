import {StyleSheet, Text} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {readableColor} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {Icon} from '#/svg/Icon';
import {customColors, spacing} from '#/theme/theme';

const color = readableColor(customColors.tertiaryText);

/** A button that looks like a search field and opens the search. */
export const SearchEntry = ({text, onPress}: {text: string; onPress: () => void}) => (
  <MultiplatformPressable onPress={onPress} style={styles.field}>
    <Icon color={color} name="search" size={20} />
    <Text numberOfLines={1} style={styles.text}>
      {text}
    </Text>
  </MultiplatformPressable>
);

const styles = StyleSheet.create({
  field: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing1x,
    paddingHorizontal: spacing.spacing2x,
    borderRadius: 22,
    backgroundColor: '#F0F0F0',
  },
  text: {...textStyles.body, flexShrink: 1, color},
});
