import {useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Picture, type PictureProps} from '#/platform/Picture';
import {customColors} from '#/theme/theme';

type RemoteImageProps = {
  /** The image's address. Without one the box stays grey. */
  uri?: string | null;
  /** Must give the box its size, so that nothing jumps when the image arrives. */
  style: StyleProp<ViewStyle>;
  priority?: PictureProps['priority'];
};

export function RemoteImage({uri, style, priority}: RemoteImageProps) {
  const [loadedUri, setLoadedUri] = useState<string>();
  return (
    <View style={[styles.box, (!uri || loadedUri !== uri) && styles.empty, style]}>
      {!!uri && <Picture address={uri} onLoad={() => setLoadedUri(uri)} priority={priority} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {overflow: 'hidden'},
  empty: {backgroundColor: customColors.tavuLightGray},
});
