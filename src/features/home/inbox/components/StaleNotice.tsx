import {StyleSheet, Text, View} from 'react-native';
import {TextButton} from '#/components/buttons/TextButton';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {customColors, fonts, spacing} from '#/theme/theme';

type StaleNoticeProps = {message: string; isLoading: boolean; onRetry: () => void};

/** Says above the notifications from before why there are no newer ones. */
export function StaleNotice({message, isLoading, onRetry}: StaleNoticeProps) {
  return (
    <View style={styles.box}>
      <Text role="alert" style={[textStyles.body, styles.message]}>
        {message}
      </Text>
      <TextButton
        disabled={isLoading}
        onPress={onRetry}
        text={translate('ui_try_again')}
        textColor={readableBlue}
        textStyle={fonts.medium}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    paddingTop: spacing.spacing2x,
    paddingHorizontal: spacing.spacing2x,
    borderRadius: spacing.spacing1x,
    backgroundColor: customColors.greyBackground,
  },
  message: {textAlign: 'center'},
});
