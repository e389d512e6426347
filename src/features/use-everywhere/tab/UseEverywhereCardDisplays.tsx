import {Animated, StyleSheet, View} from 'react-native';
import type {UseEverywhereDetails} from '#/api/types/useEverywhere';
import {FlatButton} from '#/components/buttons/FlatButton';
import {DirectionalContainerWithLeftSideline} from '#/components/cards/DirectionalContainerWithLeftSideline';
import {PageDots} from '#/components/screens/PageDots';
import type {usePages} from '#/components/screens/usePages';
import {ActionComponent} from '#/components/serverActions';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {InertView} from '#/platform/InertView';
import {Icon} from '#/svg/Icon';
import {customColors, spacing} from '#/theme/theme';
import {CheckedElevatedContainer} from '../card/CheckedElevatedContainer';
import {type CardFaceType, UseEverywhereCardDisplay} from '../card/UseEverywhereCardDisplay';
import {CardSlots} from './CardSlots';

const requestButtons = {
  virtual: {routeName: 'CreateUseEverywhereAccountScreen', text: 'ue_digital_activate'},
  physical: {routeName: 'UseEverywhereOrderPhysicalCard', text: 'physical_card_order_cta'},
} as const;

/** The back end's status of an ordered card that has reached the user. */
const ARRIVED = 'Activate card';

type UseEverywhereCardDisplaysProps = {
  details: UseEverywhereDetails;
  /** The state of the pager, which has one page for each card. */
  pages: ReturnType<typeof usePages>;
  slots: CardFaceType[];
  selected: CardFaceType;
};

/**
 * The virtual and the physical card side by side. If the user doesn't have one of them, they can request it.
 */
export function UseEverywhereCardDisplays({
  details,
  pages,
  slots,
  selected,
}: UseEverywhereCardDisplaysProps) {
  const {cardShippingInfoContainer: shipping, physicalCard, virtualCard} = details;
  const hasCard = Boolean(selected === 'virtual' ? virtualCard : physicalCard);
  const {routeName, text} = requestButtons[selected];
  const isOnItsWay = shipping != null && shipping.statusDescription.value !== ARRIVED;
  const goToSettings = (isVirtualCard: boolean) =>
    navigate({routeName: 'UseEverywhereCardDetails', params: {isVirtualCard}});
  return (
    <View onLayout={pages.measure} style={styles.pager}>
      <View style={styles.inset}>
        <CardSlots onSelect={pages.turnTo} selected={selected} slots={slots} />
      </View>
      <Animated.ScrollView {...pages.scrollProps}>
        {slots.map(type => {
          const card = type === 'virtual' ? virtualCard : physicalCard;
          return (
            <InertView
              isInert={type !== selected}
              key={type}
              style={[styles.page, {width: pages.width}]}
            >
              <UseEverywhereCardDisplay
                card={card}
                goToSettings={goToSettings}
                hasOrderedPhysicalCard={Boolean(shipping)}
                isLocked={card?.isLocked}
                // The key changes when the user switches cards. This remounts the values, so that they are
                // masked again.
                key={String(type === selected)}
                showSettings={Boolean(card?.cardNumber)}
                type={type}
              />
            </InertView>
          );
        })}
      </Animated.ScrollView>
      <View style={styles.inset}>
        {!hasCard && (
          <FlatButton
            disabled={selected === 'physical' && isOnItsWay}
            onPress={() => navigate({routeName})}
            text={translate(text)}
          />
        )}
        <PageDots activePage={slots.indexOf(selected)} count={slots.length} />
        {selected === 'physical' && shipping && (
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
        )}
        {!hasCard && <CheckedElevatedContainer type={selected} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Extends to the screen's edges, so that the card's shadow isn't cut off.
  pager: {marginHorizontal: -spacing.gutter},
  inset: {gap: spacing.spacing2x, paddingHorizontal: spacing.gutter},
  page: {padding: spacing.gutter, paddingBottom: spacing.spacing2x},
});
