/*
 * Connects a list to its pagination: `usePagedEnd` passes the page state and the number of items
 * to `useFurtherPages`, and returns the callback for reaching the end together with a footer. In
 * that footer, `PageEnd` stands above the list's own footer component.
 */
import { StyleSheet, View } from "react-native";
import { useTranslation } from "@/i18n";
import { type Pages, useFurtherPages } from "@/ui-mobile/calls";
import { Loading } from "@/ui-mobile/loading";
import { Button } from "@/ui-mobile/text";
import { type ListSlot, renderListSlot } from "./slot";

type Further = Pick<ReturnType<typeof useFurtherPages>, "isWaiting" | "hasFailed" | "retry">;

function PageEnd({ isWaiting, hasFailed, retry }: Further) {
  const { t } = useTranslation("common");
  // Between loads the footer takes up no space. If both flags are set, the spinner is shown rather
  // than the button.
  if (!isWaiting && !hasFailed) return null;
  return (
    <View style={styles.end}>
      {isWaiting ? (
        <Loading size="small" status="primary" />
      ) : (
        <Button appearance="ghost" size="small" onPress={retry}>
          {t("tryAgain")}
        </Button>
      )}
    </View>
  );
}

interface PagedList {
  pages?: Pages;
  onEndReachedThreshold?: number | null;
  ListFooterComponent?: ListSlot;
}

/** Returns the props that a list view needs to load further pages. Undefined for a list without pagination. */
export function usePagedEnd(props: PagedList, itemCount = 0) {
  const { onEndReached, ...further } = useFurtherPages(props.pages, itemCount);
  // This check comes after the hook, because React needs the same hooks in each render. Spreading
  // undefined adds nothing, so a list without `pages` keeps its own `onEndReached` and footer.
  if (!props.pages) return undefined;
  return {
    onEndReached,
    onEndReachedThreshold: props.onEndReachedThreshold ?? 0.5,
    ListFooterComponent: (
      <>
        <PageEnd {...further} />
        {renderListSlot(props.ListFooterComponent)}
      </>
    ),
  };
}

const styles = StyleSheet.create({ end: { minHeight: 56, alignItems: "center", justifyContent: "center" } });
