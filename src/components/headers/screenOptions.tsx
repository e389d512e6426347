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

/** The parameter that a navigator passes to `options`. */
export interface ScreenProperties {
  route: {params?: object};
  navigation: {goBack(): void};
}

/** A screen and the name that opens it. */
export interface Route {
  name: RouteName;
  /** Loads the module of the screen. Called when the route first opens. */
  // biome-ignore lint/suspicious/noExplicitAny: each screen has the properties of its own route
  getComponent: () => ComponentType<any>;
  /** Defaults for missing parameters. */
  initialParams?: object;
  /** Without options, the header has no title. */
  options?: StackNavigationOptions | ((properties: ScreenProperties) => StackNavigationOptions);
  /** Wraps the screen, or replaces it. */
  layout?: (properties: {route: {params?: object}; children: ReactElement}) => ReactElement;
}

const start = {marginLeft: spacing.spacingHalfx};
const end = {marginRight: spacing.spacingHalfx};

const getStackNavHeaderLeft =
  (color: string = customColors.secondaryText) =>
  () => <NavigationBack iconColor={color} onPress={navigateBack} style={start} />;

/** Returns a close button. In a flow with its own navigator, it closes the whole flow. */
export const getOTTStackHeaderRight = (navigation?: ScreenProperties['navigation']) => () => (
  <StackNavigatorClose onPress={() => navigation?.goBack()} style={end} />
);

export const getModalNavHeaderCancel = () => () => (
  <NavigationModalBack onPress={navigateBack} style={start} />
);

interface HeaderTitleProps {
  children: string;
  style?: unknown;
}

/** Shows up to two lines. The header has a fixed height, so the text doesn't scale with the font size. */
function HeaderTitle({children, style}: HeaderTitleProps) {
  const {width} = useWindowDimensions();
  const heading = useHeading(children, 1);
  const maxWidth = width - 2 * spacing.spacing7x;
  return children === '' ? null : (
    <Text
      {...heading}
      allowFontScaling={false}
      numberOfLines={2}
      style={[style as StyleProp<TextStyle>, maxWidth < 100 && smallTitle, {maxWidth}]}
    >
      {children}
    </Text>
  );
}

/** For a browser page that is zoomed in so far that only a short word fits. */
const smallTitle = {fontSize: 14, lineHeight: 18};

/** Hides the back button. Without `headerLeft`, the navigator would show its own. */
const noControl = () => null;

export const StackNavigatorScreenOptions: StackNavigationOptions = {
  ...TransitionPresets.SlideFromRightIOS,
  presentation: 'card',
  // Without this style, a screen in a browser would grow with its content, and a long list in it would not
  // scroll.
  cardStyle: {flex: 1},
  // The default is the name of the route.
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
    lineHeight: 22,
    textAlign: 'center',
    color: customColors.secondaryText,
  },
};

export const OTTStackNavigatorScreenOptions = StackNavigatorScreenOptions;

const InterventionStackNavigatorScreenOptions: StackNavigationOptions = {
  ...StackNavigatorScreenOptions,
  headerLeft: noControl,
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
  // The bar has a fixed height.
  tabBarAllowFontScaling: false,
};

const paramsOf = ({route}: ScreenProperties) =>
  (route.params ?? {}) as {title?: string; screen?: string};

/**
 * Returns the options for a header with the given title, or else with the title from the route's parameters.
 * Without arguments, the screen has no header.
 */
export function maybeGetHeaderWithName(
  title?: string,
  properties?: ScreenProperties,
): StackNavigationOptions {
  if (title) {
    return {title};
  }
  return properties ? {title: paramsOf(properties).title ?? ''} : {headerShown: false};
}

/**
 * Returns a route whose header shows the title. Without a title it has no header, because the screen draws
 * its own.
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

/** The screens of the purchase flow that have no back button. */
const OTT_SCREENS_WITHOUT_BACK = ['OTTExistingLoanBlock', 'OTTCardDetails'];

export function getOTTHeader(properties: ScreenProperties): StackNavigationOptions {
  const {title = '', screen = ''} = paramsOf(properties);
  return {
    ...OTTStackNavigatorScreenOptions,
    title,
    headerLeft: OTT_SCREENS_WITHOUT_BACK.includes(screen) ? noControl : getStackNavHeaderLeft(),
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
