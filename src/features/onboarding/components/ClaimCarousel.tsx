import {useState} from 'react';
import {ScrollView, StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {PageDots} from '#/components/screens/PageDots';
import {textStyles} from '#/components/text/textStyles';
import {type TranslationKey, translate} from '#/localisation/i18n';
import {customColors, secondaryFont, spacing} from '#/theme/theme';

const green = customColors.tavuGreen;
/** A light pink that is readable on blue, unlike the theme's `alternativeSecondary`. */
const pink = '#FFCDF0';

interface Claim {
  /** The parts of the title, each with an optional colour. They are joined without spaces. */
  title: [TranslationKey, string?][];
  description: TranslationKey;
}

const CLAIMS: Claim[] = [
  {
    title: [['start_screen_0_0'], ['start_screen_0_1', green], ['start_screen_0_2']],
    description: 'start_screen_0_description',
  },
  {
    title: [
      ['start_screen_1_0'],
      ['start_screen_1_1', green],
      ['start_screen_1_2'],
      ['start_screen_1_3', pink],
    ],
    description: 'start_screen_1_description',
  },
  {
    title: [
      ['start_screen_2_0'],
      ['start_screen_2_1', green],
      ['start_screen_2_2'],
      ['start_screen_2_3', green],
    ],
    description: 'start_screen_2_description',
  },
  {
    title: [['start_screen_3_0'], ['start_screen_3_1', pink]],
    description: 'start_screen_3_description',
  },
];

/** Shows Tavu's advantages, one per page. */
export function ClaimCarousel() {
  const {width, height, fontScale} = useWindowDimensions();
  const [active, setActive] = useState(0);
  const isSmall = width < 360 * fontScale || height < 640 * fontScale;

  return (
    <View style={{width}}>
      <ScrollView
        decelerationRate="fast"
        horizontal
        onScroll={({nativeEvent}) => setActive(Math.round(nativeEvent.contentOffset.x / width))}
        pagingEnabled
        scrollEventThrottle={32}
        showsHorizontalScrollIndicator={false}
        tabIndex={0}
      >
        {CLAIMS.map(claim => (
          <View key={claim.description} style={[styles.slide, {width}]}>
            <Text style={[styles.title, isSmall && styles.smallTitle]}>
              {claim.title.map(([key, color]) => (
                <Text key={key} style={color ? {color} : undefined}>
                  {translate(key)}
                </Text>
              ))}
            </Text>
            <Text style={styles.description}>{translate(claim.description)}</Text>
          </View>
        ))}
      </ScrollView>
      <PageDots
        activeColor={green}
        activePage={active}
        color={customColors.white}
        count={CLAIMS.length}
        style={styles.dots}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  slide: {justifyContent: 'center', alignItems: 'center', paddingHorizontal: spacing.spacing4x},
  title: {
    ...secondaryFont.medium,
    maxWidth: 480,
    fontSize: 38,
    lineHeight: 46,
    textAlign: 'center',
    color: customColors.white,
  },
  smallTitle: {fontSize: 30, lineHeight: 36},
  description: {
    ...textStyles.label,
    maxWidth: 400,
    marginTop: spacing.spacing2x,
    textAlign: 'center',
    color: customColors.white,
  },
  dots: {gap: spacing.spacing2x, marginVertical: spacing.spacing2x},
});
