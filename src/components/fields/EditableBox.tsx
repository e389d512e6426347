import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {GrayBackgroundContainerWithTitle} from '#/components/cards/GrayBackgroundContainerWithTitle';
import {readableBlue} from '#/components/text/readableColor';
import {translate} from '#/localisation/i18n';
import {Icon} from '#/svg/Icon';
import {spacing} from '#/theme/theme';
import {FieldError, useFieldError} from './FieldError';
import {fieldStyles} from './fieldStyles';

type EditableBoxProps = {
  title: string;
  /** Goes back to where the shown data can be changed. Without it there is no pencil. */
  onPress?: () => void;
  /** What is wrong with the shown data. */
  error?: string | null;
  children?: ReactNode;
};

export function EditableBox({title, onPress, error, children}: EditableBoxProps) {
  const {errorId, errorProps} = useFieldError(error);
  return (
    <GrayBackgroundContainerWithTitle
      style={[styles.box, !!error && [styles.wrong, fieldStyles.wrong]]}
      title={title}
    >
      <View style={!!onPress && styles.besidePencil}>{children}</View>
      <FieldError id={errorId} text={error} />
      {onPress && (
        <MultiplatformPressable
          accessibilityLabel={`${translate('edit_ui')}: ${title}`}
          {...errorProps}
          onPress={onPress}
          style={styles.pencil}
        >
          <Icon color={readableBlue} name="pencil" size={20} />
        </MultiplatformPressable>
      )}
    </GrayBackgroundContainerWithTitle>
  );
}

const styles = StyleSheet.create({
  box: {marginVertical: spacing.spacing1x},
  wrong: {borderWidth: 1},
  besidePencil: {paddingRight: spacing.spacing5x},
  pencil: {
    position: 'absolute',
    top: spacing.spacingHalfx,
    right: spacing.spacingHalfx,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
