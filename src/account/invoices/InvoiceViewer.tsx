/*
 * Opens an invoice's PDF in a full-screen modal with the course title on top. The viewer has no
 * visibility switch of its own: its parent mounts it to open it and removes it when `close` is
 * called, which the modal, the top bar and a loading fault all do.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { openExternal } from "@/core/links";
import { PdfView } from "@/platform/pdf";
import { Layout } from "@/ui-mobile/layout";
import { Loading } from "@/ui-mobile/loading";
import { Modal } from "@/ui-mobile/overlay";
import { useKittenTheme } from "@/ui-mobile/theme";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import type { Invoice } from "../models";

/** Shows an invoice's document. The viewer closes if the document can't be loaded. */
export function InvoiceViewer({ invoice, close }: { invoice: Invoice; close: () => void }) {
  const background = useKittenTheme()["background-basic-color-4"];
  // Starts as true on each mount, so every opened invoice begins with the loading indicator. Only
  // `onLoad` ends it, since a fault closes the whole viewer instead. The indicator lies over the
  // PDF view, which has to be mounted already in order to load, and it lets touches through.
  const [isLoading, setLoading] = useState(true);
  return (
    <Modal visible coverScreen isFullScreen onClose={close}>
      <Layout level="4" style={styles.fill}>
        <TopNavBar title={invoice.courseTitle} alignment="start" navigationAction={close} />
        <View style={styles.fill}>
          <PdfView
            uri={invoice.invoiceLink}
            firstPage={1}
            background={background}
            onLoad={() => setLoading(false)}
            onPage={() => undefined}
            onLink={(address) => void openExternal(address)}
            onFault={close}
          />
          {isLoading && (
            <View pointerEvents="none" style={StyleSheet.absoluteFill}>
              <Loading size="small" status="primary" useThemeBackground />
            </View>
          )}
        </View>
      </Layout>
    </Modal>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
