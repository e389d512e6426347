import {PixelRatio, StyleSheet, View} from 'react-native';
import type {InboxNotification} from '#/api/types/home';
import type {ServerAction} from '#/api/types/serverAction';
import {FlatButton, type FlatButtonProps} from '#/components/buttons/FlatButton';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {ActionComponent, type ServerActionEventName} from '#/components/serverActions';
import {readableBlue} from '#/components/text/readableColor';
import {TextWithSubtext} from '#/components/text/TextWithSubtext';
import {textStyles} from '#/components/text/textStyles';
import {colors, customColors, spacing} from '#/theme/theme';

const EVENTS: Record<string, ServerActionEventName> = {
  RATE_APP_DECLINE: 'INBOX_RATE_APP_DECLINE_TAP',
  GO_TO_REFERRALS: 'REFERRAL_NOTIFICATION_ENTRY_POINT_CLICK',
};

export function InboxElement({notification}: {notification: InboxNotification}) {
  const {
    action,
    ctaInvertedColoScheme,
    description,
    invertedColorScheme,
    secondaryAction,
    title,
    uuid,
  } = notification;
  const textColor = invertedColorScheme ? colors.surface : customColors.secondaryText;

  const renderButton = (serverAction: ServerAction, look: Partial<FlatButtonProps>) => (
    <ActionComponent
      action={serverAction}
      analyticsEventName={EVENTS[serverAction.type] ?? 'INBOX_ACTION_TAP'}
      analyticsParameterKey="ACTION_TYPE"
      notificationUuid={uuid}
    >
      {onPress => (
        <FlatButton
          fontWeight="bold"
          onPress={onPress}
          style={styles.button}
          text={serverAction.label ?? ''}
          {...look}
        />
      )}
    </ActionComponent>
  );

  return (
    <ElevatedContainer
      customStyles={[styles.card, invertedColorScheme && {backgroundColor: readableBlue}]}
    >
      <TextWithSubtext
        mainContainerStyle={styles.texts}
        subtext={[description]}
        subtextStyle={[textStyles.body, {color: textColor}]}
        text={title ?? ''}
        textStyle={{fontWeight: 'bold', color: textColor}}
      />
      {(action || secondaryAction) && (
        <View style={styles.buttons}>
          {action &&
            renderButton(
              action,
              ctaInvertedColoScheme ? {color: colors.surface, textColor: readableBlue} : {},
            )}
          {secondaryAction &&
            renderButton(secondaryAction, {
              mode: 'text',
              textColor: invertedColorScheme ? colors.surface : readableBlue,
            })}
        </View>
      )}
    </ElevatedContainer>
  );
}

const styles = StyleSheet.create({
  card: {gap: spacing.spacing2x},
  texts: {gap: spacing.spacingHalfx},
  buttons: {flexDirection: 'row', flexWrap: 'wrap', gap: spacing.spacing1x},
  button: {flexGrow: 1, flexBasis: 120 * PixelRatio.getFontScale(), maxWidth: '100%'},
});
