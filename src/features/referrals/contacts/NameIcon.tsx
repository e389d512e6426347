import {StyleSheet, Text, View} from 'react-native';
import {textStyles} from '#/components/text/textStyles';
import {Icon} from '#/svg/Icon';
import {customColors} from '#/theme/theme';

/** The initials of a contact, shown instead of a picture. */
export function NameIcon({name}: {name: string}) {
  const letters = [...name.trimStart()].slice(0, 2).join('').toUpperCase();
  return (
    <View aria-hidden style={styles.circle}>
      {letters ? (
        <Text style={textStyles.body}>{letters}</Text>
      ) : (
        <Icon color={customColors.secondaryText} name="account" size={20} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: customColors.tavuLightGray,
  },
});
