/** What the root component hands to every view, and the settings that schools write for their screens. */
export * from "react-native-safe-area-context";
export {
  blackTintOverlay,
  CardTypes,
  MediaCardTypes,
  TavorCtx,
  TavorProvider,
  useCommonConfigOf,
  useEntityOf,
  useMobileTemplateConfig,
  useScreenOf,
  useTavoroCtx,
  useTemplateOf,
  useWidgetOf,
  WideCardTypes,
} from "@/ui-mobile/theme";
