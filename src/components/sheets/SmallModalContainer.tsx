import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, Text, type ViewStyle} from 'react-native';
import {ActionButtons} from '#/components/buttons/ActionButtons';
import {textStyles} from '#/components/text/textStyles';
import {spacing} from '#/theme/theme';
import {BottomSheet} from './BottomSheet';
import {SheetHeading} from './SheetHeading';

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

/** A sheet in which the user confirms something. `onConfirm` and `onCancel` must hide it. */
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
  const Description = title ? Text : SheetHeading;
  return (
    <BottomSheet
      accessibilityLabel={title || description}
      isVisible={isVisible}
      onCancel={onCancel}
      style={extraStyles}
    >
      {icon}
      {title ? (
        <SheetHeading aria-level={2} role="heading" style={styles.title}>
          {title}
        </SheetHeading>
      ) : null}
      <Description style={styles.description}>{description}</Description>
      <ActionButtons
        onPress={onConfirm}
        onSecondPress={cancellationLabel ? onCancel : undefined}
        secondText={cancellationLabel}
        text={confirmationLabel}
      />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  title: {...textStyles.heading, marginTop: spacing.spacing2x, textAlign: 'center'},
  description: {...textStyles.label, marginVertical: spacing.spacing2x, textAlign: 'center'},
});
