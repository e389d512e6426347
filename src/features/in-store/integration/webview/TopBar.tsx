import {StyleSheet, Text, View} from 'react-native';
import {IconButton, type IconButtonProps} from '#/components/buttons/IconButton';
import {ProgressBarTavu} from '#/components/headers/ProgressBarTavu';
import {StackNavigatorClose} from '#/components/headers/StackNavigatorClose';
import {textStyles} from '#/components/text/textStyles';
import {useHeading} from '#/components/text/useHeading';
import {translate} from '#/localisation/i18n';
import {colors, customColors, spacing} from '#/theme/theme';

const WEBVIEW_TOP_BAR_HEIGHT = 50;

type TopBarProps = {
  title: string;
  onClose: () => void;
  /** Goes back to the previous page. Undefined if there is none. */
  onBack?: () => void;
  onForward?: () => void;
  /** The loading progress from 0 to 1. Undefined while no page is loading. */
  progress?: number;
};

/** The bar above a merchant's website, with buttons to go back, go forward and close the website. */
export function TopBar({title, onClose, onBack, onForward, progress}: TopBarProps) {
  return (
    <View style={styles.bar}>
      <StackNavigatorClose onPress={onClose} />
      <Text
        {...useHeading(title, 1)}
        allowFontScaling={false}
        numberOfLines={2}
        style={[textStyles.heading, styles.title]}
      >
        {title}
      </Text>
      <HistoryButton icon="chevron-left" label={translate('ui_back')} onPress={onBack} />
      <HistoryButton icon="chevron-right" label={translate('ui_next')} onPress={onForward} />
      {progress !== undefined && (
        <ProgressBarTavu customStyle={styles.progress} progress={Math.max(progress, 0.1)} />
      )}
    </View>
  );
}

const HistoryButton = (props: IconButtonProps) => (
  <IconButton {...props} color={props.onPress ? colors.onSurface : customColors.lightGray} />
);

const styles = StyleSheet.create({
  bar: {
    height: WEBVIEW_TOP_BAR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing.spacingHalfx,
    borderBottomWidth: 1,
    borderBottomColor: customColors.tavuLightGray,
    backgroundColor: colors.surface,
  },
  title: {flex: 1, textAlign: 'center'},
  progress: {position: 'absolute', right: 0, bottom: -1, left: 0, width: '100%', height: 3},
});
