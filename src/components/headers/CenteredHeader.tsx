import {getDefaultHeaderHeight} from '@react-navigation/elements';
import {Children, type ReactNode} from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import {colors, spacing} from '#/theme/theme';

/** The width of a button next to the title. */
const BUTTON_WIDTH = 44;

const getButtonsWidth = (side: ReactNode) => BUTTON_WIDTH * Children.toArray(side).length;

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
  const flexBasis = Math.max(getButtonsWidth(childrenLeft), getButtonsWidth(childrenRight));
  const sideOf = (side: ReactNode) =>
    text !== '' && [styles.besideText, {flexBasis, minWidth: getButtonsWidth(side)}];
  const minHeight = getDefaultHeaderHeight(useWindowDimensions(), false, 0);
  // With a title and a back button, this header replaces the navigator's header, so it has the same height.
  const place = text !== '' && childrenLeft ? [styles.inPlace, {minHeight}] : null;
  return (
    <View style={[styles.row, place, containerStyles]}>
      <View style={[styles.side, sideOf(childrenLeft)]}>{childrenLeft}</View>
      <ScreenTitle
        numberOfLines={2}
        style={[styles.text, variant === CenteredHeaderVariant.LIGHT && styles.light, textStyles]}
      >
        {text}
      </ScreenTitle>
      <View style={[styles.side, styles.right, sideOf(childrenRight)]}>{childrenRight}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    marginTop: spacing.spacing1x,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  inPlace: {marginTop: 0, paddingHorizontal: spacing.spacingHalfx},
  text: {flexShrink: 1, textAlign: 'center'},
  light: {color: colors.surface},
  side: {flexDirection: 'row', alignItems: 'center'},
  // The areas left and right of the title are equally wide, so that the title is centred. If a long title
  // needs more space, an empty area shrinks.
  besideText: {flexGrow: 1, flexShrink: 100},
  right: {justifyContent: 'flex-end'},
});
