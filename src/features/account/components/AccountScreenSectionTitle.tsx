import {StyleSheet, Text} from 'react-native';
import {textStyles} from '#/components/text/textStyles';

export function AccountScreenSectionTitle({title}: {title: string}) {
  return (
    <Text aria-level={2} role="heading" style={styles.title}>
      {title}
    </Text>
  );
}

const styles = StyleSheet.create({title: {...textStyles.heading, flexShrink: 1}});
