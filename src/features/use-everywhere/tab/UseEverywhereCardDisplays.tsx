import {Animated, StyleSheet, View} from 'react-native';
import type {UseEverywhereDetails} from '#/api/types/useEverywhere';
import {FlatButton} from '#/components/buttons/FlatButton';
import {DirectionalContainerWithLeftSideline} from '#/components/cards/DirectionalContainerWithLeftSideline';
import type {usePages} from '#/components/screens/usePages';
import {ActionComponent} from '#/components/serverActions';
import {navigate} from '#/core/navigation';
import {useIsOld} from '#/core/useIsOld';
import {translate} from '#/localisation/i18n';
import {Icon} from '#/svg/Icon';
import {customColors, spacing} from '#/theme/theme';
import {CardDoubt} from '../card/CardDoubt';
import {CheckedElevatedContainer} from '../card/CheckedElevatedContainer';
import {type CardFaceType, UseEverywhereCardDisplay} from '../card/UseEverywhereCardDisplay';
import {useCardRequest, useIsCardCertain} from '../card/useIsCardCertain';
import {CardSlots} from './CardSlots';

type UseEverywhereCardDisplaysProps = {
  details: UseEverywhereDetails;
  /** One for each slot. */
  pages: ReturnType<typeof usePages>;
  slots: CardFaceType[];
  selected: CardFaceType;
};

/** The virtual and the physical card side by side. A missing one can be requested. */
export const UseEverywhereCardDisplays = ({
  details,
  pages,
  slots,
  selected,
}: UseEverywhereCardDisplaysProps) => (
  <View onLayout={pages.measure} style={styles.pager}>
    <View style={styles.inset}>
      <CardSlots onSelect={pages.turnTo} selected={selected} slots={slots} />
    </View>
    <Animated.ScrollView {...pages.scrollProps}>
      {slots.map(type => (
        <View key={type} style={[styles.page, {width: pages.width}]}>
          <CardFace details={details} type={type} />
        </View>
      ))}
    </Animated.ScrollView>
    <View style={styles.inset}>
      <CardState details={details} type={selected} />
    </View>
  </View>
);

type CardProps = {details: UseEverywhereDetails; type: CardFaceType};

const goToSettings = (isVirtualCard: boolean) =>
  navigate({routeName: 'UseEverywhereCardDetails', params: {isVirtualCard}});

/** Bare where there is no card, and while nobody knows what holds of it. */
function CardFace({details, type}: CardProps) {
  const isCertain = useIsCardCertain(type);
  const card = type === 'virtual' ? details.virtualCard : details.physicalCard;
  return isCertain ? (
    <UseEverywhereCardDisplay
      card={card}
      goToSettings={goToSettings}
      hasOrderedPhysicalCard={details.cardShippingInfoContainer !== null}
      isLocked={card?.isLocked}
      showSettings={Boolean(card?.cardNumber)}
      type={type}
    />
  ) : (
    <UseEverywhereCardDisplay type={type} />
  );
}

/** What stands below the card: its delivery, or how to get it. */
function CardState({details, type}: CardProps) {
  const {cardShippingInfoContainer: shipping, physicalCard, virtualCard} = details;
  const request = useCardRequest(type);
  const isOld = useIsOld('ownCards');
  if (request && !request.isAsking) {
    return <CardDoubt type={type} />;
  }
  if (request || isOld) {
    return null;
  }
  if (type === 'virtual') {
    return virtualCard ? null : <MissingVirtualCard />;
  }
  if (shipping) {
    return (
      <ActionComponent action={shipping.action}>
        {start => (
          <DirectionalContainerWithLeftSideline
            bottomText={shipping.statusDescription.value}
            leftSidelineElement={<Icon color={customColors.tavuBlue} name="truck" />}
            onPress={start}
            topText={`${shipping.estimatedDeliveryDate.label} ${shipping.estimatedDeliveryDate.value}`}
          />
        )}
      </ActionComponent>
    );
  }
  return physicalCard ? null : <MissingPhysicalCard />;
}

const MissingVirtualCard = () => (
  <>
    <CheckedElevatedContainer type="virtual" />
    <FlatButton
      onPress={() => navigate({routeName: 'CreateUseEverywhereAccountScreen'})}
      text={translate('ue_digital_activate')}
    />
  </>
);

const MissingPhysicalCard = () => (
  <>
    <CheckedElevatedContainer type="physical" />
    <FlatButton
      onPress={() => navigate({routeName: 'UseEverywhereOrderPhysicalCard'})}
      text={translate('physical_card_order_cta')}
    />
  </>
);

const styles = StyleSheet.create({
  // From edge to edge, so that a card's shadow isn't cut off.
  pager: {marginHorizontal: -spacing.gutter},
  inset: {gap: spacing.spacing2x, paddingHorizontal: spacing.gutter},
  page: {padding: spacing.gutter, paddingBottom: spacing.spacing1x},
});
