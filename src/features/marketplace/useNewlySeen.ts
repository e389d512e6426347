import {useRef, useState} from 'react';
import type {ViewabilityConfig, ViewToken} from 'react-native';

type Seen<Item> = ViewToken<Item>[];

/**
 * Returns props for a list that call `onSeen` when items come into view. The props never change, because
 * `FlatList` doesn't accept a new handler or new settings.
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
