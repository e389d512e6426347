import {useEffect, useState} from 'react';
import {ActivityIndicator, StyleSheet} from 'react-native';
import {colors, spacing} from '#/theme/theme';

const PATIENCE_MS = 400;

/** Tells that something takes its time. Most answers are there before it would show. */
export function LateSpinner() {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsShown(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    isShown && <ActivityIndicator color={colors.primary} size="large" style={styles.spinner} />
  );
}

const styles = StyleSheet.create({spinner: {marginTop: spacing.spacing6x}});
