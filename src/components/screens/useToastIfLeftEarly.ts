import {useFocusEffect, useNavigation} from '@react-navigation/native';
import {useCallback, useEffect, useEffectEvent, useRef} from 'react';
import {showSuccessToast} from '#/core/toasts';

const READING_MS = 1000;

/**
 * For a screen that says that something is done. Who goes back in the moment in which it opens believes
 * that they got out in time: they are told in a toast. Without a title there is nothing to tell.
 */
export function useToastIfLeftEarly(title?: string, text?: string) {
  const navigation = useNavigation();
  const isRead = useRef(false);
  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(() => {
        isRead.current = true;
      }, READING_MS);
      return () => clearTimeout(timer);
    }, []),
  );
  const tell = useEffectEvent(() => {
    if (title && !isRead.current) {
      showSuccessToast({title, text});
    }
  });
  useEffect(() => navigation.addListener('beforeRemove', () => tell()), [navigation]);
}
