import {StyleSheet, Text} from 'react-native';
import {ActionButtons} from '#/components/buttons/ActionButtons';
import {BottomSheet} from '#/components/sheets/BottomSheet';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';

type InfoSheetProps = {
  isVisible: boolean;
  title: string;
  description: string;
  onClose: () => void;
};

/** Explains one thing about the card. */
export const InfoSheet = ({isVisible, title, description, onClose}: InfoSheetProps) => (
  <BottomSheet isVisible={isVisible} onCancel={onClose} title={title}>
    <Text style={styles.description}>{description}</Text>
    <ActionButtons onPress={onClose} text={translate('ui_close')} />
  </BottomSheet>
);

const styles = StyleSheet.create({
  description: {...textStyles.label, alignSelf: 'stretch', marginBottom: spacing.spacing3x},
});
