import {FlatButtonLarge} from '#/components/buttons/FlatButtonLarge';
import {translate} from '#/localisation/i18n';
import type {CopiedDetail} from './useCopiedDetail';

type CopyClabeButtonProps = {clabe: string; clipboard: CopiedDetail};

export function CopyClabeButton({clabe, clipboard: {copiedText, copy}}: CopyClabeButtonProps) {
  const text = copiedText === clabe ? 'repayment_clabe_copy_copied' : 'repayment_clabe_copy';
  return <FlatButtonLarge onPress={() => copy('clabe', clabe)} text={translate(text)} />;
}
