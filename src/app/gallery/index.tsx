import { GestureRoot } from "@/platform/gestures";
import { OverlayHost } from "@/ui-mobile/overlay";
import { ColorThemeProvider, TavorProvider, ThemeProvider } from "@/ui-mobile/theme";
import { styleScales } from "../start/styleScales";
import { GalleryPage } from "./GalleryPage";
import { useGallerySchool } from "./useGallerySchool";

/**
 * Shows every component of the UI kit in its variants, sizes and states. Only the development build has this page.
 */
export default function Gallery() {
  const { appearance, isDark, setDark } = useGallerySchool();
  if (!appearance) return null;
  return (
    <GestureRoot style={{ flex: 1 }}>
      <TavorProvider tavorCtx={appearance.tavoroContext}>
        <ThemeProvider theme={styleScales}>
          <ColorThemeProvider theme={appearance.kittenTheme}>
            <OverlayHost>
              <GalleryPage isDark={isDark} onDark={setDark} />
            </OverlayHost>
          </ColorThemeProvider>
        </ThemeProvider>
      </TavorProvider>
    </GestureRoot>
  );
}
