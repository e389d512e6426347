import type {MerchantDetails} from '#/api/types/inStore';
import {ActionButtons} from '#/components/buttons/ActionButtons';
import {ScreenFooter} from '#/components/screens/ScreenFooter';
import {GoogleWallet, type GoogleWalletProps} from '#/components/virtual-card/GoogleWallet';
import {type EmitEvent, openWallet} from '#/components/virtual-card/openWallet';
import {navigate, navigateBack} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {devicePlatformIs} from '#/platform/devicePlatformIs';
import {openAddress} from '#/platform/openAddress';
import {openInApp} from '#/platform/openInApp';
import {findMerchantApp} from './merchantApps';

type WalletSectionProps = Required<GoogleWalletProps>;

type AppCtaSectionProps = WalletSectionProps & {
  merchantDetails: MerchantDetails | null;
  /** The link to the merchant's app, used if `merchantDetails` contains none. */
  deepLinkUrl?: string | null;
  inStore: boolean;
};

/** The buttons below a one-time card. The main button opens the merchant's app or the phone's wallet. */
export function AppCtaSection({
  merchantDetails,
  deepLinkUrl,
  inStore,
  ...wallet
}: AppCtaSectionProps) {
  const {merchantName, emitEventAnalytics} = wallet;
  if (inStore && devicePlatformIs('android')) {
    return <WalletSection {...wallet} />;
  }
  const address = merchantDetails?.deepLinkUrl || deepLinkUrl;
  // In a physical shop, there is nothing to open unless the merchant has an app.
  const hasNextStep = !inStore || Boolean(address);
  const goOn = () => goToMerchant(merchantName, address, emitEventAnalytics);
  return (
    <ScreenFooter>
      <ActionButtons
        onPress={hasNextStep ? goOn : undefined}
        onSecondPress={() => navigate({routeName: 'VirtualCardsEducation'})}
        secondText={translate('interstitial_screen_learn_more')}
        text={
          address
            ? translate('ott_app_purchase', {merchantName})
            : translate('ott_force_checkout_cta')
        }
      />
    </ScreenFooter>
  );
}

function WalletSection({emitEventAnalytics, ...sheet}: WalletSectionProps) {
  const {hasCard, merchantName, setClicked, setShowModal} = sheet;
  async function payWithWallet() {
    emitEventAnalytics({name: 'PRE_AUTH_OTT_OPEN_WALLET', params: {merchantName}});
    setClicked(true);
    if (await openWallet(emitEventAnalytics)) {
      setShowModal(false);
    }
  }
  function addToWallet() {
    emitEventAnalytics({name: 'PRE_AUTH_OTT_ADD_TO_WALLET', params: {merchantName}});
    setShowModal(true);
  }
  return (
    <ScreenFooter>
      <ActionButtons
        onPress={hasCard ? payWithWallet : addToWallet}
        text={translate(hasCard ? 'use_in_google_wallet' : 'add_to_google_wallet')}
      />
      <GoogleWallet {...sheet} />
    </ScreenFooter>
  );
}

/**
 * Opens a merchant's link, if possible in the merchant's app. Without a link, returns to the previous screen.
 */
async function goToMerchant(
  merchantName: string,
  url: string | null | undefined,
  emitEventAnalytics: EmitEvent,
) {
  if (!url) {
    emitEventAnalytics({name: 'OTT_CHECKOUT_DEEPLINK_MISSING', params: {merchantName}});
    navigateBack();
    return;
  }
  const app = findMerchantApp(merchantName);
  if (!app) {
    const params = {merchantName, link: url};
    emitEventAnalytics({name: 'OTT_CHECKOUT_DEEPLINK_WEBSITE', params});
    await openAddress(url).catch(() => {});
    return;
  }
  const params = {merchantName, url};
  try {
    await openInApp(url, app);
    emitEventAnalytics({name: 'OTT_CHECKOUT_DEEPLINK_APP', params});
  } catch (error) {
    emitEventAnalytics({
      name: 'OTT_CHECKOUT_DEEPLINK_FAILURE',
      params: {...params, err: String(error)},
    });
    emitEventAnalytics({name: 'OTT_CHECKOUT_DEEPLINK_WEBSITE', params});
    await openAddress(url).catch(() => {});
  }
}
