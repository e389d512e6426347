import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';
import {LoadingVeil} from '#/components/messages/LoadingVeil';
import {ScreenWithFooter} from '#/components/screens/ScreenWithFooter';
import type {RootState} from '#/core/state';
import {useIsOld, useStaysOld} from '#/core/useIsOld';
import {CardDoubt} from './CardDoubt';
import {type CardFaceType, UseEverywhereCardDisplay} from './UseEverywhereCardDisplay';
import {useCardRequest} from './useIsCardCertain';

type CertainCardProps = {
  type: CardFaceType;
  children: ReactNode;
  /** What stays below when the rest is taken away. */
  footer?: ReactNode;
};

/** A screen about a card, for as long as the card is as the app knows it. */
export function CertainCard({type, children, footer}: CertainCardProps) {
  const isLoading = useSelector(({useEverywhere}: RootState) => useEverywhere.isLoading);
  const request = useCardRequest(type);
  const isOld = useIsOld('ownCards');
  const staysOld = useStaysOld('ownCards');
  if (staysOld || (request && !request.isAsking)) {
    return (
      <ScreenWithFooter footer={footer}>
        <UseEverywhereCardDisplay type={type} />
        <CardDoubt type={type} />
      </ScreenWithFooter>
    );
  }
  return (
    <View style={styles.screen}>
      {children}
      {(isLoading || isOld) && <LoadingVeil />}
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1}});
