import type {BottomTabNavigationOptions} from '@react-navigation/bottom-tabs';
import {type StackNavigationOptions, TransitionPresets} from '@react-navigation/stack';
import type {ComponentType, ReactElement} from 'react';
import {type StyleProp, Text, type TextStyle, useWindowDimensions} from 'react-native';
import {readableBlue} from '#/components/text/readableColor';
import {useHeading} from '#/components/text/useHeading';
import {navigateBack, type RouteName} from '#/core/navigation';
import {type TranslationKey, translate} from '#/localisation/i18n';
import {colors, customColors, fonts, secondaryFont, spacing} from '#/theme/theme';
import {NavigationBack} from './NavigationBack';
import {NavigationModalBack} from './NavigationModalBack';
import {StackNavigatorClose} from './StackNavigatorClose';

/** The argument of a route's `options` function. */
interface ScreenProperties {
  route: {params?: object};
  navigation: {goBack(): void};
}

/** A screen, with the name by which the app navigates to it. */
export interface Route {
  name: RouteName;
  /** Loads the module of the screen. Called when the route first opens. */
  // biome-ignore lint/suspicious/noExplicitAny: each screen has the properties of its own route
  getComponent: () => ComponentType<any>;
  /** The default values of the route's parameters. */
  initialParams?: object;
  /** Without options, the header has no title. */
  options?: StackNavigationOptions | ((properties: ScreenProperties) => StackNavigationOptions);
  /** Adds an element around the screen, or shows something else instead of the screen. */
  layout?: (properties: {route: {params?: object}; children: ReactElement}) => ReactElement;
}

const startMargin = {marginLeft: spacing.spacingHalfx};
const endMargin = {marginRight: spacing.spacingHalfx};

const getStackNavHeaderLeft =
  (color: string = customColors.secondaryText) =>
  () => <NavigationBack iconColor={color} onPress={navigateBack} style={startMargin} />;

/**
 * Returns a close button for the header. If the screen belongs to a flow with its own navigator, the button
 * closes the whole flow.
 */
export const getOTTStackHeaderRight = (navigation?: ScreenProperties['navigation']) => () => (
  <StackNavigatorClose onPress={() => navigation?.goBack()} style={endMargin} />
);

export const getModalNavHeaderCancel = () => () => (
  <NavigationModalBack onPress={navigateBack} style={startMargin} />
);

interface HeaderTitleProps {
  children: string;
  style?: unknown;
}

/**
 * The title in a header, with up to two lines. It ignores the user's font size, because the header has a
 * fixed height.
 */
function HeaderTitle({children, style}: HeaderTitleProps) {
  const {width} = useWindowDimensions();
  const heading = useHeading(children, 1);
  const maxWidth = width - 2 * spacing.spacing7x;
  return children === '' ? null : (
    <Text
      {...heading}
      allowFontScaling={false}
      numberOfLines={2}
      style={[style as StyleProp<TextStyle>, maxWidth < 100 && smallTitleStyle, {maxWidth}]}
    >
      {children}
    </Text>
  );
}

/** The style of a title in a very narrow header, such as in a browser page that the user has zoomed in. */
const smallTitleStyle = {fontSize: 14, lineHeight: 18};

/** Hides the back button. Without `headerLeft`, the navigator would show its own. */
const hideBackButton = () => null;

export const StackNavigatorScreenOptions: StackNavigationOptions = {
  ...TransitionPresets.SlideFromRightIOS,
  presentation: 'card',
  // Without this style, a screen in a browser would grow with its content, and a long list in it would not
  // scroll.
  cardStyle: {flex: 1},
  // Without this option, the header would show the name of the route.
  title: '',
  headerShown: true,
  headerLeft: getStackNavHeaderLeft(),
  headerShadowVisible: false,
  headerStyle: {backgroundColor: 'white', elevation: 0, shadowOpacity: 0},
  headerTintColor: colors.onSurface,
  headerTitleAlign: 'center',
  headerTitle: ({children, style}) => <HeaderTitle style={style}>{children}</HeaderTitle>,
  headerBackButtonDisplayMode: 'minimal',
  headerTitleStyle: {
    ...secondaryFont.medium,
    fontSize: 18,
    // Two lines have to fit into the header of an iPhone. Without the padding, browsers would clip a "g".
    lineHeight: 22,
    paddingVertical: 2,
    textAlign: 'center',
    color: customColors.secondaryText,
  },
};

export const OTTStackNavigatorScreenOptions = StackNavigatorScreenOptions;

const InterventionStackNavigatorScreenOptions: StackNavigationOptions = {
  ...StackNavigatorScreenOptions,
  headerLeft: hideBackButton,
};

export const TabNavigatorScreenOptions: BottomTabNavigationOptions = {
  headerShown: false,
  tabBarActiveTintColor: readableBlue,
  tabBarInactiveTintColor: customColors.tabIcons,
  tabBarStyle: {
    backgroundColor: colors.background,
    elevation: 0,
    shadowOpacity: 0,
    borderTopWidth: 1,
    borderTopColor: customColors.tavuLightGray,
    marginBottom: spacing.spacingHalfx,
  },
  tabBarLabelStyle: fonts.regular,
  // The labels ignore the user's font size, because the tab bar has a fixed height.
  tabBarAllowFontScaling: false,
};

const getParams = ({route}: ScreenProperties) =>
  (route.params ?? {}) as {title?: string; screen?: string};

/**
 * Returns the options for a header with the given title. If `title` is missing, the title comes from the
 * route's parameters. Without arguments, the screen has no header.
 */
export function maybeGetHeaderWithName(
  title?: string,
  properties?: ScreenProperties,
): StackNavigationOptions {
  if (title) {
    return {title};
  }
  return properties ? {title: getParams(properties).title ?? ''} : {headerShown: false};
}

/**
 * Returns a route whose header shows the given title. Without a title, there is no header, because the screen
 * draws its own.
 */
export const route = (
  name: RouteName,
  getComponent: Route['getComponent'],
  title?: TranslationKey,
): Route => ({
  name,
  getComponent,
  options: maybeGetHeaderWithName(title && translate(title)),
});

/** When the user buys with a one-time card, these screens have no back button. */
const OTT_SCREENS_WITHOUT_BACK = ['OTTExistingLoanBlock', 'OTTCardDetails'];

export function getOTTHeader(properties: ScreenProperties): StackNavigationOptions {
  const {title = '', screen = ''} = getParams(properties);
  return {
    ...OTTStackNavigatorScreenOptions,
    title,
    headerLeft: OTT_SCREENS_WITHOUT_BACK.includes(screen)
      ? hideBackButton
      : getStackNavHeaderLeft(),
    headerRight: getOTTStackHeaderRight(properties.navigation),
  };
}

export const getInterventionHeader = (
  {navigation}: ScreenProperties,
  title: string,
): StackNavigationOptions => ({
  ...InterventionStackNavigatorScreenOptions,
  title,
  headerRight: getOTTStackHeaderRight(navigation),
});
