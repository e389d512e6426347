import type {MaskedValue} from '#/api/types/useEverywhere';
import {VirtualCardVisualItem} from '#/components/virtual-card/VirtualCardVisualItem';

type CardDetailsWithCopyToClipboardProps = {
  title: string;
  valueWithMask: MaskedValue;
  isLocked: boolean;
};

/** A value on the card, such as its number. The user can copy it without revealing it. */
export const CardDetailsWithCopyToClipboard = ({
  title,
  valueWithMask: {mask, value},
  isLocked,
}: CardDetailsWithCopyToClipboardProps) => (
  <VirtualCardVisualItem
    body={value}
    isLocked={isLocked}
    isRevealedByCopying={false}
    mask={mask}
    title={title}
  />
);
