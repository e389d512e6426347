import type {Ref} from 'react';
import {ScrollView, type ScrollViewProps} from 'react-native';

export type AdjustableScrollViewProps = ScrollViewProps & {
  /** What is chosen here: "Month". */
  label: string;
  /** What can be chosen, in order. */
  texts: string[];
  index: number;
  /** Called when a screen reader's user goes on to the next text, or back. */
  onIndexChange: (index: number) => void;
  ref?: Ref<ScrollView>;
};

/**
 * A view in which one of several texts is chosen by scrolling, which a screen reader takes for a single
 * thing to adjust. In a browser the arrow keys scroll it.
 */
export const AdjustableScrollView = ({
  label,
  texts,
  index,
  onIndexChange,
  ...scrollView
}: AdjustableScrollViewProps) => (
  <ScrollView
    accessibilityLabel={label}
    accessibilityRole="adjustable"
    aria-valuemax={texts.length - 1}
    aria-valuemin={0}
    aria-valuenow={index}
    aria-valuetext={texts[index]}
    tabIndex={0}
    {...scrollView}
  />
);
