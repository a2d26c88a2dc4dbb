import { useKittenTheme, useTheme } from "@/ui-mobile/theme";
import type { MessageButton, MessageOptions } from "./messageStore";
import { Snackbar } from "./Snackbar";
import { Toast, type ToastOptions } from "./Toast";

/** The look of messages in the colours of the mode in force. */
function useMessageLook() {
  const colors = useKittenTheme();
  const { theme, sx } = useTheme();
  return (): MessageOptions => ({
    backgroundColor: colors["background-alternative-color-1"],
    opacity: 1,
    textColor: colors["text-alternate-color"],
    containerStyle: sx({
      padding: 3,
      borderRadius: theme.snackbar?.borderRadius ?? 2,
      borderWidth: theme.snackbar?.borderWidth ?? 1,
      width: "90%",
    }),
    textStyle: { fontSize: 12, textAlign: "left" },
  });
}

type ShowSnackbar = (text: string, options?: MessageOptions, button?: MessageButton) => void;

export function useSnackbar(): [show: ShowSnackbar, hide: () => void] {
  const look = useMessageLook();
  const showSnackbar: ShowSnackbar = (text, options, button) => {
    Snackbar.hide();
    const plain = { buttonText: "", buttonAction: () => undefined, showButtonAtBottom: false };
    Snackbar.show(text, { ...look(), ...options }, { ...plain, ...button });
  };
  return [showSnackbar, Snackbar.hide];
}

type ShowToast = (text: string, options?: ToastOptions) => void;

export function useToast(): [show: ShowToast, hide: () => void] {
  const look = useMessageLook();
  const showToast: ShowToast = (text, options) => {
    const { containerStyle, ...rest } = look();
    const centred = { marginLeft: "auto", marginRight: "auto", alignItems: "flex-start" } as const;
    Toast.showToast(text, { ...rest, containerStyle: [containerStyle, centred], ...options });
  };
  return [showToast, Toast.hideToast];
}
