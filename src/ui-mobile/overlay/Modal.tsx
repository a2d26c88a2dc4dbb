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
import { Room, useColumnWidth } from "@/ui-mobile/column";
import { Layer } from "@/ui-mobile/controls";
import { useKittenTheme } from "@/ui-mobile/theme";
import { Backdrop } from "./Backdrop";
import { FadeIn } from "./FadeIn";
import { MessageSurface } from "./MessageSurface";

export interface ModalProps {
  visible?: boolean;
  children?: ReactNode;
  /** Names a modal without a bar or sheet that does. */
  "aria-label"?: string;
  /** The content is a page that fills the modal. */
  isFullScreen?: boolean;
  /** The content stands at the foot and scrolls by itself. */
  isAtFoot?: boolean;
  /** The back key or Escape was pressed; closing is the caller's. */
  onClose?: () => unknown;
  onBackdropPress?: () => void;
  /** Called once the modal has gone. */
  onModalHide?: () => void;
  /** Modals always cover the whole screen, also where this is not set. */
  coverScreen?: boolean;
  backdropColor?: string;
  /** Lists inside always scroll: no swipe closes a modal. */
  propagateSwipe?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** As high as its content, which scrolls where the window is lower. Beside narrower content lies still the backdrop. */
const Sheet = ({ children, onBackdropPress }: Pick<ModalProps, "children" | "onBackdropPress">) => (
  <ScrollView
    keyboardShouldPersistTaps="handled"
    style={styles.sheet}
    contentContainerStyle={{ paddingBottom: useContext(SafeAreaInsetsContext)?.bottom }}
  >
    <Pressable aria-hidden tabIndex={-1} onPress={onBackdropPress} style={StyleSheet.absoluteFill} />
    <Room value={useColumnWidth("form")}>{children}</Room>
  </ScrollView>
);

/** Behind the system's bars a page has the same ground as the app. */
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
  // Some of what lies below stays in sight.
  sheet: { flexGrow: 0, maxHeight: "88%", width: "100%", maxWidth: 640, alignSelf: "center" },
});
