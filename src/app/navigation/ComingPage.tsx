import { getCustomerConfig } from "@/core/config";
import { isLastScreen, navigateBack } from "@/navigation";
import { Button, Layout, Text } from "@/ui-mobile/controls";

const centred = { flex: 1, alignItems: "center", justifyContent: "center", padding: 32, gap: 16 } as const;

/** For a route whose feature this app does not have yet. */
export const ComingPage = () => (
  <Layout level="4" style={centred}>
    <Text category="h6">{getCustomerConfig().school_name ?? getCustomerConfig().NAME}</Text>
    <Text style={{ textAlign: "center" }}>This part of the school is not in the app yet.</Text>
    {!isLastScreen() && (
      <Button appearance="ghost" onPress={navigateBack}>
        Go back
      </Button>
    )}
  </Layout>
);
