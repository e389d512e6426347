import {translate} from '#/localisation/i18n';
import {openAddress} from '#/platform/openAddress';
import {settings} from '#/platform/settings';
import {showAlert} from '#/platform/showAlert';

const whatsAppSupportLink = (message = ''): string =>
  `whatsapp://send?text=${encodeURIComponent(message)}&phone=${settings.supportWhatsAppNumber}`;

const emailSupportLink = (message = ''): string =>
  `mailto:${settings.supportEmailAddress}?body=${encodeURIComponent(message)}`;

/** Opens a WhatsApp chat with the support team or, if that fails, an e-mail to them. */
export async function sendWhatsAppMessageOrEmail(message?: string): Promise<void> {
  try {
    await openAddress(whatsAppSupportLink(message)).catch(() =>
      openAddress(emailSupportLink(message)),
    );
  } catch {
    showAlert({title: translate('ui_unable_to_launch_help')});
  }
}
