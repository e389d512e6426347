import {createContext, type ReactNode, useContext, useEffect, useState} from 'react';
import {StyleSheet, Text} from 'react-native';
import {translate} from '#/localisation/i18n';
import {useAnnouncement} from '#/platform/announcement';

/** Longer than most requests take, so that a form doesn't flash grey each time it is sent. */
const GREY_DELAY_MS = 500;

const IsLocked = createContext(false);
const IsGrey = createContext(false);

/**
 * Locks the fields and buttons inside it. Forms do this while a request with the user's input is in flight, so
 * that they keep showing what was sent. If the request takes longer, the form also turns grey, and screen
 * readers announce that it is loading.
 */
export function FormLock({isLocked, children}: {isLocked: boolean; children: ReactNode}) {
  const [isSlow, setIsSlow] = useState(false);
  const isGrey = isLocked && isSlow;
  useEffect(() => {
    if (isLocked) {
      const timer = setTimeout(() => setIsSlow(true), GREY_DELAY_MS);
      return () => {
        clearTimeout(timer);
        setIsSlow(false);
      };
    }
  }, [isLocked]);
  const text = isGrey && translate('ui_loading');
  const announcement = useAnnouncement(text, 'status');
  return (
    <IsLocked value={isLocked}>
      <IsGrey value={isGrey}>{children}</IsGrey>
      {text && (
        <Text {...announcement} style={styles.announced}>
          {text}
        </Text>
      )}
    </IsLocked>
  );
}

/** Returns whether the surrounding form is locked, and whether it already looks locked. */
export const useFormLock = () => ({isLocked: useContext(IsLocked), isGrey: useContext(IsGrey)});

const styles = StyleSheet.create({
  announced: {position: 'absolute', opacity: 0, pointerEvents: 'none'},
});
