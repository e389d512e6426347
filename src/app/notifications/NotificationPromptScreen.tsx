import {StyleSheet, Text, View} from 'react-native';
import {useDispatch} from 'react-redux';
import {FlatButton} from '#/components/buttons/FlatButton';
import {SafeScreen} from '#/components/screens/SafeScreen';
import {ScreenFooter} from '#/components/screens/ScreenFooter';
import {emitAnalyticEventAction, type PlainEventName} from '#/core/analytics';
import {leaveFor, type RouteParams} from '#/core/navigation';
import {reportError} from '#/core/reportError';
import {getNotificationsPermission} from '#/features/onboarding/sign-up/actions';
import {translate} from '#/localisation/i18n';
import {notificationPermission} from '#/platform/notificationPermission';
import {openAppSettings} from '#/platform/openAppSettings';
import {NotificationIllustration} from '#/svg/illustrations/NotificationIllustration';
import {customColors, fonts, spacing} from '#/theme/theme';

type NotificationPromptScreenProps = {route: {params?: RouteParams['NotificationPrompt']}};

/** Requests the permission to send notifications, then opens the screen given in the parameters. */
export function NotificationPromptScreen({route}: NotificationPromptScreenProps) {
  // The parameters are missing if the back end opens this route.
  const {screen = 'Home', permission, ...paramsOfScreen} = route.params ?? {};
  const dispatch = useDispatch();
  const report = (name: PlainEventName) => dispatch(emitAnalyticEventAction({name}));

  const allow = async () => {
    // The user may have granted the permission in the phone's settings since this screen was opened.
    if (permission === 'blocked' && (await notificationPermission.check()) !== 'granted') {
      openAppSettings().catch(reportError);
      return;
    }
    report('NOTIFICATION_PERMISSIONS_GRANTED');
    dispatch(getNotificationsPermission({routeName: screen, params: paramsOfScreen} as never));
    report('NOTIFICATION_PROMPT_SCREEN');
  };

  const skip = () => {
    report('NOTIFICATION_PERMISSIONS_DENIED');
    leaveFor(screen, paramsOfScreen);
  };

  return (
    <SafeScreen>
      <Text style={styles.description}>{translate('onboarding_notification_description')}</Text>
      <View style={styles.drawing}>
        <NotificationIllustration height={208} width={260} />
      </View>
      <ScreenFooter>
        <FlatButton fontWeight="bold" onPress={allow} text={translate('ui_next')} />
        <FlatButton
          fontWeight="bold"
          mode="text"
          onPress={skip}
          text={translate('ui_skip')}
          textColor={customColors.tavuBlue}
        />
      </ScreenFooter>
    </SafeScreen>
  );
}

const styles = StyleSheet.create({
  description: {
    ...fonts.regular,
    padding: spacing.gutter,
    fontSize: 18,
    lineHeight: 26,
    color: customColors.secondaryText,
  },
  drawing: {flex: 1, alignItems: 'center', justifyContent: 'center'},
});
