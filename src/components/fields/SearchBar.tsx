import {useRef} from 'react';
import {StyleSheet, Text, type TextInput, View} from 'react-native';
import {IconButton} from '#/components/buttons/IconButton';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {useFieldFocus} from '#/components/fields/useFieldFocus';
import {Spinner} from '#/components/messages/Spinner';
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
  isLoading: boolean;
  placeholder: string;
};

export function SearchBar({words, onChange, isLoading, placeholder}: SearchBarProps) {
  const input = useRef<TextInput>(null);
  const {handlers, ring} = useFieldFocus({});

  function clear() {
    onChange('');
    input.current?.focus();
  }

  return (
    <View style={styles.bar}>
      <View style={[styles.field, ring]}>
        <View style={styles.icon}>
          {isLoading ? (
            <Spinner size="small" />
          ) : (
            <Icon color={customColors.tertiaryText} name="search" size={20} />
          )}
        </View>
        <TextField
          accessibilityLabel={placeholder}
          autoCorrect={false}
          autoFocus
          enterKeyHint="search"
          onChangeText={onChange}
          // The Escape key closes the search. This must be handled here, because a focused field doesn't pass
          // key presses on to the screen.
          onKeyPress={({nativeEvent}) => nativeEvent.key === 'Escape' && navigateBack()}
          placeholder={placeholder}
          placeholderTextColor={customColors.tertiaryText}
          ref={input}
          selectionColor={colors.primary}
          style={styles.input}
          value={words}
          {...handlers}
        />
        {words !== '' && (
          <IconButton
            displayAndroidAsIOS
            icon="close"
            label={translate('search_bar_clear')}
            onPress={clear}
            size={18}
          />
        )}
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
