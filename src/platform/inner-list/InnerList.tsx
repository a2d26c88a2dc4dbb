import { type RefCallback, useCallback, useRef } from "react";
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
function measureFromBeginning(frame: Frame, onMeasured: (width: number, height: number) => void): void {
  const measure = frame.measureLayout;
  frame.measureLayout = (page, onSuccess, onFail) =>
    measure(
      page,
      (x, y, width, height) => {
        onSuccess(x + page.scrollLeft, y + page.scrollTop, width, height);
        onMeasured(width, height);
      },
      onFail,
    );
}

type InnerListProps = ScrollViewProps & { ref?: RefCallback<unknown> };

function InnerList({ ref, onLayout, onContentSizeChange, ...rest }: InnerListProps) {
  const report = useRef(onContentSizeChange);
  const attach = useCallback(
    (frame: unknown) => {
      // The list looks for its end when it hears of its size, and browsers take their time to tell its place.
      if (frame) measureFromBeginning(frame as Frame, (width, height) => report.current?.(width, height));
      ref?.(frame);
    },
    [ref],
  );
  // It is as long as its content, of which the list wants to hear as well.
  const tell = (event: LayoutChangeEvent) => {
    const { width, height } = event.nativeEvent.layout;
    report.current = onContentSizeChange;
    onLayout?.(event);
    onContentSizeChange?.(width, height);
  };
  return <View {...rest} ref={attach} onLayout={tell} />;
}

export const drawInnerList: DrawInnerList = (props) => <InnerList {...props} />;
