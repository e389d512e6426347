import type {ReactNode} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {SafeScreen} from '#/components/screens/SafeScreen';
import {spacing} from '#/theme/theme';

export function MenuScreen({children}: {children: ReactNode}) {
  return (
    <SafeScreen>
      <ScrollView contentContainerStyle={styles.rows}>{children}</ScrollView>
    </SafeScreen>
  );
}

const styles = StyleSheet.create({
  rows: {paddingVertical: spacing.spacing1x, paddingHorizontal: spacing.gutter},
});
