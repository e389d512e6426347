import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {FlatButton} from '#/components/buttons/FlatButton';
import {textStyles} from '#/components/text/textStyles';
import {colors, customColors, spacing} from '#/theme/theme';
import {BottomSheet} from './BottomSheet';

type SmallModalContainerProps = {
  isVisible: boolean;
  icon?: ReactNode;
  title?: string;
  description: string;
  confirmationLabel: string;
  onConfirm: () => void;
  cancellationLabel?: string;
  onCancel?: () => void;
  extraStyles?: StyleProp<ViewStyle>;
};

/** Asks for a confirmation. The caller hides it in `onConfirm` and `onCancel`. */
export function SmallModalContainer({
  isVisible,
  icon,
  title,
  description,
  confirmationLabel,
  onConfirm,
  cancellationLabel,
  onCancel,
  extraStyles,
}: SmallModalContainerProps) {
  return (
    <BottomSheet isVisible={isVisible} onCancel={onCancel} style={[styles.sheet, extraStyles]}>
      <View style={styles.icon}>{icon}</View>
      {title ? (
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      ) : null}
      <Text style={styles.description}>{description}</Text>
      <FlatButton
        fontWeight="bold"
        onPress={onConfirm}
        style={styles.button}
        text={confirmationLabel}
      />
      {onCancel && cancellationLabel ? (
        <FlatButton
          color={colors.surface}
          onPress={onCancel}
          style={styles.button}
          text={cancellationLabel}
          textColor={customColors.tavuBlue}
        />
      ) : null}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: {minHeight: 4.5 * spacing.spacing12x},
  icon: {flexGrow: 1, justifyContent: 'center'},
  title: {...textStyles.heading, marginTop: spacing.spacing2x, textAlign: 'center'},
  description: {...textStyles.label, marginVertical: spacing.spacing2x, textAlign: 'center'},
  button: {alignSelf: 'stretch'},
});
