import {StyleSheet} from 'react-native';
import type {ServerNotice} from '#/api/types/banner';
import {ElevatedContainerWithCTA} from '#/components/cards/ElevatedContainerWithCTA';
import {ActionComponent} from '#/components/serverActions';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {colors} from '#/theme/theme';

type NoticeCardProps = {notice: ServerNotice; backgroundColor: string};

/** A coloured card with a message from the back end, and a button if the message has an action. */
export function NoticeCard({notice, backgroundColor}: NoticeCardProps) {
  const {actionLabel, actionPayload, actionType, description = '', title} = notice;
  const renderCard = (cta?: () => void) => (
    <ElevatedContainerWithCTA
      containerStyle={{backgroundColor}}
      cta={cta}
      ctaBackgroundColor={colors.surface}
      ctaText={actionLabel}
      ctaTextStyle={styles.buttonText}
      subtext={description}
      subtextStyle={styles.description}
      text={title}
      textStyle={styles.title}
    />
  );
  return actionType ? (
    <ActionComponent action={{type: actionType, label: actionLabel, payload: actionPayload}}>
      {renderCard}
    </ActionComponent>
  ) : (
    renderCard()
  );
}

const styles = StyleSheet.create({
  title: {...textStyles.bold, fontWeight: 'bold', color: colors.surface},
  description: {color: colors.surface},
  buttonText: {color: readableBlue},
});
