import {BackHandler} from 'react-native';

export const hardwareBackButton = {
  subscribe(goBack: () => boolean): () => void {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      goBack();
      return true;
    });
    return () => subscription.remove();
  },
};
