import {type StyleProp, StyleSheet, Text, type TextStyle} from 'react-native';
import {useAnnouncement} from '#/platform/announcement';
import {colors, spacing} from '#/theme/theme';
import {readableColor} from './readableColor';
import {textStyles} from './textStyles';

type ErrorLabelProps = {children: string; style?: StyleProp<TextStyle>};

export function ErrorLabel({children, style}: ErrorLabelProps) {
  return (
    <Text {...useAnnouncement(children)} style={[styles.text, style]}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: {
    ...textStyles.body,
    marginVertical: spacing.spacingHalfx,
    marginHorizontal: spacing.spacing2x,
    textAlign: 'center',
    color: readableColor(colors.error),
  },
});
