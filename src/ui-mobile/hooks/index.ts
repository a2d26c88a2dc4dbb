export { useBackHandler } from "@/ui-mobile/kit";
export { useSnackbar, useToast } from "@/ui-mobile/overlay";
export { useKittenTheme } from "@/ui-mobile/theme";
