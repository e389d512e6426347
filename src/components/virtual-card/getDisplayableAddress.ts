import type {CardAddress} from '#/api/types/inStore';
import {settings} from '#/platform/settings';

/** Returns the billing address of a card in one line. */
export function getDisplayableAddress(address?: CardAddress | null): string {
  const lines = [address?.line1, address?.line2, address?.line3].filter(Boolean);
  return lines.join(' ') || settings.billingAddress;
}
