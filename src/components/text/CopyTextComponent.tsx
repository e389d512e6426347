import {StyleSheet, Text, View} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {Icon} from '#/svg/Icon';
import {customColors, spacing} from '#/theme/theme';
import {textStyles} from './textStyles';
import {useCopiedText} from './useCopiedText';

type CopyTextComponentProps = {
  text?: string;
  /** The accessible name. Set it if the text alone doesn't say what it is. */
  accessibilityLabel?: string;
};

/** A text that is copied when it is pressed. */
export function CopyTextComponent({text = '', accessibilityLabel}: CopyTextComponentProps) {
  const {copy} = useCopiedText();
  return (
    <MultiplatformPressable
      accessibilityLabel={accessibilityLabel}
      onPress={() => copy(text)}
      style={styles.row}
    >
      <Text numberOfLines={1} style={[textStyles.label, styles.text]}>
        {text}
      </Text>
      <View>
        <Icon color={customColors.tertiaryText} name="copy" size={16} />
      </View>
    </MultiplatformPressable>
  );
}

const styles = StyleSheet.create({
  row: {minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: spacing.spacing1x},
  text: {flexShrink: 1},
});
