import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {TextButton} from '#/components/buttons/TextButton';
import {SafeScreen} from '#/components/screens/SafeScreen';
import {ScreenFooter} from '#/components/screens/ScreenFooter';
import {useOnOpening} from '#/components/screens/useOnOpening';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import {textStyles} from '#/components/text/textStyles';
import {navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {useIsFetching} from '#/core/useIsFetching';
import {
  getUseEverywhereDetails,
  pullUEContract,
  setCreateCardFlowType,
  UseEverywhereCardType,
} from '#/features/use-everywhere/actions';
import {translate} from '#/localisation/i18n';
import {EvuzEmblem} from '#/svg/marks/EvuzEmblem';
import {spacing} from '#/theme/theme';
import {NoAccountPart} from '../../components/NoAccountPart';
import {Confetti} from '../components/Confetti';
import {LinearGradientButton} from '../components/LinearGradientButton';
import {VipPlusPill} from '../components/VipPlusPill';
import {vipPlusGradient} from '../components/vipPlusGradient';
import {getVipPlus} from '../selectors';

/**
 * Returns a function that opens the user's cards. If the user has no physical card and isn't waiting for one,
 * the function starts the order of one.
 */
function useActivatePhysicalCard() {
  const {details, isLoading} = useSelector(({useEverywhere}: RootState) => useEverywhere);
  const isFetching = useIsFetching('card');
  const dispatch = useDispatch();
  useOnOpening(() => details ?? dispatch(getUseEverywhereDetails()));

  function activate() {
    if (details?.physicalCard || details?.cardShippingInfoContainer) {
      navigate({routeName: 'UseEverywhere'});
    } else {
      dispatch(setCreateCardFlowType(UseEverywhereCardType.PHYSICAL));
      dispatch(pullUEContract());
    }
  }
  return {activate, isLoading: isLoading || (isFetching && !details)};
}

/** Confirms the new subscription, and offers the physical card that comes with it. */
export function VipPlusSuccessScreen() {
  const {confirmLoanResponse} = useSelector(getVipPlus);
  const {activate, isLoading} = useActivatePhysicalCard();
  if (!confirmLoanResponse) {
    return <NoAccountPart />;
  }
  return (
    <SafeScreen>
      <View style={styles.messageArea}>
        <Confetti />
        <ScrollView contentContainerStyle={styles.message}>
          <VipPlusPill />
          <View style={styles.titleRow}>
            <EvuzEmblem />
            <ScreenTitle style={styles.title}>{confirmLoanResponse.title}</ScreenTitle>
            <EvuzEmblem />
          </View>
          <Text style={styles.subtitle}>{confirmLoanResponse.subtitle}</Text>
        </ScrollView>
      </View>
      <ScreenFooter>
        <LinearGradientButton
          isLoading={isLoading}
          onPress={activate}
          text={translate('vip_plus_activate_physical_card')}
        />
        <TextButton
          onPress={() => navigate({routeName: 'Account'})}
          text={translate('vip_plus_dont_physical_card')}
          textColor={vipPlusGradient[0]}
        />
      </ScreenFooter>
    </SafeScreen>
  );
}

const styles = StyleSheet.create({
  messageArea: {flex: 1},
  message: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.spacing2x,
    padding: spacing.gutter,
  },
  titleRow: {flexDirection: 'row', alignItems: 'center', gap: spacing.spacing1x},
  title: {...textStyles.figure, flexShrink: 1, textAlign: 'center'},
  subtitle: {...textStyles.label, textAlign: 'center'},
});
