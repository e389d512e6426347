import {BackHandler} from 'react-native';

export const hardwareBackButton = {
  subscribe(onPress: () => boolean): () => void {
    const subscription = BackHandler.addEventListener('hardwareBackPress', onPress);
    return () => subscription.remove();
  },
};
