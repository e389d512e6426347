import {useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Picture, type PictureProps} from '#/platform/Picture';
import {customColors} from '#/theme/theme';

type RemoteImageProps = {
  /** The URL of the image. Without it, the box stays grey. */
  uri?: string | null;
  /** Must set the size of the box, so that the image causes no layout shift when it has loaded. */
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
