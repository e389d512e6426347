/*
 * Renders TagDollarBadge with the marketplace look switched on.
 */
import {TagDollarBadge} from './TagDollarBadge';

export function TagDollarBadgeV2({text}: {text: string}) {
  return <TagDollarBadge isMarketplace text={text} />;
}
