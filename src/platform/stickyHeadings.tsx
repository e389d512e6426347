import {
  type CellRendererProps,
  ScrollView,
  type ScrollViewProps,
  View,
  type ViewStyle,
} from 'react-native';

/**
 * Keeps the heading of a section list in view, when spread into it. In a browser, the list's own way
 * hides from it how far down a heading is: it then draws the wrong rows, over and over.
 */
export const stickyHeadings = {
  CellRendererComponent: ({cellKey, style, ...cell}: CellRendererProps<unknown>) => (
    <View {...cell} style={[style, cellKey.endsWith(':header') && atTop]} />
  ),
  renderScrollComponent: (list: ScrollViewProps) => (
    <ScrollView {...list} stickyHeaderIndices={undefined} />
  ),
};

const atTop = {position: 'sticky', top: 0, zIndex: 1} as unknown as ViewStyle;
