import {
  type CellRendererProps,
  ScrollView,
  type ScrollViewProps,
  View,
  type ViewStyle,
} from 'react-native';

/**
 * Properties for a section list that keep the current heading visible. In a browser, the list's own sticky
 * headings prevent it from measuring their positions, so that it repeatedly renders the wrong rows.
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
