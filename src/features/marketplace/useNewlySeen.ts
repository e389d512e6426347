import {useRef, useState} from 'react';
import type {ViewabilityConfig, ViewToken} from 'react-native';

type Seen<Item> = ViewToken<Item>[];

/**
 * Has a list tell which of its items have just come into view. The list keeps the handler and the
 * settings that it was first drawn with.
 */
export function useNewlySeen<Item>(
  onSeen: (items: Seen<Item>) => void,
  settings: Pick<
    ViewabilityConfig,
    'itemVisiblePercentThreshold' | 'minimumViewTime' | 'waitForInteraction'
  >,
) {
  const handler = useRef(onSeen);
  handler.current = onSeen;
  const [listProps] = useState(() => ({
    viewabilityConfig: settings,
    onViewableItemsChanged({changed}: {changed: Seen<Item>}) {
      const seen = changed.filter(({isViewable}) => isViewable);
      if (seen.length > 0) {
        handler.current(seen);
      }
    },
  }));
  return listProps;
}
