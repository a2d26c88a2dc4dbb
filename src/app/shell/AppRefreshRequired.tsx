/*
 * Shows why the app has to be reopened, and removes the locally stored segment if the segment
 * settings have changed. The store's flags select the message. The restart itself is done by
 * `useReopening`, when the app becomes active with this screen in front.
 */
import { useEffect, useRef } from "react";
import { assets } from "@/assets";
import { getCustomerConfig } from "@/core/config";
import { useStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import type { PageProps } from "@/navigation";
import { Image } from "@/ui-mobile/images";
import { Layout } from "@/ui-mobile/layout";
import { Text } from "@/ui-mobile/text";
import { useTheme } from "@/ui-mobile/theme";

const centred = { flex: 1, alignItems: "center", justifyContent: "center" } as const;

/**
 * Asks the learner to close and reopen the app, because its screens were created before the school's settings changed.
 */
export default function AppRefreshRequired(_: PageProps<"appRefresh">) {
  const { isPricingModelChanged, isThemeConfigChanged, isSegmentConfigChanged, doRemoveLocalSegment } =
    useStore(
      "selectIsPricingModelChanged",
      "selectIsThemeConfigChanged",
      "selectIsSegmentConfigChanged",
      "doRemoveLocalSegment",
    );
  // The ref keeps the choice made at the first render. If the flag changes later, the removal is
  // neither added nor cancelled.
  const forgetSegment = useRef(isSegmentConfigChanged ? doRemoveLocalSegment : undefined);
  useEffect(() => forgetSegment.current?.(), []);

  const { t } = useTranslation("common");
  const { sx } = useTheme();
  const schoolName = getCustomerConfig().school_name;
  const message = () => {
    // Only one reason is shown, with pricing first, then the theme. The segment text is the
    // fallback. If pricing and segment settings both changed, the learner reads about pricing, but
    // the segment is still removed.
    if (isPricingModelChanged) return t("pricingModelChanged", { schoolName });
    return isThemeConfigChanged ? t("templateConfigChanged") : t("segmentConfigChanged", { schoolName });
  };
  return (
    <Layout style={centred}>
      <Image source={{ uri: assets.logo.logo }} resizeMode="contain" style={sx({ size: 15 })} />
      <Image source={{ uri: assets.logo.greylogo }} resizeMode="contain" style={sx({ size: 15 })} />
      <Layout style={sx({ margin: 2, marginHorizontal: 8 })}>
        <Text category="s1" style={{ textAlign: "center" }}>
          {message()}
        </Text>
      </Layout>
    </Layout>
  );
}
