import {useRef, useState} from 'react';
import {StyleSheet, type TextInput, View} from 'react-native';
import {TextButton} from '#/components/buttons/TextButton';
import {useFieldFocus} from '#/components/fields/useFieldFocus';
import {readableColor} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {TextField} from '#/platform/TextField';
import {Icon} from '#/svg/Icon';
import {colors, customColors, spacing} from '#/theme/theme';

const placeholderColor = readableColor(customColors.tertiaryText);

type SearchBarProps = {
  setSearch: (text: string) => void;
  autoFocus?: boolean;
  onFocus?: () => void;
};

export function SearchBar({setSearch, autoFocus, onFocus}: SearchBarProps) {
  const [text, setText] = useState('');
  const input = useRef<TextInput>(null);
  const {handlers, ring} = useFieldFocus({onFocus});
  const placeholder = translate('referral_search_bar_placeholder');

  function change(newText: string) {
    setText(newText);
    setSearch(newText);
  }

  function cancel() {
    input.current?.blur();
    change('');
  }

  return (
    <View style={styles.bar}>
      <View style={[styles.field, ring]}>
        <Icon color={placeholderColor} name="search" size={20} />
        <TextField
          accessibilityLabel={placeholder}
          autoCorrect={false}
          autoFocus={autoFocus}
          enterKeyHint="search"
          onChangeText={change}
          placeholder={placeholder}
          placeholderTextColor={placeholderColor}
          ref={input}
          selectionColor={colors.primary}
          style={styles.input}
          value={text}
          {...handlers}
        />
      </View>
      {text !== '' && (
        <TextButton isSmall onPress={cancel} text={translate('referral_search_bar_cancel')} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {flexDirection: 'row', alignItems: 'center'},
  field: {
    flex: 1,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing1x,
    paddingLeft: spacing.spacingOneAndHalfx,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 24,
    backgroundColor: '#F6F6F6',
  },
  input: {...textStyles.body, flex: 1, minWidth: 0, height: '100%', padding: 0},
});
