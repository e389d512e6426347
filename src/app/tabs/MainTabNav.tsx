import {createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {TabNavigatorScreenOptions} from '#/components/headers/screenOptions';
import {HomeScreen} from '#/features/home/screens/HomeScreen';
import {translate} from '#/localisation/i18n';
import {HomeTabIcon} from '#/svg/TabIcons';
import {spacing} from '#/theme/theme';
import {TabNavIcon} from './TabNavIcon';

/** Room for an icon with its marker, and the label under it. */
const TAB_BAR_HEIGHT = 64;

const Tabs = createBottomTabNavigator();

/** The first screen of the signed-in side. The first tab is the one that it opens on. */
export function MainTabNav() {
  const {bottom} = useSafeAreaInsets();
  const tabBarStyle = [TabNavigatorScreenOptions.tabBarStyle, {height: TAB_BAR_HEIGHT + bottom}];
  return (
    <Tabs.Navigator
      screenOptions={{...TabNavigatorScreenOptions, tabBarStyle}}
      backBehavior="firstRoute"
    >
      <Tabs.Screen
        name="Home"
        getComponent={() => HomeScreen}
        options={{
          tabBarLabel: translate('tab_bar_home'),
          tabBarLabelStyle: {marginTop: spacing.spacing1x},
          tabBarIcon: ({color}) => <TabNavIcon Drawing={HomeTabIcon} color={color} />,
        }}
      />
    </Tabs.Navigator>
  );
}
