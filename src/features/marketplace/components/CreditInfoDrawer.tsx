import {useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {FooterSpace} from '#/components/screens/ScreenFooter';
import {BottomSheet} from '#/components/sheets/BottomSheet';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {Icon} from '#/svg/Icon';
import {colors, customColors, shadows, spacing} from '#/theme/theme';
import {getCreditInfoDrawerShowed, saveCreditInfoDrawerShowed} from '../actions';

/**
 * A bar with the user's credit for the marketplace, and a sheet that explains this credit. If the credit
 * differs from the user's total credit, the sheet opens automatically once.
 */
export function CreditInfoDrawer() {
  const balance = useSelector(({bootstrap}: RootState) => bootstrap.payload?.creditBalance);
  const wasShown = useSelector(({marketplace}: RootState) => marketplace.creditInfoDrawerShowed);
  const [isOpen, setIsOpen] = useState(false);
  const dispatch = useDispatch();
  const credit = balance?.marketplace?.available?.displayValue;
  const totalCredit = balance?.total?.available?.displayValue;
  const isForShopOnly = Boolean(credit && totalCredit) && credit !== totalCredit;

  const openFirstTime = useEffectEvent(() => {
    if (isForShopOnly) {
      setIsOpen(true);
      dispatch(saveCreditInfoDrawerShowed(true));
    }
  });
  useEffect(() => {
    if (wasShown === null) {
      dispatch(getCreditInfoDrawerShowed());
    } else if (!wasShown) {
      openFirstTime();
    }
  }, [dispatch, wasShown]);

  return (
    <>
      <MultiplatformPressable
        accessibilityLabel={`${translate('payment_credit_available')} ${credit ?? ''}`}
        onPress={() => setIsOpen(true)}
        style={styles.bar}
      >
        <View style={styles.handle} />
        <View style={styles.line}>
          <Text style={styles.credit}>{credit}</Text>
          <Icon color={readableBlue} name="info" size={18} />
        </View>
      </MultiplatformPressable>
      <FooterSpace height={styles.bar.minHeight} />
      <BottomSheet
        isVisible={isOpen}
        onCancel={() => setIsOpen(false)}
        title={translate('marketplace_modal_title')}
      >
        <View style={styles.content}>
          <Text style={[textStyles.figure, styles.blue]}>{credit}</Text>
          <View style={styles.explanation}>
            {isForShopOnly && (
              <Text style={textStyles.body}>
                {translate('marketplace_modal_description_top', {amount: credit})}
              </Text>
            )}
            <Text style={textStyles.body}>{translate('marketplace_modal_description_bottom')}</Text>
          </View>
        </View>
      </BottomSheet>
    </>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    minHeight: 56,
    alignItems: 'center',
    gap: spacing.spacing1x,
    paddingTop: spacing.spacing1x,
    borderTopLeftRadius: spacing.spacing2x,
    borderTopRightRadius: spacing.spacing2x,
    backgroundColor: colors.surface,
    boxShadow: shadows.card,
  },
  handle: {width: 40, height: 4, borderRadius: 2, backgroundColor: customColors.lightGray},
  line: {flexDirection: 'row', alignItems: 'center', gap: spacing.spacing1x},
  credit: {...textStyles.value, color: readableBlue},
  content: {alignSelf: 'stretch', gap: spacing.spacing2x},
  blue: {color: readableBlue},
  explanation: {
    gap: spacing.spacing1x,
    padding: spacing.gutter,
    borderRadius: spacing.spacing1x,
    backgroundColor: customColors.tavuLightBlue1,
  },
});
