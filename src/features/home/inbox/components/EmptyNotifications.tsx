import {StyleSheet, Text, View} from 'react-native';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {NotificationIllustration} from '#/svg/illustrations/NotificationIllustration';
import {spacing} from '#/theme/theme';

export function EmptyNotifications() {
  return (
    <View style={styles.view}>
      <NotificationIllustration />
      <Text style={[textStyles.heading, styles.text]}>
        {translate('payment_no_notifications_title')}
      </Text>
      <Text style={[textStyles.label, styles.text]}>
        {translate('payment_no_notifications_description')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  view: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.spacing1x,
    padding: spacing.spacing2x,
  },
  text: {textAlign: 'center'},
});
