import type {MaskedValue} from '#/api/types/useEverywhere';
import {VirtualCardVisualItem} from '#/features/in-store/cards/VirtualCardVisualItem';

type CardDetailsWithCopyToClipboardProps = {title: string; valueWithMask: MaskedValue};

/** A value on the face of the card. It can be copied without being uncovered. */
export const CardDetailsWithCopyToClipboard = ({
  title,
  valueWithMask: {mask, value},
}: CardDetailsWithCopyToClipboardProps) => (
  <VirtualCardVisualItem body={value} isUncoveredByCopying={false} mask={mask} title={title} />
);
