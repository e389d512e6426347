import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {IconButton} from '#/components/buttons/IconButton';
import {GrayBackgroundContainerWithTitle} from '#/components/cards/GrayBackgroundContainerWithTitle';
import {readableBlue} from '#/components/text/readableColor';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';

type EditableBoxProps = {
  title: string;
  /**
   * Returns to the step in which the user can change the data in the box. Without this function, the pencil
   * is hidden.
   */
  onPress?: () => void;
  children?: ReactNode;
};

export function EditableBox({title, onPress, children}: EditableBoxProps) {
  return (
    <GrayBackgroundContainerWithTitle
      style={[styles.box, !!onPress && styles.besidePencil]}
      title={title}
    >
      <View>{children}</View>
      {onPress && (
        <IconButton
          color={readableBlue}
          icon="pencil"
          label={`${translate('edit_ui')}: ${title}`}
          onPress={onPress}
          size={20}
          style={styles.pencil}
        />
      )}
    </GrayBackgroundContainerWithTitle>
  );
}

const styles = StyleSheet.create({
  box: {marginVertical: spacing.spacing1x},
  besidePencil: {paddingRight: spacing.spacing7x},
  pencil: {position: 'absolute', top: spacing.spacingHalfx, right: spacing.spacingHalfx},
});
