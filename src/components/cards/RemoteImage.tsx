import {Image, type ImageProps} from 'expo-image';
import {useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {FadingPlaceholder} from '#/components/messages/FadingPlaceholder';
import {customColors} from '#/theme/theme';

type RemoteImageProps = {
  /** The image's address. Without one the box stays grey. */
  uri?: string | null;
  /** Must give the box its size, so that nothing jumps when the image arrives. */
  style: StyleProp<ViewStyle>;
  contentFit?: ImageProps['contentFit'];
  priority?: ImageProps['priority'];
  /** What the image tells. Without it, it is an ornament and not read aloud. */
  accessibilityLabel?: string;
};

export function RemoteImage({
  uri,
  style,
  contentFit = 'cover',
  priority,
  accessibilityLabel = '',
}: RemoteImageProps) {
  const [settled, setSettled] = useState<{uri: string; hasLoaded: boolean}>();
  const isSettled = !uri || settled?.uri === uri;
  const hasLoaded = isSettled && settled?.hasLoaded;
  return (
    <View style={[styles.box, !hasLoaded && styles.empty, style]}>
      {!isSettled && <FadingPlaceholder style={StyleSheet.absoluteFill} />}
      {!!uri && (
        <Image
          accessibilityLabel={accessibilityLabel}
          accessible={!!accessibilityLabel}
          contentFit={contentFit}
          onError={() => setSettled({uri, hasLoaded: false})}
          onLoad={() => setSettled({uri, hasLoaded: true})}
          priority={priority}
          source={uri}
          style={StyleSheet.absoluteFill}
          transition={200}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {overflow: 'hidden'},
  empty: {backgroundColor: customColors.tavuLightGray},
});
