import { type ReactNode, type RefObject, useLayoutEffect, useRef, useState } from "react";
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from "react-native";
import { perTheme, useKittenTheme } from "@/ui-mobile/theme";
import { Layer } from "./Layer";
import { type Frame, type Placement, placePopover } from "./placement";
import { renderSlot, type Slot } from "./slot";

export interface PopoverProps {
  anchor: Slot;
  visible?: boolean;
  /** Asks the caller to close: the back key, Escape or a press outside. */
  onClose?: () => void;
  placement?: Placement;
  /** As wide as the anchor. */
  fullWidth?: boolean;
  /** For content that can't scroll: how much room it needs. */
  contentHeight?: number;
  backdropStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  anchorStyle?: StyleProp<ViewStyle>;
  /** Draws a small tip of this colour that points at the anchor. */
  tipColor?: string;
  children: ReactNode;
}

/** Where the anchor stands in the window; measured anew each time it opens or the window changes. */
function useAnchorFrame(anchor: RefObject<View | null>, isOpen: boolean) {
  const window = useWindowDimensions();
  const [frame, setFrame] = useState<Frame>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a window of another size moves the anchor
  useLayoutEffect(() => {
    if (!isOpen) return setFrame(undefined);
    let isCurrent = true;
    anchor.current?.measureInWindow((x, y, width, height) => {
      if (isCurrent) setFrame({ x, y, width, height });
    });
    return () => {
      isCurrent = false;
    };
  }, [isOpen, window.width, window.height]);
  return { frame, window };
}

const stylesOf = perTheme((theme) => ({
  surface: {
    backgroundColor: theme["background-basic-color-1"],
    borderColor: theme["border-basic-color-4"],
    borderWidth: 1,
    borderRadius: 8,
    overflow: "hidden",
    boxShadow: "0 6px 20px rgba(16, 20, 38, 0.18)",
  },
}));

const TIP = 10;
const tipStyle = (frame: Frame, side: "above" | "below", backgroundColor: string): ViewStyle => ({
  position: "absolute",
  left: frame.x + frame.width / 2 - TIP / 2,
  top: side === "below" ? frame.y + frame.height + 3 : frame.y - TIP - 3,
  width: TIP,
  height: TIP,
  transform: [{ rotate: "45deg" }],
  backgroundColor,
});

/** Content that opens at an anchor, above everything else on the screen. */
export function Popover(props: PopoverProps) {
  const { anchor, visible = false, onClose, placement, fullWidth, tipColor, children } = props;
  const anchorRef = useRef<View>(null);
  const { frame, window } = useAnchorFrame(anchorRef, visible);
  const { surface } = stylesOf(useKittenTheme());
  const wish = { placement, isFullWidth: fullWidth, gap: tipColor ? 8 : 4, height: props.contentHeight };
  const place = frame && placePopover(frame, window, wish);
  return (
    <>
      <View ref={anchorRef} collapsable={false} style={props.anchorStyle}>
        {renderSlot(anchor)}
      </View>
      {visible && frame && place && (
        <Layer onClose={onClose}>
          {/* The content comes first, so that the keyboard starts there. */}
          {tipColor && place.side !== "beside" && <View style={tipStyle(frame, place.side, tipColor)} />}
          <View pointerEvents="box-none" style={[styles.box, place.box]}>
            <View style={[surface, { maxHeight: place.maxHeight }, props.style]}>{children}</View>
          </View>
          <Pressable
            aria-hidden
            tabIndex={-1}
            style={[StyleSheet.absoluteFill, props.backdropStyle]}
            onPress={onClose}
          />
        </Layer>
      )}
    </>
  );
}

const styles = StyleSheet.create({ box: { position: "absolute", zIndex: 1 } });
