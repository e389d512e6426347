import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import type {ServerAction} from '#/api/types/serverAction';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {CheckoutStepContainer} from '#/components/checkout/CheckoutStepContainer';
import {ActionComponent} from '#/components/serverActions';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {spacing} from '#/theme/theme';

type TitledContainerProps = {
  title: string;
  /** Runs when the user presses the link beside the title: a callback, or an action from the back end. */
  cta?: (() => void) | ServerAction | null;
  /** The label of the link. By default, the label that the back end sends with its action. */
  ctaLabel?: string;
  customStyles?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A section with a title, and optionally a link beside it. */
export function TitledContainer({
  title,
  cta,
  ctaLabel,
  customStyles,
  children,
}: TitledContainerProps) {
  return (
    <CheckoutStepContainer customStyle={[styles.card, customStyles]}>
      <View style={styles.row}>
        <Text aria-level={2} role="heading" style={styles.title}>
          {title}
        </Text>
        {typeof cta === 'function' ? (
          <Link label={ctaLabel} onPress={cta} />
        ) : (
          cta && (
            <ActionComponent action={cta}>
              {onPress => <Link label={ctaLabel || cta.label} onPress={onPress} />}
            </ActionComponent>
          )
        )}
      </View>
      {children}
    </CheckoutStepContainer>
  );
}

type LinkProps = {label?: string; onPress: () => void};

/** The link beside a section's title. Renders nothing if the link has no label. */
const Link = ({label, onPress}: LinkProps) =>
  label ? (
    <MultiplatformPressable onPress={onPress} style={styles.target}>
      <Text style={styles.link}>{label}</Text>
    </MultiplatformPressable>
  ) : null;

const styles = StyleSheet.create({
  card: {gap: spacing.spacingOneAndHalfx},
  row: {flexDirection: 'row', alignItems: 'center', gap: spacing.spacing1x},
  title: {...textStyles.title, flex: 1},
  target: {
    maxWidth: '50%',
    minHeight: 44,
    marginVertical: -spacing.spacing1AndOneQuarterx,
    justifyContent: 'center',
  },
  link: {...textStyles.body, textAlign: 'right', color: readableBlue},
});
