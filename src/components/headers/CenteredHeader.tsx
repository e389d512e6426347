import {Children, type ReactNode} from 'react';
import {type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import {textStyles as kitTextStyles} from '#/components/text/textStyles';
import {colors} from '#/theme/theme';

/** The room that a control beside the title takes. */
const TARGET_WIDTH = 44;

export enum CenteredHeaderVariant {
  DARK = 'DARK',
  LIGHT = 'LIGHT',
}

type CenteredHeaderProps = {
  text?: string;
  variant?: CenteredHeaderVariant;
  containerStyles?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
  childrenLeft?: ReactNode;
  childrenRight?: ReactNode;
};

export function CenteredHeader({
  text = '',
  variant = CenteredHeaderVariant.DARK,
  containerStyles,
  textStyles,
  childrenLeft,
  childrenRight,
}: CenteredHeaderProps) {
  const [left, right] = [childrenLeft, childrenRight].map(side => Children.toArray(side).length);
  const widerSide = TARGET_WIDTH * Math.max(left ?? 0, right ?? 0);
  return (
    <View style={[styles.row, {paddingHorizontal: widerSide}, containerStyles]}>
      <ScreenTitle
        numberOfLines={2}
        style={[
          kitTextStyles.title,
          styles.text,
          variant === CenteredHeaderVariant.LIGHT && styles.light,
          textStyles,
        ]}
      >
        {text}
      </ScreenTitle>
      <View style={[styles.side, styles.left]}>{childrenLeft}</View>
      <View style={[styles.side, styles.right]}>{childrenRight}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {minHeight: 44, alignItems: 'center', justifyContent: 'center'},
  text: {textAlign: 'center'},
  light: {color: colors.surface},
  side: {position: 'absolute', top: 0, bottom: 0, flexDirection: 'row', alignItems: 'center'},
  left: {left: 0},
  right: {right: 0},
});
