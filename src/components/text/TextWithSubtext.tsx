import {Fragment, type ReactElement} from 'react';
import {type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle} from 'react-native';
import {Icon, type IconName} from '#/svg/Icon';
import {spacing} from '#/theme/theme';
import {adaptTextStyle, textStyles} from './textStyles';

type TextWithSubtextProps = {
  text: string;
  /** Texts that are shown side by side below `text`. */
  subtext?: string[];
  /** Another text, shown before `text`. */
  optionalText?: string;
  subtextIcon?: IconName;
  textIcon?: ReactElement;
  textIconRight?: ReactElement;
  /** An element that replaces each text in `subtext`. */
  input?: ReactElement;
  rightAligned?: boolean;
  textStyle?: StyleProp<TextStyle>;
  subtextStyle?: StyleProp<TextStyle>;
  optionalTextStyle?: StyleProp<TextStyle>;
  subtextIconStyle?: StyleProp<ViewStyle>;
  mainContainerStyle?: StyleProp<ViewStyle>;
};

export function TextWithSubtext({
  text,
  subtext = [],
  optionalText,
  subtextIcon,
  textIcon,
  textIconRight,
  input,
  rightAligned = false,
  textStyle,
  subtextStyle,
  optionalTextStyle,
  subtextIconStyle,
  mainContainerStyle,
}: TextWithSubtextProps) {
  return (
    <View style={[styles.column, mainContainerStyle]}>
      <View style={[styles.row, rightAligned && styles.rightAligned]}>
        {!!optionalText && (
          <Text style={[textStyles.label, styles.text, adaptTextStyle(optionalTextStyle)]}>
            {optionalText}
          </Text>
        )}
        {text !== '' && (
          <Text style={[textStyles.label, styles.text, adaptTextStyle(textStyle)]}>{text}</Text>
        )}
      </View>
      {subtext.length > 0 && (
        <View style={[styles.row, rightAligned && styles.rightAligned]}>
          {subtextIcon && (
            <View style={subtextIconStyle}>
              <Icon name={subtextIcon} size={16} />
            </View>
          )}
          {subtext.map((entry, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: equal texts may stand side by side
            <Fragment key={index}>
              {input ?? (
                <>
                  {textIcon}
                  <Text style={[textStyles.caption, styles.text, adaptTextStyle(subtextStyle)]}>
                    {entry}
                  </Text>
                  {textIconRight}
                </>
              )}
            </Fragment>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: {gap: spacing.spacingQuarterx},
  row: {flexDirection: 'row', alignItems: 'center', columnGap: spacing.spacingHalfx},
  rightAligned: {justifyContent: 'flex-end'},
  text: {flexShrink: 1},
});
