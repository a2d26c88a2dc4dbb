/*
 * Chooses what the communities screen shows from the load status, the sign-in state and the number
 * of joined communities. A failed load comes first, then the loading line, then the list with or
 * without tabs. The top bar overlays the list and follows its scrolling when there are no tabs;
 * the list then passes its scroll events to the bar through a ref.
 */
import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { fetchStatus } from "@/core/constants";
import { useTranslation } from "@/i18n";
import { ListCollections } from "@/ui-mobile/collections";
import { Tab, TabBar } from "@/ui-mobile/fields";
import { Layout } from "@/ui-mobile/layout";
import { LoadingLine } from "@/ui-mobile/loading";
import { topNavBar } from "@/ui-mobile/sizes";
import { EmptyComponent, ErrorComponent } from "@/ui-mobile/states";
import type { TopNavBarHandle } from "@/ui-mobile/top-nav-bar";
import type { CommunityListRecord } from "../models";
import type { CommunityProps } from "../parts/CommunityAdapter";
import { CommunitiesBar } from "./CommunitiesBar";
import { CommunityCard } from "./CommunityCard";

/**
 * Pads to at least two digits: 5 becomes "05", while 123 stays "123".
 */
const twoDigits = (count: number) => count.toLocaleString("en-US", { minimumIntegerDigits: 2 });

interface TabsProps {
  all: number;
  own: number;
  isOwnShown: boolean;
  onChange: (isOwnShown: boolean) => void;
}

/**
 * The order of the tabs matters: index 0 stands for all communities and index 1 for the joined
 * ones, which matches `Number(isOwnShown)`.
 */
function Tabs({ all, own, isOwnShown, onChange }: TabsProps) {
  const { t } = useTranslation("community");
  return (
    <TabBar selectedIndex={Number(isOwnShown)} onSelect={(index) => onChange(index === 1)}>
      <Tab title={t("all", { length: twoDigits(all) })} />
      <Tab title={t("myCommunities", { length: twoDigits(own) })} />
    </TabBar>
  );
}

interface ListProps extends Pick<CommunityProps, "callbacks"> {
  communities: readonly CommunityListRecord[];
  /** Set if the top bar overlays the list and follows its scrolling. */
  onScroll?: TopNavBarHandle["handleScroll"];
}

/**
 * The header is an empty space as high as the bar, without which the overlaying bar would cover
 * the first card.
 */
const CommunityList = ({ communities, callbacks, onScroll }: ListProps) => (
  <ListCollections
    renderData={communities}
    keyExtractor={({ id, isStudentCommunity }) => `${id}/${isStudentCommunity}`}
    ListHeaderComponent={onScroll && <View style={styles.belowBar} />}
    onScroll={onScroll}
    renderItemCallback={({ item }) => (
      <View style={styles.card}>
        <CommunityCard community={item} onPress={() => callbacks.navigateToCommunities(item.slug)} />
      </View>
    )}
  />
);

/** Lists the school's communities, with a second tab for those that the learner has joined. */
export function AllCommunities({ data, callbacks }: CommunityProps) {
  const { t } = useTranslation("community");
  const bar = useRef<TopNavBarHandle>(null);
  // The tab that the learner chose. `shown` below decides whether the choice can be followed.
  const [isOwnShown, setOwnShown] = useState(false);
  const { communitiesList: all, sharedIsUserLoggedIn: isSignedIn } = data;
  const { list: load } = data.communityLoads;
  // Checked before the list, so a failed reload shows the error even if communities are still
  // held.
  if (load?.status === fetchStatus.FAILED)
    return (
      <Layout level="4" style={styles.page}>
        <CommunitiesBar data={data} callbacks={callbacks} />
        <ErrorComponent errorBody={load.error?.errorMessage} refresh={callbacks.fetchCommunities} />
      </Layout>
    );
  // During a reload the held communities stay visible. An empty list that has loaded successfully
  // passes on to the message for no communities.
  if (load?.status !== fetchStatus.SUCCESS && !all.length) return <LoadingLine />;
  const own = all.filter(({ isStudentCommunity }) => isStudentCommunity);
  // Tabs make sense only if the two lists differ. With 5 communities, 2 joined ones give tabs, but
  // 0 or 5 don't.
  const hasTabs = isSignedIn && own.length > 0 && own.length < all.length;
  // Falls back to all communities if none is joined any more while the second tab is still chosen.
  // Otherwise the screen would be empty and have no tabs to switch back.
  const shown = isOwnShown && own.length ? own : all;
  const hasList = isSignedIn && shown.length > 0;
  // With tabs, the bar keeps its own place above them, and the list needs no space at its top.
  const isBarOver = hasList && !hasTabs;
  return (
    <Layout level="4" style={styles.page}>
      <CommunitiesBar
        // The bar may be scrolled out of view when the tabs appear. A new key resets it.
        key={String(isBarOver)}
        ref={isBarOver ? bar : undefined}
        data={data}
        callbacks={callbacks}
      />
      {hasTabs && <Tabs all={all.length} own={own.length} isOwnShown={isOwnShown} onChange={setOwnShown} />}
      {hasList && (
        <CommunityList
          communities={shown}
          callbacks={callbacks}
          onScroll={isBarOver ? (event) => bar.current?.handleScroll(event) : undefined}
        />
      )}
      {isSignedIn && !shown.length && <EmptyComponent title={t("noCommunities")} />}
      {!isSignedIn && <ErrorComponent errorHead={t("nologin")} errorBody=" " />}
    </Layout>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  belowBar: { height: topNavBar.HEIGHT },
  card: { paddingHorizontal: 16, paddingVertical: 8 },
});
