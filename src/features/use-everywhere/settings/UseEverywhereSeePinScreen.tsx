import {StyleSheet, Text, View} from 'react-native';
import {useSelector} from 'react-redux';
import {OldNotice} from '#/components/messages/OldNotice';
import {textStyles} from '#/components/text/textStyles';
import type {RootState} from '#/core/state';
import {colors, spacing} from '#/theme/theme';
import {useIsCardUncertain} from '../card/useIsCardUncertain';
import {NothingOpen} from '../transactions/NothingOpen';
import {CardPinContainer} from './CardPinContainer';

const getPin = ({useEverywhere}: RootState) => useEverywhere.details?.physicalCard?.pin;

export function UseEverywhereSeePinScreen() {
  const pin = useSelector(getPin);
  const isUncertain = useIsCardUncertain('physical');
  return pin ? (
    <View style={styles.screen}>
      <OldNotice isInDoubt={isUncertain} records={['ownCards']} />
      <CardPinContainer>
        <Text style={textStyles.value}>{isUncertain ? '••••' : pin}</Text>
      </CardPinContainer>
    </View>
  ) : (
    <NothingOpen />
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    gap: spacing.spacing2x,
    padding: spacing.gutter,
    backgroundColor: colors.background,
  },
});
