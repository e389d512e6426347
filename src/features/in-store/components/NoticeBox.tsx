import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {textStyles} from '#/components/text/textStyles';
import {customColors, spacing} from '#/theme/theme';

type NoticeBoxProps = {
  title: string;
  text: string;
  /** An optional text button below the text. */
  children?: ReactNode;
};

/** A notice that the user should read before they sign a loan. */
export const NoticeBox = ({title, text, children}: NoticeBoxProps) => (
  <View style={[styles.box, Boolean(children) && styles.withButton]}>
    <Text style={textStyles.bold}>{title}</Text>
    <Text style={textStyles.body}>{text}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  box: {
    gap: spacing.spacingHalfx,
    padding: spacing.spacing2x,
    borderRadius: spacing.spacing1x,
    backgroundColor: customColors.greyBackground,
  },
  withButton: {paddingBottom: spacing.spacingHalfx},
});
