import {createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import {TabNavigatorScreenOptions} from '#/components/screenOptions';
import {getHomeScreen} from '#/features/home/routes';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';
import {TabNavIcon} from './TabNavIcon';

const Tabs = createBottomTabNavigator();

/** The first screen of the signed-in side. The first tab is the one that it opens on. */
export function MainTabNav() {
  return (
    <Tabs.Navigator screenOptions={TabNavigatorScreenOptions} backBehavior="firstRoute">
      <Tabs.Screen
        name="Home"
        getComponent={getHomeScreen}
        options={{
          tabBarLabel: translate('tab_bar_home'),
          tabBarLabelStyle: {marginTop: spacing.spacing1x},
          tabBarIcon: ({color}) => <TabNavIcon name="home" color={color} />,
        }}
      />
    </Tabs.Navigator>
  );
}
