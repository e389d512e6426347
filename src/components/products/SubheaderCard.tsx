import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {FadingPlaceholder} from '#/components/messages/FadingPlaceholder';
import {readableBlue} from '#/components/text/readableColor';
import {Icon, type IconName} from '#/svg/Icon';
import {spacing} from '#/theme/theme';

type SubheaderCardProps = {icon: IconName; panelColor: string; children: ReactNode};

/** A card with an icon on a coloured panel at the left. */
export function SubheaderCard({icon, panelColor, children}: SubheaderCardProps) {
  return (
    <ElevatedContainer customStyles={styles.card}>
      <View style={[styles.panel, {backgroundColor: panelColor}]}>
        <Icon color={readableBlue} name={icon} size={28} />
      </View>
      <View style={styles.content}>{children}</View>
    </ElevatedContainer>
  );
}

/** Reserves the space for a `SubheaderCard` that is still loading. */
export const SubheaderCardPlaceholder = () => <FadingPlaceholder style={styles.placeholder} />;

const styles = StyleSheet.create({
  placeholder: {height: spacing.spacing11x, borderRadius: spacing.spacing1x},
  card: {minHeight: spacing.spacing11x, padding: 0, flexDirection: 'row'},
  panel: {
    width: spacing.spacing9x,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: spacing.spacing1x,
    borderBottomLeftRadius: spacing.spacing1x,
  },
  content: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    gap: spacing.spacing1x,
    padding: spacing.spacingOneAndHalfx,
  },
});
