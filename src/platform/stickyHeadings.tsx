import {
  type CellRendererProps,
  ScrollView,
  type ScrollViewProps,
  View,
  type ViewStyle,
} from 'react-native';

/**
 * Properties for a `SectionList` that keep the heading of the current section visible. In a browser, the
 * list's own sticky headings would make it render the wrong rows.
 */
export const stickyHeadings = {
  CellRendererComponent: ({cellKey, style, ...cell}: CellRendererProps<unknown>) => (
    <View {...cell} style={[style, cellKey.endsWith(':header') && stickyStyle]} />
  ),
  renderScrollComponent: (list: ScrollViewProps) => (
    <ScrollView {...list} stickyHeaderIndices={undefined} />
  ),
};

const stickyStyle = {position: 'sticky', top: 0, zIndex: 1} as unknown as ViewStyle;
