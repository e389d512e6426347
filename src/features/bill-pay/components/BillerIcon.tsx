import type {Icon} from '#/api/types/home';
import {IdentIconStandalone} from '#/components/cards/IdentIconStandalone';

type BillerIconProps = {thumbnail: Icon; size?: number};

export function BillerIcon({thumbnail, size}: BillerIconProps) {
  return (
    <IdentIconStandalone
      backgroundColorHex={thumbnail.backgroundColorHex ?? undefined}
      imageSize={size}
      imageUrl={thumbnail.imageUrl}
    />
  );
}
