import type {Icon} from '#/api/types/home';
import {IdentIconStandalone} from '#/components/cards/IdentIconStandalone';

export function BillerIcon({thumbnail}: {thumbnail: Icon}) {
  return (
    <IdentIconStandalone
      backgroundColorHex={thumbnail.backgroundColorHex ?? undefined}
      imageUrl={thumbnail.imageUrl}
    />
  );
}
