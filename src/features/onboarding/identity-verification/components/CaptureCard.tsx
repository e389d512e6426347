import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {textStyles} from '#/components/text/textStyles';
import {spacing} from '#/theme/theme';

type CaptureCardProps = {
  drawing: ReactNode;
  title: string;
  /** Tips for a good picture, separated by semicolons. */
  advice: string;
};

/** Describes a picture or video that the user will have to take. */
export function CaptureCard({drawing, title, advice}: CaptureCardProps) {
  return (
    <ElevatedContainer customStyles={styles.card}>
      {drawing}
      <View style={styles.texts}>
        <Text style={textStyles.title}>{title}</Text>
        {advice.split(';').map(item => (
          <View key={item} style={styles.item}>
            <Text aria-hidden style={textStyles.body}>
              •
            </Text>
            <Text style={[textStyles.body, styles.itemText]}>{item.trim()}</Text>
          </View>
        ))}
      </View>
    </ElevatedContainer>
  );
}

const styles = StyleSheet.create({
  card: {flexDirection: 'row', alignItems: 'center', gap: spacing.spacing2x},
  texts: {flex: 1, gap: spacing.spacingHalfx},
  item: {flexDirection: 'row', gap: spacing.spacing1x},
  itemText: {flex: 1},
});
