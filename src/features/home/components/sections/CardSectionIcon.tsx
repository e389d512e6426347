import {StyleSheet, View} from 'react-native';
import type {Icon} from '#/api/types/home';
import {CardIcon} from '#/components/cards/CardIcon';
import {spacing} from '#/theme/theme';

/** An icon in the lower left quarter of a card that also has a picture. */
export function CardSectionIcon({icon}: {icon: Icon}) {
  return (
    <View style={styles.quarter}>
      <CardIcon
        containerStyle={[styles.tile, {backgroundColor: icon.backgroundColorHex ?? undefined}]}
        icon={icon.imageUrl}
        imageStyle={styles.icon}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  quarter: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    width: '50%',
    height: '50%',
    alignItems: 'center',
    justifyContent: 'center',
  },
  tile: {
    width: '70%',
    height: '70%',
    borderRadius: spacing.spacing1x,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.3)',
  },
  icon: {width: '100%', height: '100%', borderRadius: spacing.spacing1x},
});
