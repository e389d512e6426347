import {useState} from 'react';
import {TextButton} from '#/components/buttons/TextButton';
import {InfoSheet} from '#/components/sheets/InfoSheet';
import {translate} from '#/localisation/i18n';
import {IdentityIllustration} from '#/svg/illustrations/IdentityIllustration';

/** A button that opens an explanation of where to find the CURP. */
export function IneModalView() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <TextButton onPress={() => setIsOpen(true)} text={translate('account_recovery_no_curp')} />
      <InfoSheet
        buttonText={translate('ui_done')}
        description={translate('account_recovery_curp_modal_body')}
        illustration={<IdentityIllustration height={128} width={160} />}
        isVisible={isOpen}
        onClose={() => setIsOpen(false)}
        title={translate('account_recovery_curp_modal_title')}
      />
    </>
  );
}
