import {useState} from 'react';
import type {ReferralLinkInfo} from '#/api/types/referrals';
import {ActionButtons} from '#/components/buttons/ActionButtons';
import {FlatButton} from '#/components/buttons/FlatButton';
import {BottomSheet} from '#/components/sheets/BottomSheet';
import {showSuccessToast} from '#/core/toasts';
import {translate} from '#/localisation/i18n';
import {copyText} from '#/platform/copyText';
import {canShareText, shareText} from '#/platform/shareText';
import {TitledContainer} from '../components/TitledContainer';
import {QrCode} from './QrCode';

/** Returns the text of an invitation. It is always in Spanish, because that is what the friends speak. */
const writeInvitation = (link: string) =>
  `¡Hola! Te invito a unirte a Tavu: compra hoy y paga por quincenas.\n¡Descárgala ya! ${link}`;

/** Shares the invitation, or copies it if the device can't share texts. */
async function share(link: string) {
  if (canShareText()) {
    await shareText(link, writeInvitation(link));
  } else {
    await copyText(writeInvitation(link));
    showSuccessToast({title: translate('referral_link_copied')});
  }
}

/** The user's own link, to send or to show as a QR code. */
export function ReferralLinkSection({linkInfo}: {linkInfo: ReferralLinkInfo}) {
  const {link, referralsInfo} = linkInfo;
  const [isCodeShown, setIsCodeShown] = useState(false);
  const hideCode = () => setIsCodeShown(false);
  return (
    <TitledContainer
      cta={() => setIsCodeShown(true)}
      ctaLabel={referralsInfo.cardSeeQrLabel}
      title={referralsInfo.cardTitle}
    >
      <FlatButton
        icon="share"
        onPress={() => share(link).catch(() => {})}
        text={referralsInfo.cardCtaLabel}
      />
      <BottomSheet
        canPressBackdrop={false}
        isVisible={isCodeShown}
        onCancel={hideCode}
        title={referralsInfo.qrTitle}
      >
        <QrCode accessibilityLabel={referralsInfo.qrTitle} text={link} />
        <ActionButtons onPress={hideCode} text={translate('ui_close')} />
      </BottomSheet>
    </TitledContainer>
  );
}
