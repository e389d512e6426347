import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import type {UseEverywhereCard, UseEverywhereDetails} from '#/api/types/useEverywhere';
import {sendWhatsAppMessageOrEmail} from '#/components/buttons/contactSupport';
import {GuardedPressable} from '#/components/buttons/GuardedPressable';
import {OutlinedButton} from '#/components/buttons/OutlinedButton';
import {SwitchTrack} from '#/components/fields/SwitchTrack';
import {askFirst} from '#/components/messages/askFirst';
import {Spinner} from '#/components/messages/Spinner';
import {ScreenWithFooter} from '#/components/screens/ScreenWithFooter';
import {InfoSheet} from '#/components/sheets/InfoSheet';
import {CardDetailsContainer} from '#/components/virtual-card/CardDetailsContainer';
import {getDisplayableAddress} from '#/components/virtual-card/getDisplayableAddress';
import type {RouteParams} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {CardIllustration} from '#/svg/illustrations/CardIllustration';
import {customColors, spacing} from '#/theme/theme';
import {lockCard, lockLoadingKey, requestNewCard, unlockCard} from '../actions';
import {MissingCardScreen} from '../card/MissingCardScreen';
import {UseEverywhereCardDisplay} from '../card/UseEverywhereCardDisplay';
import {useIsBusyWith} from '../useIsBusyWith';
import {HiddenPin} from './HiddenPin';

type CardDetailsScreenProps = {route: {params?: RouteParams['UseEverywhereCardDetails']}};

/** One of the user's cards and its settings. */
export function UseEverywhereCardDetailsScreen({route: {params}}: CardDetailsScreenProps) {
  const details = useSelector(({useEverywhere}: RootState) => useEverywhere.details);
  const isVirtualCard = params?.isVirtualCard ?? !details?.physicalCard;
  const card = isVirtualCard ? details?.virtualCard : details?.physicalCard;
  if (!details || !card) {
    return <MissingCardScreen />;
  }
  return <CardSettings card={card} details={details} isVirtualCard={isVirtualCard} />;
}

type CardSettingsProps = {
  card: UseEverywhereCard;
  details: UseEverywhereDetails;
  isVirtualCard: boolean;
};

function CardSettings({card, details, isVirtualCard}: CardSettingsProps) {
  const {amountDue, creditAvailable, virtualCard} = details;
  const [isExplained, setIsExplained] = useState(false);
  const kind = isVirtualCard ? 'vc' : 'pc';
  const type = isVirtualCard ? 'virtual' : 'physical';
  return (
    <ScreenWithFooter
      footer={
        <OutlinedButton
          borderColor={customColors.tavuWarning}
          onPress={() => sendWhatsAppMessageOrEmail()}
          text={translate('use_everywhere_card_report_stolen')}
          textColor={customColors.alert}
        />
      }
    >
      <UseEverywhereCardDisplay
        card={card}
        isLocked={card.isLocked}
        onInfoIconClick={() => setIsExplained(true)}
        type={type}
      />
      <View style={styles.rows}>
        <LockRow card={card} />
        <CardDetailsContainer
          leftSubtitle={amountDue.value.displayValue}
          leftTitle={amountDue.label}
          rightSubtitle={creditAvailable.value.displayValue}
          rightTitle={creditAvailable.label}
        />
        <CardDetailsContainer
          leftSubtitle={card.name ?? ''}
          leftTitle={translate('use_everywhere_card_details_name')}
          rightSubtitle={virtualCard ? getDisplayableAddress(virtualCard.address) : ''}
          rightTitle={translate('use_everywhere_card_details_address')}
        />
        {isVirtualCard ? (
          <NewCardButton cardKey={card.key} />
        ) : (
          <HiddenPin key={card.key} pin={card.pin} />
        )}
      </View>
      <InfoSheet
        description={translate(`ue_modal_details_${kind}_description`)}
        illustration={<CardIllustration height={128} width={160} />}
        isVisible={isExplained}
        onClose={() => setIsExplained(false)}
        title={translate(`ue_modal_details_${kind}_title`)}
      />
    </ScreenWithFooter>
  );
}

/** A switch that locks or unlocks a card. It only moves once the back end has confirmed the change. */
function LockRow({card: {isLocked, key}}: {card: UseEverywhereCard}) {
  const isLoading = useIsBusyWith(lockLoadingKey(key));
  const dispatch = useDispatch();
  return (
    <CardDetailsContainer
      leftSubtitle={translate(
        isLocked ? 'ue_card_settings_state_locked' : 'ue_card_settings_state_active',
      )}
      leftTitle={translate(isLocked ? 'ue_card_settings_activate' : 'ue_card_settings_freeze')}
      overrideRightSubtitleWithToggle={
        <GuardedPressable
          accessibilityLabel={translate('ue_card_settings_state_active')}
          accessibilityRole="switch"
          aria-busy={isLoading}
          aria-checked={!isLocked}
          disabled={isLoading}
          onPress={() => dispatch(isLocked ? unlockCard(key) : lockCard(key))}
          style={styles.target}
        >
          {isLoading ? <Spinner /> : <SwitchTrack isOn={!isLocked} />}
        </GuardedPressable>
      }
    />
  );
}

function NewCardButton({cardKey}: {cardKey: string}) {
  const isLoading = useIsBusyWith(requestNewCard);
  const dispatch = useDispatch();
  const confirmFirst = () =>
    askFirst({
      title: translate('ue_rorder_title'),
      message: translate('ue_reoder_description'),
      cancelText: translate('account_no'),
      text: translate('account_yes'),
      onPress: () => dispatch(requestNewCard(cardKey)),
    });
  return (
    <OutlinedButton
      disabled={isLoading}
      loading={isLoading}
      onPress={confirmFirst}
      text={translate('use_everywhere_card_request_new_card')}
    />
  );
}

const styles = StyleSheet.create({
  rows: {gap: spacing.spacing2x},
  target: {minHeight: 44, justifyContent: 'center'},
});
