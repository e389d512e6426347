import {DefaultTheme} from '@react-navigation/native';
import {Dimensions} from 'react-native';

export const customColors = {
  greyBackground: '#F6F6F6',
  surfaceTertiary: '#FBFCFF',
  promotion: '#25D366',
  whatsapp: '#07C130',
  spei: '#A668E5',
  tabIcons: '#444444',
  onSurfaceSecondary: '#AAAAAA',
  tavuLightGray: '#EEEEEE',
  surfaceSecondary: '#FBFCFF',
  citron: '#E1FF58',
  background: '#FFFFFF',
  warning: '#ED73CC',
  fadedPrimary: '#95B5ED',
  tavuWarning: '#FF4344',
  tavuBlue: '#067BF2',
  tavuPink: '#FF6AD0',
  tavuLightBlue: '#CDECFF',
  tavuLightBlue1: '#F0F9FF',
  tavuYellow: '#FFC600',
  bannerBlue: '#E1F4FF',
  vcBackgroundColor: '#F6F6F6',
  tavuGreen: '#E1FF58',
  lightGray: '#C4C4C4',
  tavuGray: '#AAAAAA',
  notificationBackground: '#067BF21A',
  secondaryText: '#444444',
  tertiaryText: '#767474',
  ueBackgroundColor: '#F6F6F6',
  creditLimitsText: '#767474',
  alternativeSecondary: '#FF6AD0',
  alert: '#FF4344',
  gold: '#E6B60F',
  tavuBackgroundBlue: '#CFE7FF',
  alertBackgroundRed: '#ffd9d9',
  pink: '#ED73CC',
  white: '#FFFFFF',
  vip: '#CD9243',
  disabledGradient: 'linear-gradient(0deg, rgba(196, 196, 196, 0.1), rgba(196, 196, 196, 0.1))',
  goldGradient: 'linear-gradient(0deg, rgb(230, 182, 15), rgb(214, 166, 12), rgb(182, 133, 5))',
};

export const colors = {
  ...DefaultTheme.colors,
  primary: customColors.tavuBlue,
  accent: '#F26C71',
  error: '#F26C71',
  surface: '#FFFFFF',
  onSurface: '#000000',
  background: '#FFFFFF',
  text: '#000000',
  disabled: 'rgba(0, 0, 0, 0.26)',
  backdrop: 'rgba(0, 0, 0, 0.5)',
};

export const spacing = {
  none: 0,
  spacingQuarterx: 2,
  spacingHalfx: 4,
  spacingThreeQuartersx: 6,
  spacing1x: 8,
  spacing1point125x: 9,
  spacing1AndOneQuarterx: 10,
  spacingOneAndQuarterx: 10,
  spacingOneAndHalfx: 12,
  spaceOneAndThreeQuartersx: 14,
  spacingOneAndThreeQuartersx: 14,
  spacing2x: 16,
  spacing2AndQuarterx: 18,
  spacing2AndHalfx: 20,
  spacing2AndThreeQuartersx: 22,
  spacing3x: 24,
  spacing3AndHalfx: 28,
  spacing4x: 32,
  spacing5x: 40,
  spacing6x: 48,
  spacing7x: 56,
  spacing8x: 64,
  spacing9x: 72,
  spacing10x: 80,
  spacing11x: 88,
  spacing12x: 96,
  spacing14x: 112,
  spacing18x: 144,
  gutter: 16,
  smallGutter: 12,
  cardBorderRadius: 10,
  homeScreenPadding: 16,
};

/** The height of a small iPhone. No layout depends on it yet. */
export const IPHONE_678_SCREEN_HEIGHT = 667;

const windowWidth = Dimensions.get('window').width;
const cardWidth = 228;
const cardAspectRatio = 43 / 27;
const cardHeight = cardWidth * cardAspectRatio;
const containerHeight = windowWidth / cardAspectRatio;

export const sizes = {
  onboardingFontSize: 16,
  inputHeight: 48,
  navigationIcon: 26.599999999999998,
  thumbnailLarge: 104,
  dividerWidth: 2,
  borderRadius: 2,
  borderWidth: 2,
  borderWidthThin: 1,
  cardBorderRadius: 10,
  searchBorderRadius: 100,
  feedImageHeight: 130,
  icon: 18,
  smallThumbnailSize: 48,
  mediumThumbnailSize: 72,
  largeThumbnailSize: 128,
  squareCardWidth: 128,
  squareCardWidthCollection: 179.2,
  homeScreenHeaderHeight: 184,
  card: {
    cardWidth,
    cardAspectRatio,
    cardHeight,
    cardXPeak: 32,
    cardFrontYOffset: cardHeight - containerHeight + (windowWidth < 375 ? 24 : 56),
    containerWidth: windowWidth,
    containerHeight,
  },
};

export const shadows = {
  card: '0 2px 10px rgba(0, 0, 0, 0.12)',
  small: '0 1px 4px rgba(0, 0, 0, 0.16)',
};

// Bold texts have their own font family and a normal `fontWeight`, because Android replaces a custom font
// that has a bold `fontWeight` with a system font.
export const fonts = {
  regular: {fontFamily: 'NunitoSans-Regular'},
  medium: {fontFamily: 'NunitoSans-Bold'},
  light: {fontFamily: 'Nunito-Light'},
  thin: {fontFamily: 'Nunito-Light'},
};

export const secondaryFont = {
  regular: {fontFamily: 'Manrope-Regular'},
  medium: {fontFamily: 'Manrope-Bold'},
  light: {fontFamily: 'Manrope-Light'},
  thin: {fontFamily: 'Manrope-Light'},
};

const regularFont = {...fonts.regular, fontWeight: 'normal'} as const;
const boldFont = {...fonts.medium, fontWeight: 'normal'} as const;

/** The theme of React Navigation's containers. */
export const theme = {
  ...DefaultTheme,
  colors,
  fonts: {regular: regularFont, medium: boldFont, bold: boldFont, heavy: boldFont},
};

/** The colours that the user has chosen for gradients, charts and the launcher icon. */
export type AppTheme = {
  uuid: string;
  colors: {start: string; end: string};
  /** The colours of gradients. By default, these are the two `colors`. */
  gradientColors?: string[] | null;
  name: string;
  title: string;
  startPosition: {x: number; y: number};
  endPosition: {x: number; y: number};
  iconNames: {ios: string; android: string};
  /** The accent colour. By default, this is `colors.start`. */
  tint?: string;
};

export const loadingAppTheme: AppTheme = {
  uuid: '1234',
  colors: {start: customColors.tavuGray, end: customColors.lightGray},
  name: 'DEFAULT',
  title: '',
  startPosition: {x: 0.5, y: 0},
  endPosition: {x: 0.5, y: 1},
  iconNames: {ios: 'TavuLauncher', android: 'tavu'},
};
