import {useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Picture, type PictureProps} from '#/platform/Picture';
import {customColors} from '#/theme/theme';

type RemoteImageProps = {
  /** The URL of the image. Without a URL, the component shows a grey box. */
  uri?: string | null;
  /** Must set the width and height, to avoid a layout shift when the image has loaded. */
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
