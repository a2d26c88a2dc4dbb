/*
 * Puts a transparent back bar above a scroll area that centres the children. It holds no state,
 * and the bar's button calls goBack directly.
 */
import type { ReactNode } from "react";
import { ScrollView, View } from "react-native";
import { Layout } from "@/ui-mobile/layout";
import { useTheme } from "@/ui-mobile/theme";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";

interface FrameProps {
  title: string;
  goBack: () => unknown;
  children: ReactNode;
}

/**
 * With flexGrow, short content fills the height of the scroll area and is centred in it, while
 * long content can still grow beyond it and scroll.
 */
const middle = { flexGrow: 1, alignItems: "center", justifyContent: "center" } as const;

/** Shown instead of a lesson that can't be played, with a back button and the reason. */
export function PanelFrame({ title, goBack, children }: FrameProps) {
  const { sx } = useTheme();
  return (
    <Layout level="4" style={{ flex: 1, width: "100%" }}>
      <TopNavBar
        title={title}
        alignment="start"
        titleTextTransform="none"
        navigationIcon="back"
        navigationAction={goBack}
        accessoryRightList={[]}
        bottomShadow={false}
        transparent
      />
      <ScrollView contentContainerStyle={middle}>
        <View style={[sx({ padding: 4 }), { alignItems: "center", gap: 8 }]}>{children}</View>
      </ScrollView>
    </Layout>
  );
}
