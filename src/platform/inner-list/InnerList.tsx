import { type RefCallback, useCallback } from "react";
import { type LayoutChangeEvent, type ScrollViewProps, View } from "react-native";
import type { DrawInnerList } from "./contract";

type OnMeasured = (x: number, y: number, width: number, height: number) => void;

interface Frame extends HTMLElement {
  measureLayout(page: HTMLElement, onSuccess: OnMeasured, onFail?: () => void): void;
}

/**
 * Browsers measure where a list begins from the visible edge of its page, not from the page's beginning. Once the page
 * had been scrolled, the list would draw rows that are far away and leave the visible ones empty.
 */
function measureFromBeginning(frame: Frame): void {
  const measure = frame.measureLayout;
  frame.measureLayout = (page, onSuccess, onFail) =>
    measure(
      page,
      (x, y, width, height) => onSuccess(x + page.scrollLeft, y + page.scrollTop, width, height),
      onFail,
    );
}

type InnerListProps = ScrollViewProps & { ref?: RefCallback<unknown> };

function InnerList({ ref, onLayout, onContentSizeChange, ...rest }: InnerListProps) {
  const attach = useCallback(
    (frame: unknown) => {
      if (frame) measureFromBeginning(frame as Frame);
      ref?.(frame);
    },
    [ref],
  );
  // It is as long as its content, of which the list wants to hear as well.
  const report = (event: LayoutChangeEvent) => {
    const { width, height } = event.nativeEvent.layout;
    onLayout?.(event);
    onContentSizeChange?.(width, height);
  };
  return <View {...rest} ref={attach} onLayout={report} />;
}

export const drawInnerList: DrawInnerList = (props) => <InnerList {...props} />;
