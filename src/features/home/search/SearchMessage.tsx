import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {textStyles} from '#/components/text/textStyles';
import {spacing} from '#/theme/theme';

type SearchMessageProps = {title: string; children: ReactNode};

/** Says why there is nothing to choose from. */
export function SearchMessage({title, children}: SearchMessageProps) {
  return (
    <View role="alert" style={styles.message}>
      <Text numberOfLines={3} style={styles.title}>
        {title}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  message: {
    alignItems: 'center',
    gap: spacing.spacing1x,
    paddingTop: spacing.spacing3x,
    paddingHorizontal: spacing.spacing2x,
  },
  title: {...textStyles.heading, fontSize: 19, textAlign: 'center'},
});
