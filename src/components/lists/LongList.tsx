import {memo, type ReactElement, type Ref} from 'react';
import {FlatList, type FlatListProps, SectionList, type SectionListProps} from 'react-native';
import {stickyHeadings} from '#/platform/stickyHeadings';

type RenderRow<Item> = (row: {item: Item; index: number}) => ReactElement | null;

type RowProps<Item> = {item: Item; index: number; render: RenderRow<Item>};

const renderRow = <Item,>({render, ...row}: RowProps<Item>) => render(row);

/** Memoised, because a `FlatList` re-renders all of its rows whenever it is scrolled. */
const Row = memo(renderRow) as typeof renderRow;

const batchOptions = {
  /** Rows stay rendered within five screen heights: the visible one, and two above and below it. */
  windowSize: 5,
  /** Rows are rendered in small batches, so that a slow phone can react to touches between them. */
  initialNumToRender: 5,
  maxToRenderPerBatch: 5,
};

type LongListProps<Item> = Omit<FlatListProps<Item>, 'renderItem'> & {
  renderItem: RenderRow<Item>;
  ref?: Ref<FlatList<Item>>;
};

/** A `FlatList` that scrolls smoothly with hundreds of rows. */
export const LongList = <Item,>({renderItem, ...list}: LongListProps<Item>) => (
  <FlatList
    {...batchOptions}
    {...list}
    renderItem={row => <Row index={row.index} item={row.item} render={renderItem} />}
  />
);

type LongSectionListProps<Item, Section> = Omit<SectionListProps<Item, Section>, 'renderItem'> & {
  renderItem: RenderRow<Item>;
};

/** A `SectionList` that scrolls smoothly with hundreds of rows. */
export const LongSectionList = <Item, Section>({
  renderItem,
  ...list
}: LongSectionListProps<Item, Section>) => (
  <SectionList
    {...batchOptions}
    {...(list.stickySectionHeadersEnabled && stickyHeadings)}
    {...list}
    renderItem={row => <Row index={row.index} item={row.item} render={renderItem} />}
  />
);
