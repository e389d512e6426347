import {useFocusEffect, useNavigation} from '@react-navigation/native';
import {useCallback, useEffect, useEffectEvent, useRef} from 'react';
import {showSuccessToast} from '#/core/toasts';

const READING_MS = 1000;

/**
 * Repeats the message of a success screen in a toast if the user leaves the screen within a second. Otherwise
 * the user may believe that the operation was cancelled. Without a `title`, there is no toast.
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
      // The line breaks are for the large, centred title of the screen.
      showSuccessToast({title: title.replaceAll('\n', ' '), text});
    }
  });
  useEffect(() => navigation.addListener('beforeRemove', () => showIfUnread()), [navigation]);
}
