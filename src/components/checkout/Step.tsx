import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {readableBlue} from '#/components/text/readableColor';
import {adaptTextStyle, textStyles} from '#/components/text/textStyles';
import {useSectionHeading} from '#/components/text/useHeading';
import {translate} from '#/localisation/i18n';
import {Icon} from '#/svg/Icon';
import {customColors, spacing} from '#/theme/theme';
import {CheckoutStepContainer} from './CheckoutStepContainer';

type StepProps = {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  description?: string;
  /**
   * Called when the user presses the arrow next to the title. Must show or hide the `children`. Without this
   * function, there is no arrow.
   */
  onExpand?: () => void;
  isExpanded?: boolean;
  seeMore?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export function Step({
  title,
  titleStyle,
  description,
  onExpand,
  isExpanded = false,
  seeMore,
  containerStyle,
  children,
}: StepProps) {
  const heading = useSectionHeading();
  return (
    <CheckoutStepContainer customStyle={[styles.box, containerStyle]}>
      {!!title && (
        <View style={styles.row}>
          <Text ref={heading} style={[textStyles.title, styles.title, adaptTextStyle(titleStyle)]}>
            {title}
          </Text>
          {onExpand && (
            <MultiplatformPressable
              accessibilityLabel={title}
              aria-expanded={isExpanded}
              onPress={onExpand}
              style={styles.target}
            >
              <Icon
                color={customColors.tavuGray}
                name={isExpanded ? 'chevron-up' : 'chevron-down'}
                size={24}
              />
            </MultiplatformPressable>
          )}
          {seeMore && (
            <MultiplatformPressable onPress={seeMore} style={styles.target}>
              <Text style={[textStyles.body, styles.link]}>
                {translate('bill_pay_see_more_step')}
              </Text>
            </MultiplatformPressable>
          )}
        </View>
      )}
      {!!description && <Text style={textStyles.body}>{description}</Text>}
      {children}
    </CheckoutStepContainer>
  );
}

const styles = StyleSheet.create({
  box: {width: '100%', gap: spacing.spacing1x},
  row: {flexDirection: 'row', alignItems: 'center', gap: spacing.spacing1x},
  title: {flex: 1},
  target: {
    minWidth: 44,
    minHeight: 44,
    marginVertical: -spacing.spacing1AndOneQuarterx,
    alignItems: 'center',
    justifyContent: 'center',
  },
  link: {color: readableBlue},
});
