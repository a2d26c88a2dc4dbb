import { type ReactNode, type RefObject, useContext, useId, useLayoutEffect, useRef, useState } from "react";
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { renderSlot, type Slot } from "@/ui-mobile/text";
import { perTheme, useKittenTheme } from "@/ui-mobile/theme";
import { Layer } from "./Layer";
import { type Frame, type Placement, placePopover } from "./placement";

export interface PopoverProps {
  anchor: Slot;
  visible?: boolean;
  /**
   * Called when the learner presses outside the popover, or presses the back key or Escape. The caller must close the
   * popover.
   */
  onClose?: () => void;
  placement?: Placement;
  /** Makes the popover as wide as its anchor. */
  fullWidth?: boolean;
  /**
   * Height of the content. Only needed if the content can't shrink or scroll. The popover then opens where this
   * height fits.
   */
  contentHeight?: number;
  backdropStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  /** Shows a small arrow of this colour that points at the anchor. */
  tipColor?: string;
  children: ReactNode;
}

/**
 * The anchor's position within the popover's layer, measured each time the popover opens or the window changes. The
 * layer starts at the top of the screen, and `measure` returns the distance from there. `measureInWindow` would return
 * the distance from the lower edge of Android's status bar.
 */
function useAnchorFrame(anchor: RefObject<View | null>, isOpen: boolean) {
  const window = useWindowDimensions();
  const [frame, setFrame] = useState<Frame>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the anchor moves when the window's size changes
  useLayoutEffect(() => {
    if (!isOpen) return setFrame(undefined);
    let isCurrent = true;
    anchor.current?.measure((_x, _y, width, height, x, y) => {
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
  const anchorId = useId();
  const { frame, window } = useAnchorFrame(anchorRef, visible);
  const { surface } = stylesOf(useKittenTheme());
  const wish = { placement, isFullWidth: fullWidth, gap: tipColor ? 8 : 4, height: props.contentHeight };
  const { top, bottom } = useContext(SafeAreaInsetsContext) ?? {};
  const place = frame && placePopover(frame, { ...window, top, bottom }, wish);
  return (
    <>
      <View ref={anchorRef} id={anchorId} collapsable={false}>
        {renderSlot(anchor)}
      </View>
      {visible && frame && place && (
        <Layer aria-labelledby={anchorId} onClose={onClose}>
          {/* The content comes first, so that the keyboard's focus starts there. */}
          <View
            pointerEvents="box-none"
            style={[styles.window, { width: window.width, height: window.height }]}
          >
            {tipColor && place.side !== "beside" && <View style={tipStyle(frame, place.side, tipColor)} />}
            <View pointerEvents="box-none" style={[styles.box, place.box]}>
              <View style={[surface, { maxHeight: place.maxHeight }, props.style]}>{children}</View>
            </View>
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

const styles = StyleSheet.create({
  // The popover's position is relative to the window. The layer may be taller than the window, so this
  // container gets the window's size as an inline style.
  window: { position: "absolute", top: 0, left: 0, zIndex: 1 },
  box: { position: "absolute" },
});
