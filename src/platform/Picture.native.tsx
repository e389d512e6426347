import {Image} from 'expo-image';
import {StyleSheet} from 'react-native';
import type {PictureProps} from './Picture';

export const Picture = ({address, onLoad, priority}: PictureProps) => (
  <Image
    onLoad={onLoad}
    priority={priority}
    source={address}
    style={StyleSheet.absoluteFill}
    transition={200}
  />
);
