import {memo, type ReactElement, type Ref} from 'react';
import {FlatList, type FlatListProps, SectionList, type SectionListProps} from 'react-native';
import {stickyHeadings} from '#/platform/stickyHeadings';

type RenderRow<Item> = (row: {item: Item; index: number}) => ReactElement | null;

type RowProps<Item> = {item: Item; index: number; render: RenderRow<Item>};

const drawRow = <Item,>({render, ...row}: RowProps<Item>) => render(row);

/** The system's lists ask for all of their rows whenever they are scrolled. Most haven't changed. */
const Row = memo(drawRow) as typeof drawRow;

const steps = {
  /** How many screens' worth of rows are kept, with the one in view in the middle. */
  windowSize: 5,
  /** So few rows at a time that a slow phone has drawn them before the next touch. */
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
    {...steps}
    {...list}
    renderItem={row => <Row index={row.index} item={row.item} render={renderItem} />}
  />
);

type LongSectionListProps<Item, Section> = Omit<SectionListProps<Item, Section>, 'renderItem'> & {
  renderItem: RenderRow<Item>;
};

/** The same in sections. */
export const LongSectionList = <Item, Section>({
  renderItem,
  ...list
}: LongSectionListProps<Item, Section>) => (
  <SectionList
    {...steps}
    {...(list.stickySectionHeadersEnabled && stickyHeadings)}
    {...list}
    renderItem={row => <Row index={row.index} item={row.item} render={renderItem} />}
  />
);
