import {StyleSheet, Text, View} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {useFieldFocus} from '#/components/fields/useFieldFocus';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {navigateBack} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {TextField} from '#/platform/TextField';
import {Icon} from '#/svg/Icon';
import {colors, customColors, spacing} from '#/theme/theme';

type SearchBarProps = {
  words: string;
  onChange: (words: string) => void;
  placeholder: string;
};

export function SearchBar({words, onChange, placeholder}: SearchBarProps) {
  const {handlers, ring} = useFieldFocus({});

  return (
    <View style={styles.bar}>
      <View style={[styles.field, ring]}>
        <View style={styles.icon}>
          <Icon color={customColors.tertiaryText} name="search" size={20} />
        </View>
        <TextField
          accessibilityLabel={placeholder}
          autoCorrect={false}
          autoFocus
          enterKeyHint="search"
          onChangeText={onChange}
          placeholder={placeholder}
          placeholderTextColor={customColors.tertiaryText}
          selectionColor={colors.primary}
          style={styles.input}
          value={words}
          {...handlers}
        />
      </View>
      <MultiplatformPressable displayAndroidAsIOS onPress={navigateBack} style={styles.cancel}>
        <Text numberOfLines={1} style={styles.cancelText}>
          {translate('cancel_search')}
        </Text>
      </MultiplatformPressable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {height: 56, flexDirection: 'row', alignItems: 'center'},
  field: {
    flex: 1,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: spacing.spacingOneAndHalfx,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 24,
    backgroundColor: '#F8F8F8',
  },
  icon: {width: 38, alignItems: 'center'},
  input: {
    ...textStyles.body,
    flex: 1,
    minWidth: 0,
    height: '100%',
    padding: 0,
  },
  cancel: {
    height: 44,
    justifyContent: 'center',
    paddingLeft: spacing.spacing1x,
  },
  cancelText: {...textStyles.bold, color: readableBlue},
});
