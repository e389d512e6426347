import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {BillerProductToRemind} from '#/api/types/billPay';
import {CornerBadge} from '#/components/badges/CornerBadge';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {Grid} from '#/components/cards/Grid';
import {GridItem} from '#/components/cards/GridItem';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {RoundIcon} from '#/svg/RoundIcon';
import {customColors, sizes, spacing} from '#/theme/theme';
import {BillerIcon} from '../../components/BillerIcon';
import {openAvailableBillers} from '../openBill';

type TileProps = {
  title: string;
  /** Text that screen readers read after the title. */
  detail?: string;
  onPress: () => void;
  children: ReactNode;
};

function Tile({title, detail, onPress, children}: TileProps) {
  return (
    <GridItem splits="25%">
      <MultiplatformPressable
        accessibilityLabel={detail ? `${title}, ${detail}` : title}
        onPress={onPress}
        style={styles.tile}
      >
        {children}
        <Text numberOfLines={2} style={styles.title}>
          {title}
        </Text>
      </MultiplatformPressable>
    </GridItem>
  );
}

type ReminderGridProps = {
  reminders: BillerProductToRemind[];
  onPress: (reminder: BillerProductToRemind) => void;
};

/** A button that adds a biller, followed by the saved billers. */
export function ReminderGrid({reminders, onPress}: ReminderGridProps) {
  return (
    <Grid>
      <Tile onPress={openAvailableBillers} title={translate('bill_pay_add_button')}>
        <RoundIcon
          color={customColors.tavuBackgroundBlue}
          iconColor={readableBlue}
          name="plus"
          size={sizes.smallThumbnailSize}
        />
      </Tile>
      {reminders.map(reminder => (
        <Tile
          detail={reminder.accountId}
          key={reminder.uuid}
          onPress={() => onPress(reminder)}
          title={reminder.billerProduct.title}
        >
          <View>
            <BillerIcon thumbnail={reminder.billerProduct.thumbnail} />
            <CornerBadge>
              <RoundIcon color={readableBlue} name="pencil" size={20} />
            </CornerBadge>
          </View>
        </Tile>
      ))}
    </Grid>
  );
}

const styles = StyleSheet.create({
  tile: {alignItems: 'center', gap: spacing.spacingHalfx},
  title: {...textStyles.caption, lineHeight: 16, textAlign: 'center'},
});
