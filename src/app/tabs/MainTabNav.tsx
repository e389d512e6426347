import {
  type BottomTabNavigationOptions,
  type BottomTabScreenProps,
  createBottomTabNavigator,
} from '@react-navigation/bottom-tabs';
import type {ParamListBase} from '@react-navigation/native';
import type {ComponentType, ReactNode} from 'react';
import {StyleSheet, type ViewStyle} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import type {SvgProps} from 'react-native-svg';
import {useSelector} from 'react-redux';
import {TabNavigatorScreenOptions} from '#/components/headers/screenOptions';
import {screenLayout} from '#/components/messages/ErrorBoundary';
import {FooterSpace} from '#/components/screens/ScreenFooter';
import type {RootState} from '#/core/state';
import {TavuAccountScreen} from '#/features/account/tab/TavuAccountScreen';
import {HomeScreen} from '#/features/home/screens/HomeScreen';
import {MarketplaceHomeScreenV2} from '#/features/marketplace/screens/MarketplaceHomeScreenV2';
import {RepaymentScreen} from '#/features/repayment/tab/RepaymentScreen';
import {UseEverywhereCardsScreen} from '#/features/use-everywhere/tab/UseEverywhereCardsScreen';
import {translate} from '#/localisation/i18n';
import {
  AccountTabIcon,
  CardTabIcon,
  HomeTabIcon,
  PaymentsTabIcon,
  StoreTabIcon,
} from '#/svg/TabIcons';
import {OverdueMarker, StreakMarker, TabMarker} from '#/svg/TabMarkers';
import {spacing} from '#/theme/theme';
import {TabNavIcon} from './TabNavIcon';

/** High enough for a tab's icon, marker and label. */
const TAB_BAR_HEIGHT = 64;

const Tabs = createBottomTabNavigator();

type Tab = BottomTabScreenProps<ParamListBase>;

/** Whether a tab is selected. Unlike `focused`, this stays true while another screen covers the tabs. */
function isSelected({navigation, route}: Tab): boolean {
  const {index, routes} = navigation.getState();
  return routes[index]?.key === route.key;
}

const tabOptions =
  (
    tabBarLabel: string,
    Drawing: ComponentType<SvgProps>,
    markers?: {IconTopLeft?: ReactNode; IconLeft?: ReactNode},
    /** The meaning of the marker, for screen readers. */
    markerText?: string | null,
  ) =>
  (tab: Tab): BottomTabNavigationOptions => ({
    tabBarAccessibilityLabel: markerText ? `${tabBarLabel}, ${markerText}` : tabBarLabel,
    tabBarLabel,
    tabBarLabelStyle: {marginTop: spacing.spacing1x, fontSize: 12},
    // The tab bar renders each icon in two colours and hides one of them. Render only the visible icon.
    tabBarIcon: ({color, focused}) =>
      focused === isSelected(tab) && <TabNavIcon color={color} Drawing={Drawing} {...markers} />,
  });

/** The tabs, which are the first screen for logged-in users. */
export function MainTabNav() {
  const duePayment = useSelector(({bootstrap}: RootState) => bootstrap.payload?.duePayment);
  const hasMarketplace = useSelector(
    ({bootstrap}: RootState) => bootstrap.payload?.showMarketplaceTab,
  );
  const hasCard = useSelector(({bootstrap}: RootState) => bootstrap.payload?.showUseEverywhereTab);
  const hasStreaks = useSelector(({bootstrap}: RootState) => bootstrap.payload?.hasStreaks);
  const {bottom} = useSafeAreaInsets();
  const tabBarStyle = [TabNavigatorScreenOptions.tabBarStyle, {height: TAB_BAR_HEIGHT + bottom}];
  return (
    <>
      <Tabs.Navigator
        screenLayout={screenLayout}
        screenOptions={tab => ({
          ...TabNavigatorScreenOptions,
          tabBarStyle,
          sceneStyle: !isSelected(tab) && styles.hidden,
        })}
        backBehavior="firstRoute"
      >
        <Tabs.Screen
          name="Home"
          getComponent={() => HomeScreen}
          options={tabOptions(translate('tab_bar_home'), HomeTabIcon)}
        />
        {hasMarketplace && (
          <Tabs.Screen
            name="MarketplaceHomeScreenV2"
            getComponent={() => MarketplaceHomeScreenV2}
            options={tabOptions(translate('tab_bar_marketplace'), StoreTabIcon, {
              IconTopLeft: <TabMarker />,
            })}
          />
        )}
        {hasCard && (
          <Tabs.Screen
            name="UseEverywhere"
            getComponent={() => UseEverywhereCardsScreen}
            options={tabOptions(translate('tab_bar_cards'), CardTabIcon)}
          />
        )}
        <Tabs.Screen
          name="Repayment"
          getComponent={() => RepaymentScreen}
          options={tabOptions(
            translate('tab_bar_payments'),
            PaymentsTabIcon,
            {IconTopLeft: duePayment && (duePayment.isOverdue ? <OverdueMarker /> : <TabMarker />)},
            duePayment && translate(duePayment.isOverdue ? 'tab_bar_overdue' : 'tab_bar_due'),
          )}
        />
        <Tabs.Screen
          name="Account"
          getComponent={() => TavuAccountScreen}
          options={tabOptions(translate('tab_bar_account'), AccountTabIcon, {
            IconLeft: hasStreaks && <StreakMarker />,
          })}
        />
      </Tabs.Navigator>
      <FooterSpace height={TAB_BAR_HEIGHT} />
    </>
  );
}

const styles = StyleSheet.create({
  // Keeps the browser's Tab key from reaching the contents of tabs that aren't selected.
  hidden: {visibility: 'hidden'} as ViewStyle,
});
