import {StyleSheet, View} from 'react-native';
import {EmptyState} from '#/components/messages/EmptyState';
import {translate} from '#/localisation/i18n';
import {NotificationIllustration} from '#/svg/illustrations/NotificationIllustration';

export function EmptyNotifications() {
  return (
    <View style={styles.view}>
      <EmptyState
        description={translate('payment_no_notifications_description')}
        drawing={<NotificationIllustration height={128} width={160} />}
        title={translate('payment_no_notifications_title')}
      />
    </View>
  );
}

const styles = StyleSheet.create({view: {flex: 1, justifyContent: 'center'}});
