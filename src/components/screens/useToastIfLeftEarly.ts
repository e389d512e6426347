import {useFocusEffect, useNavigation} from '@react-navigation/native';
import {useCallback, useEffect, useEffectEvent, useRef} from 'react';
import {showSuccessToast} from '#/core/toasts';

const READING_MS = 1000;

/**
 * For success screens. If the user leaves within a second, they may believe that they cancelled in time, so a
 * toast repeats the message. Without a `title`, there is no toast.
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
  const showIfUnread = useEffectEvent(() => {
    if (title && !isRead.current) {
      showSuccessToast({title, text});
    }
  });
  useEffect(() => navigation.addListener('beforeRemove', () => showIfUnread()), [navigation]);
}
