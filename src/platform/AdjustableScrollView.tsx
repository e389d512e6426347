import type {Ref} from 'react';
import {ScrollView, type ScrollViewProps} from 'react-native';

export type AdjustableScrollViewProps = ScrollViewProps & {
  /** The name of the value for screen readers, such as "Month". */
  label: string;
  /** The texts from which the user chooses, in order. */
  texts: string[];
  index: number;
  /** Called when a screen-reader user moves to the next or the previous text. */
  onIndexChange: (index: number) => void;
  ref?: Ref<ScrollView>;
};

/**
 * A view in which the user chooses one of several texts by scrolling. Screen readers treat it as a
 * single adjustable control. In a browser, the arrow keys scroll it.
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
