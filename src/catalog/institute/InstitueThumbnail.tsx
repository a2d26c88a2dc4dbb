/*
 * Shows a logo button together with the dialog that it opens. The open state lives here: a press
 * sets it, and the dialog's `onClose` clears it. The other props of the dialog come from the
 * caller and are passed through unchanged.
 */
import { useState } from "react";
import { Image, Pressable, StyleSheet } from "react-native";
import { pictureSource } from "@/assets";
import { useTranslation } from "@/i18n";
import { lateView } from "@/ui-mobile/late-views";
import { feedbackOf } from "@/ui-mobile/press";
import { useTheme } from "@/ui-mobile/theme";
import type { InstituteSheetProps } from "./InstituteSheet";

/**
 * The dialog is requested by key, and its module is imported for types alone. The key has to match
 * the entry that `InstituteSheet.tsx` adds to `LateViews`.
 */
const Sheet = lateView("instituteSheet");

/**
 * The two omitted props are controlled by the button. They are also set after the spread, so they
 * take precedence over the caller's props.
 */
export type InstitueThumbnailProps = Omit<InstituteSheetProps, "isOpen" | "onClose">;

/** The school's logo in the navigation bar. Pressing it opens information about the school. */
export function InstitueThumbnail(props: InstitueThumbnailProps) {
  const [isOpen, setOpen] = useState(false);
  const { t } = useTranslation("product");
  const box = useTheme().sx({ size: 4 });
  return (
    <>
      <Pressable
        role="button"
        accessibilityLabel={t("institute")}
        hitSlop={10}
        onPress={() => setOpen(true)}
        style={(state) => [styles.button, feedbackOf(state)]}
      >
        <Image source={pictureSource("logo")} resizeMode="contain" style={box} />
      </Pressable>
      <Sheet {...props} isOpen={isOpen} onClose={() => setOpen(false)} />
    </>
  );
}

const styles = StyleSheet.create({ button: { marginHorizontal: 8 } });
