import type {ReactNode} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';
import {colors, spacing} from '#/theme/theme';

/** The page for the rows of a menu. */
export function MenuScreen({children}: {children: ReactNode}) {
  return (
    <SafeAreaView edges={['bottom', 'left', 'right']} style={styles.screen}>
      <ScrollView contentContainerStyle={styles.rows}>{children}</ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: colors.background},
  rows: {paddingVertical: spacing.spacing1x, paddingHorizontal: spacing.gutter},
});
