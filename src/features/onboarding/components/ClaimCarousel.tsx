import {useRef, useState} from 'react';
import {Pressable, ScrollView, StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {type TranslationKey, translate} from '#/localisation/i18n';
import {customColors, fonts, secondaryFont, spacing} from '#/theme/theme';

const green = customColors.tavuGreen;
/** A tint of `alternativeSecondary`, which itself can't be read on the blue. */
const pink = '#FFCDF0';

interface Claim {
  /** The pieces of the title, which run together, each with its colour. */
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

const titleOf = ({title}: Claim) => title.map(([key]) => translate(key)).join('');

/** What Tavu is for, one claim at a time. */
export function ClaimCarousel() {
  const {width, height} = useWindowDimensions();
  const [active, setActive] = useState(0);
  const slides = useRef<ScrollView>(null);
  const isSmall = width < 360 || height < 640;

  return (
    <View style={{width}}>
      <ScrollView
        decelerationRate="fast"
        horizontal
        onScroll={({nativeEvent}) => setActive(Math.round(nativeEvent.contentOffset.x / width))}
        pagingEnabled
        ref={slides}
        scrollEventThrottle={32}
        showsHorizontalScrollIndicator={false}
      >
        {CLAIMS.map(claim => (
          <View key={claim.description} style={[styles.slide, {width}]}>
            <Text role="heading" style={[styles.title, isSmall && styles.smallTitle]}>
              {claim.title.map(([key, color]) => (
                <Text key={key} style={color ? {color} : undefined}>
                  {translate(key)}
                </Text>
              ))}
            </Text>
            <Text style={[styles.description, isSmall && styles.smallDescription]}>
              {translate(claim.description)}
            </Text>
          </View>
        ))}
      </ScrollView>
      <View style={styles.dots}>
        {CLAIMS.map((claim, index) => (
          <Pressable
            accessibilityLabel={titleOf(claim)}
            accessibilityRole="button"
            aria-selected={index === active}
            key={claim.description}
            onPress={() => slides.current?.scrollTo({x: index * width})}
            style={styles.dotArea}
          >
            <View style={[styles.dot, index === active && styles.activeDot]} />
          </Pressable>
        ))}
      </View>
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
    ...fonts.regular,
    maxWidth: 400,
    fontSize: 18,
    lineHeight: 25,
    marginTop: spacing.spacing2x,
    textAlign: 'center',
    color: customColors.white,
  },
  smallDescription: {fontSize: 16, lineHeight: 22, marginTop: spacing.spacing1x},
  dots: {flexDirection: 'row', justifyContent: 'center'},
  dotArea: {width: 24, height: 44, alignItems: 'center', justifyContent: 'center'},
  dot: {width: 8, height: 8, borderRadius: 4, backgroundColor: customColors.white},
  activeDot: {backgroundColor: green},
});
