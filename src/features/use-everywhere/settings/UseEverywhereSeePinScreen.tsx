import {StyleSheet, Text, View} from 'react-native';
import {useSelector} from 'react-redux';
import {textStyles} from '#/components/text/textStyles';
import type {RootState} from '#/core/state';
import {colors, spacing} from '#/theme/theme';
import {CertainCard} from '../card/CertainCard';
import {NothingOpen} from '../transactions/NothingOpen';
import {CardPinContainer} from './CardPinContainer';

const getPin = ({useEverywhere}: RootState) => useEverywhere.details?.physicalCard?.pin;

export function UseEverywhereSeePinScreen() {
  const pin = useSelector(getPin);
  return pin ? (
    <CertainCard type="physical">
      <View style={styles.screen}>
        <CardPinContainer>
          <Text style={textStyles.value}>{pin}</Text>
        </CardPinContainer>
      </View>
    </CertainCard>
  ) : (
    <NothingOpen />
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, padding: spacing.gutter, backgroundColor: colors.background},
});
