import {Image, type ImageSourcePropType, StyleSheet, Text, View} from 'react-native';
import {textStyles} from '#/components/text/textStyles';
import {customColors, sizes, spacing} from '#/theme/theme';
import {RemoteImage} from './RemoteImage';

type IdentIconStandaloneProps = {
  imageUrl?: string;
  /** An image bundled with the app. Takes precedence over `imageUrl`. */
  imageSrc?: ImageSourcePropType;
  /** A text that is shown if there is no image. */
  label?: string;
  backgroundColorHex?: string;
  foregroundColorHex?: string;
  fontSize?: number;
  imageSize?: number;
};

export function IdentIconStandalone({
  imageUrl,
  imageSrc,
  label,
  backgroundColorHex,
  foregroundColorHex,
  fontSize = 24,
  imageSize = sizes.smallThumbnailSize,
}: IdentIconStandaloneProps) {
  const box = [
    styles.box,
    {width: imageSize, height: imageSize, backgroundColor: backgroundColorHex},
  ];
  if (imageSrc) {
    return (
      <View style={box}>
        <Image source={imageSrc} style={StyleSheet.absoluteFill} />
      </View>
    );
  }
  if (imageUrl) {
    return <RemoteImage style={box} uri={imageUrl} />;
  }
  return (
    <View style={box}>
      <Text style={[textStyles.figure, {color: foregroundColorHex, fontSize}]}>{label}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: spacing.spacing1x,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: customColors.lightGray,
  },
});
