import {useFocusEffect} from '@react-navigation/native';
import {LinearGradient} from 'expo-linear-gradient';
import {useCallback} from 'react';
import {ScrollView, StyleSheet, Text} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';
import {useDispatch, useSelector} from 'react-redux';
import type {VipPlusContainer} from '#/api/types/vipPlus';
import {CenteredHeader, CenteredHeaderVariant} from '#/components/headers/CenteredHeader';
import {NavigationBack} from '#/components/headers/NavigationBack';
import {useLightStatusBar} from '#/components/headers/useLightStatusBar';
import {SafeScreen} from '#/components/screens/SafeScreen';
import {LinkText} from '#/components/text/LinkText';
import {textStyles} from '#/components/text/textStyles';
import {navigate, navigateBack} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {settings} from '#/platform/settings';
import {customColors, spacing} from '#/theme/theme';
import {NoAccountPart} from '../../components/NoAccountPart';
import {getVipPlusDetails} from '../../selectors';
import {createVipPlusLoanAction} from '../actions';
import {BenefitsTable} from '../components/BenefitsTable';
import {BottomSheetWithLinearGradientCta} from '../components/BottomSheetWithLinearGradientCta';
import {MembershipPlaceholder} from '../components/MembershipPlaceholder';
import {VipPlusPill} from '../components/VipPlusPill';
import {vipPlusGradient} from '../components/vipPlusGradient';
import {
  getIsMembershipKnown,
  getIsSubscribed,
  getVipPlus,
  getVipPlusBenefitsContainer,
} from '../selectors';

/**
 * Returns the route that replaces this screen if the user has already subscribed or has no offer. Returns
 * null if the screen can stay.
 */
function getRedirectRoute(state: RootState) {
  if (getIsSubscribed(state)) {
    return 'VipPlusSettings';
  }
  const canStay = getVipPlusDetails(state) ?? getVipPlusBenefitsContainer(state);
  return canStay || !getIsMembershipKnown(state) ? null : 'Home';
}

/**
 * The offer to subscribe to VIP Plus. Only the focused screen redirects, so that it doesn't interrupt a
 * purchase on the next screen.
 */
export function SubscribeScreen() {
  const offer = useSelector(getVipPlusBenefitsContainer);
  const isKnown = useSelector(getIsMembershipKnown);
  const redirectRoute = useSelector(getRedirectRoute);

  useFocusEffect(
    useCallback(() => {
      if (redirectRoute) {
        navigateBack();
        navigate({routeName: redirectRoute});
      }
    }, [redirectRoute]),
  );

  if (offer) {
    return <Offer {...offer} />;
  }
  return (
    <SafeScreen>
      <CenteredHeader
        childrenLeft={<NavigationBack onPress={navigateBack} />}
        text={translate('account_settings_vip_plus')}
      />
      {isKnown ? <NoAccountPart /> : <MembershipPlaceholder />}
    </SafeScreen>
  );
}

type OfferProps = NonNullable<VipPlusContainer['benefitsContainer']>;

function Offer({header, title, benefits, actionLabel}: OfferProps) {
  const {isLoading} = useSelector(getVipPlus);
  const dispatch = useDispatch();
  useLightStatusBar();

  return (
    <LinearGradient colors={vipPlusGradient} style={styles.screen}>
      <SafeAreaView edges={['top', 'left', 'right']} style={styles.screen}>
        <CenteredHeader
          childrenLeft={<NavigationBack iconColor={customColors.white} onPress={navigateBack} />}
          text={header}
          variant={CenteredHeaderVariant.LIGHT}
        />
        <ScrollView contentContainerStyle={styles.content}>
          <VipPlusPill />
          <Text style={styles.title}>{title}</Text>
          <BenefitsTable benefits={benefits} />
        </ScrollView>
        <BottomSheetWithLinearGradientCta
          ctaLabel={actionLabel}
          isLoading={isLoading}
          onPress={() => dispatch(createVipPlusLoanAction())}
        >
          <Text style={[textStyles.caption, styles.terms]}>
            {translate('vip_plus_terms_1')}{' '}
            <LinkText address={settings.vipPlusTermsAddress}>
              {translate('vip_plus_terms_2')}
            </LinkText>
          </Text>
        </BottomSheetWithLinearGradientCta>
      </SafeAreaView>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1},
  content: {gap: spacing.spacing2x, padding: spacing.gutter},
  title: {...textStyles.heading, textAlign: 'center', color: customColors.white},
  terms: {textAlign: 'center'},
});
