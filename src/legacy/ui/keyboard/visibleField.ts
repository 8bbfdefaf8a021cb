/** Where a scroll view has to go, if it has to, and how much of it the keyboard covers. */
export type Adjustment = Readonly<{ insetBottom: number; scrollTo?: number }>;

type ScrollView = {
  scrollEdgeTop: number;
  scrollViewHeight: number;
};

export const uncovered: Adjustment = { insetBottom: 0 };

/** After the keyboard has closed: back to where there is content. */
export const resetScrollPosition = ({
  contentHeight,
  scrollEdgeTop,
  scrollViewHeight,
}: ScrollView & { contentHeight: number }): Adjustment => {
  const end = Math.max(0, contentHeight - scrollViewHeight);
  return scrollEdgeTop > end ? { insetBottom: 0, scrollTo: end } : uncovered;
};

type OpenedKeyboard = ScrollView & {
  keyboardHeight: number;
  /** What stays free above and below the field. */
  margin: number;
  screenHeight: number;
  scrollViewDistanceFromTop: number;
  textInputDistanceFromTop: number;
  textInputHeight: number;
};

/** After the keyboard has opened: to where the field that is written in can be seen. */
export const handleKeyboardOpened = ({
  keyboardHeight,
  margin,
  screenHeight,
  scrollEdgeTop,
  scrollViewDistanceFromTop,
  scrollViewHeight,
  textInputDistanceFromTop,
  textInputHeight,
}: OpenedKeyboard): Adjustment => {
  const spaceBelow = screenHeight - scrollViewDistanceFromTop - scrollViewHeight;
  const insetBottom = Math.max(0, keyboardHeight - spaceBelow);
  const fieldTop = textInputDistanceFromTop - scrollViewDistanceFromTop + scrollEdgeTop;
  const hidden = fieldTop + textInputHeight + margin - (scrollEdgeTop + scrollViewHeight - insetBottom);
  if (hidden > 0) return { insetBottom, scrollTo: scrollEdgeTop + hidden };
  const above = Math.max(0, fieldTop - margin);
  return above < scrollEdgeTop ? { insetBottom, scrollTo: above } : { insetBottom };
};
