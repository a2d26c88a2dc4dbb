import { type ReactNode, useContext, useEffect, useRef } from "react";
import {
  KeyboardAvoidingView,
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { AvailableWidth, useColumnWidth } from "@/ui-mobile/column";
import { Layer } from "@/ui-mobile/controls";
import { useKittenTheme } from "@/ui-mobile/theme";
import { Backdrop } from "./Backdrop";
import { FadeIn } from "./FadeIn";
import { MessageSurface } from "./MessageSurface";

export interface ModalProps {
  visible?: boolean;
  children?: ReactNode;
  /** Label for screen readers. By default, this is the title of the top bar or sheet in the modal. */
  "aria-label"?: string;
  /** Whether the content is a page that fills the modal. */
  isFullScreen?: boolean;
  /** Whether the content is at the bottom of the screen. Such content must contain its own scroll view. */
  isAtFoot?: boolean;
  /** Called on the back key or Escape. The caller must close the modal. */
  onClose?: () => unknown;
  onBackdropPress?: () => void;
  /** Called after the modal has closed. */
  onModalHide?: () => void;
  /** This prop has no effect, because modals always cover the whole screen. */
  coverScreen?: boolean;
  backdropColor?: string;
  /** This prop has no effect, because modals can't be closed by swiping. */
  propagateSwipe?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * Content that doesn't fill the modal. It scrolls if the window isn't high enough. If the content is narrower than the
 * window, a press beside it counts as a press on the backdrop.
 */
const Sheet = ({ children, onBackdropPress }: Pick<ModalProps, "children" | "onBackdropPress">) => (
  <ScrollView
    keyboardShouldPersistTaps="handled"
    style={styles.sheet}
    contentContainerStyle={{ paddingBottom: useContext(SafeAreaInsetsContext)?.bottom }}
  >
    <Pressable aria-hidden tabIndex={-1} onPress={onBackdropPress} style={StyleSheet.absoluteFill} />
    <AvailableWidth value={useColumnWidth("form")}>{children}</AvailableWidth>
  </ScrollView>
);

/** The background of a full-screen page also covers the area behind the system bars. */
function Page({ children, isAtFoot }: Pick<ModalProps, "children" | "isAtFoot">) {
  const insets = useContext(SafeAreaInsetsContext);
  const backgroundColor = useKittenTheme()["background-basic-color-1"];
  const edges = { paddingTop: insets?.top, paddingBottom: insets?.bottom };
  return (
    <View
      pointerEvents="box-none"
      style={[edges, styles.fullScreen, isAtFoot ? styles.atFoot : { backgroundColor }]}
    >
      {children}
    </View>
  );
}

function useAfterHide(isVisible: boolean, onHide?: () => void): void {
  const wasVisible = useRef(false);
  const latest = useRef(onHide);
  latest.current = onHide;
  useEffect(() => {
    if (wasVisible.current && !isVisible) latest.current?.();
    wasVisible.current = isVisible;
  }, [isVisible]);
}

export function Modal(props: ModalProps) {
  const {
    visible = false,
    children,
    isFullScreen,
    isAtFoot,
    onClose,
    onBackdropPress,
    onModalHide,
    style,
  } = props;
  useAfterHide(visible, onModalHide);
  if (!visible) return null;
  return (
    <Layer aria-label={props["aria-label"]} onClose={onClose}>
      <FadeIn pointerEvents="box-none" style={styles.fill}>
        <KeyboardAvoidingView behavior="padding" pointerEvents="box-none" style={[styles.panel, style]}>
          {isFullScreen || isAtFoot ? (
            <Page isAtFoot={isAtFoot}>{children}</Page>
          ) : (
            <Sheet onBackdropPress={onBackdropPress}>{children}</Sheet>
          )}
        </KeyboardAvoidingView>
      </FadeIn>
      <Backdrop color={props.backdropColor} onPress={onBackdropPress} />
      <MessageSurface />
    </Layer>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, zIndex: 1 },
  panel: { flex: 1, margin: 0 },
  fullScreen: { flex: 1, height: "100%" },
  atFoot: { justifyContent: "flex-end" },
  // The sheet doesn't take the full height, so that a part of the page below stays visible.
  sheet: { flexGrow: 0, maxHeight: "88%", width: "100%", maxWidth: 640, alignSelf: "center" },
});
