import {StyleSheet} from 'react-native';
import {CompressedElevatedContainer} from '#/components/cards/CompressedElevatedContainer';
import {FadingPlaceholder} from '#/components/messages/FadingPlaceholder';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';
import {DeepLinkAppSection} from './DeepLinkAppSection';

type OnlineAppSectionProps = {
  isLoading: boolean;
  /** Whether the merchant has its own app. */
  showDeepLink: boolean;
  name: string;
  emitAppOnlyClicked: () => void;
};

/** Explains how to buy from a merchant online. */
export function OnlineAppSection({
  isLoading,
  showDeepLink,
  name,
  emitAppOnlyClicked,
}: OnlineAppSectionProps) {
  if (isLoading) {
    return <FadingPlaceholder style={styles.placeholder} />;
  }
  return showDeepLink ? (
    <DeepLinkAppSection emitAppOnlyClicked={emitAppOnlyClicked} merchantName={name} />
  ) : (
    <CompressedElevatedContainer
      firstRowSubtitle={translate('ott_education_step_1_sub_title')}
      firstRowTitle={translate('ott_education_step_1_title')}
      headerString={translate('ott_education')}
      secondRowSubtitle={translate('ott_education_step_2_sub_title')}
      secondRowTitle={translate('ott_education_step_2_title')}
      thirdRowSubtitle={translate('ott_education_step_3_sub_title')}
      thirdRowTitle={translate('ott_education_step_3_title')}
    />
  );
}

const styles = StyleSheet.create({
  placeholder: {height: 280, borderRadius: spacing.spacing1x},
});
