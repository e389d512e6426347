import type {ReactNode} from 'react';
import {StyleSheet, Text} from 'react-native';
import {ActionButtons} from '#/components/buttons/ActionButtons';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';
import {BottomSheet} from './BottomSheet';

type InfoSheetProps = {
  isVisible: boolean;
  title: string;
  description: ReactNode;
  illustration?: ReactNode;
  buttonText?: string;
  onClose: () => void;
};

/** A sheet with an explanation and a button that closes it. */
export const InfoSheet = ({
  isVisible,
  title,
  description,
  illustration,
  buttonText = translate('ui_close'),
  onClose,
}: InfoSheetProps) => (
  <BottomSheet isVisible={isVisible} onCancel={onClose} title={title}>
    {illustration}
    <Text style={styles.description}>{description}</Text>
    <ActionButtons onPress={onClose} text={buttonText} />
  </BottomSheet>
);

const styles = StyleSheet.create({
  description: {...textStyles.label, alignSelf: 'stretch', marginBottom: spacing.spacing3x},
});
