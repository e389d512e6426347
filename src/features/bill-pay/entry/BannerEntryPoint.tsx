import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';
import {FadingPlaceholder} from '#/components/messages/FadingPlaceholder';
import {CardSectionDivider} from '#/components/products/CardSectionDivider';
import {SectionHeader} from '#/components/products/SectionHeader';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';
import {openHub} from '../hub/openBill';
import {isBillPayHubActive} from '../hub/selectors';
import {BillPayHubGrid} from './BillPayHubGrid';
import {BANNER_HEIGHT, MediumBanner} from './MediumBanner';
import {useHomeBills} from './useHomeBills';

type BannerEntryPointProps = {sectionTitle: string; isLastSection: boolean};

function BillsSection({sectionTitle, isLastSection}: BannerEntryPointProps) {
  const {due, isFetching} = useHomeBills();
  const hasBills = due.length > 0;
  const title = sectionTitle && hasBills ? translate('bill_pay_hub_tab_title') : sectionTitle;
  const renderBody = () => {
    if (hasBills) {
      return <BillPayHubGrid due={due} />;
    }
    return isFetching ? <FadingPlaceholder style={styles.placeholder} /> : <MediumBanner />;
  };
  return (
    <View>
      <SectionHeader
        link={{
          buttonText: translate('bill_pay_hub_second_cta'),
          onClick: openHub,
        }}
        title={title}
      />
      <View style={styles.body}>{renderBody()}</View>
      {!isLastSection && <CardSectionDivider />}
    </View>
  );
}

/** The home screen's section for bills. Shows the bills that are due, and opens the bill-pay hub. */
export function BannerEntryPoint(props: BannerEntryPointProps) {
  return useSelector(isBillPayHubActive) && <BillsSection {...props} />;
}

const styles = StyleSheet.create({
  // As high as the placeholder, so that the layout doesn't shift when a single row of bills has loaded.
  body: {minHeight: BANNER_HEIGHT},
  placeholder: {
    height: BANNER_HEIGHT,
    marginHorizontal: spacing.homeScreenPadding,
    borderRadius: spacing.spacing1x,
  },
});
