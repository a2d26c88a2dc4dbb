import { type RefCallback, useCallback, useRef } from "react";
import { type LayoutChangeEvent, type ScrollViewProps, View } from "react-native";
import type { DrawInnerList } from "./contract";

type OnMeasured = (x: number, y: number, width: number, height: number) => void;

interface Frame extends HTMLElement {
  measureLayout(page: HTMLElement, onSuccess: OnMeasured, onFail?: () => void): void;
}

/**
 * In browsers, `measureLayout` ignores how far the page is scrolled, so this function adds the page's scroll offset.
 * Without this offset, the list would render the wrong rows on a scrolled page, and the visible part would stay empty.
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
      // When its content size changes, the list checks whether it must load more rows. Browsers measure the
      // list's offset only after this check, so the content size is then reported again.
      if (frame) measureFromBeginning(frame as Frame, (width, height) => report.current?.(width, height));
      ref?.(frame);
    },
    [ref],
  );
  // This view is as large as its content, so its layout is also the list's content size.
  const tell = (event: LayoutChangeEvent) => {
    const { width, height } = event.nativeEvent.layout;
    report.current = onContentSizeChange;
    onLayout?.(event);
    onContentSizeChange?.(width, height);
  };
  return <View {...rest} ref={attach} onLayout={tell} />;
}

export const drawInnerList: DrawInnerList = (props) => <InnerList {...props} />;
