import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

/** Places a badge over the lower right corner of its parent. */
export function CornerBadge({children}: {children: ReactNode}) {
  return <View style={styles.corner}>{children}</View>;
}

const styles = StyleSheet.create({
  corner: {position: 'absolute', right: '-6%', bottom: '-6%'},
});
