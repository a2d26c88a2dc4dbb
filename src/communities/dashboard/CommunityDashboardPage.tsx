/*
 * Draws a community's page: a top bar, one scrolling list and, for some visitors, a bar with a
 * join button. The page component chooses between a list of products and a list of posts, and
 * hands the chosen one the same header element, so the banner and headings scroll with the rows.
 * The filter for unresolved posts is kept in the page because it affects both the rows and the
 * count in the header. A shared ref carries scroll events from the post list to the top bar. Until
 * the community's details are there, a loading line or an error takes the place of all this.
 */
import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { isSwitchedOn } from "@/core/config";
import { fetchStatus } from "@/core/constants";
import { communityJoinModes, communityTypes } from "@/core/enums";
import { useTranslation } from "@/i18n";
import { ActionBar } from "@/ui-mobile/action-bar";
import { ListCollections } from "@/ui-mobile/collections";
import { Toggle } from "@/ui-mobile/fields";
import { Layout } from "@/ui-mobile/layout";
import { LoadingLine } from "@/ui-mobile/loading";
import { Badge } from "@/ui-mobile/pricing";
import { topNavBar } from "@/ui-mobile/sizes";
import { EmptyComponent, ErrorComponent } from "@/ui-mobile/states";
import { Button, Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import { PageFrame, TopNavBar, type TopNavBarHandle } from "@/ui-mobile/top-nav-bar";
import type { CommunityDetails, CommunityPostRecord } from "../models";
import type { CommunityProps } from "../parts/CommunityAdapter";
import { CommunityBanner } from "./CommunityBanner";
import { CommunityPostCard } from "./CommunityPostCard";
import { CommunityProducts } from "./CommunityProducts";
import { CommunityRulesCard } from "./CommunityRulesCard";
import { MissingContent } from "./MissingContent";
import { useRefresh } from "./useRefresh";

const Heading = ({ title, count }: { title: string; count: number }) => (
  <View style={styles.heading}>
    <Text category="h6" role="heading" style={styles.title}>
      {title}
    </Text>
    <Badge size="tiny" category="label" value={count} />
  </View>
);

/**
 * A banned member still sees the posts below this notice, but the cards get no action bar, because
 * `mayTakePart` is false for them.
 */
function BannedNotice() {
  const { t } = useTranslation("community");
  const colors = useKittenTheme();
  return (
    <View style={[styles.notice, { backgroundColor: colors["color-danger-transparent-100"] }]}>
      <Text category="p2">{t("bannedMessage")}</Text>
    </View>
  );
}

/**
 * The header keeps no state of its own. The filter's value and its setter come from the page,
 * which also needs them to pick the rows.
 */
interface HeaderProps extends Pick<CommunityProps, "data"> {
  community: CommunityDetails;
  /**
   * Replaces the rules and the post heading with a product heading and a hint that buying gives
   * access.
   */
  isForBuyers: boolean;
  /**
   * Counts the posts left after filtering, among those loaded so far. With 20 loaded posts, 5 of
   * them answered, it is 20 with the filter off and 15 with it on.
   */
  shownCount: number;
  isUnresolvedOnly: boolean;
  onUnresolvedOnly: (isOn: boolean) => void;
}

/**
 * Rules appear only if the community has them and they are enabled, and the filter is offered to
 * managers only.
 */
function DashboardHeader(props: HeaderProps) {
  const { data, community, isForBuyers, shownCount } = props;
  const { t } = useTranslation("community");
  return (
    <View style={styles.belowBar}>
      <CommunityBanner community={community} />
      {community.isBanned && <BannedNotice />}
      {isForBuyers ? (
        <View style={styles.block}>
          <Heading title={t("products")} count={data.communityProductsList.length} />
          <Text category="p2">{t("buyProductToAccess")}</Text>
        </View>
      ) : (
        <>
          {community.rules?.isEnabled && (
            <View style={styles.block}>
              <CommunityRulesCard rules={community.rules} />
            </View>
          )}
          <View style={[styles.block, styles.row]}>
            <Heading title={t("post_plural")} count={shownCount} />
            {data.isManager && (
              <Toggle checked={props.isUnresolvedOnly} onToggle={props.onUnresolvedOnly}>
                {t("showOnlyUnresolved")}
              </Toggle>
            )}
          </View>
        </>
      )}
    </View>
  );
}

interface PostsProps extends Pick<CommunityProps, "data" | "callbacks"> {
  community: CommunityDetails;
  /**
   * Already filtered by the page, so an empty list can also mean that the filter hides every
   * loaded post.
   */
  posts: readonly CommunityPostRecord[];
  header: React.ReactElement;
  /**
   * Its `current` is null until the top bar is mounted, which is why scroll events are passed on
   * with an optional call.
   */
  bar: React.RefObject<TopNavBarHandle | null>;
}

function Posts({ data, callbacks, community, posts, header, bar }: PostsProps) {
  const { t } = useTranslation("community");
  // Pages count from 1, and 0 means that none has loaded. An empty list on page 0 therefore shows
  // loading or an error, while from page 1 on it shows the message that there are no posts. The
  // closing line needs at least one row and the last page: it appears on page 3 of 3, but not on
  // page 2 of 3.
  const { pageNumber = 0, totalMatchedPages } = data.currentCommunityContents;
  const { contents: load } = data.communityLoads;
  // Refreshes the posts only; the product list passes its own key to the same callback.
  const pulling = useRefresh(() => callbacks.refreshCommunity("contents"));
  return (
    <ListCollections
      column="narrow"
      renderData={posts}
      keyExtractor={({ id }) => String(id)}
      ListHeaderComponent={header}
      ListEmptyComponent={
        pageNumber ? (
          <EmptyComponent title={t("noPosts")} />
        ) : (
          <MissingContent load={load} retry={() => callbacks.fetchPosts(1)} />
        )
      }
      ListFooterComponent={
        posts.length > 0 && pageNumber >= totalMatchedPages ? (
          <Text category="c1" style={styles.end}>
            {t("newsfeed:youAreAllCaughtUp")}
          </Text>
        ) : undefined
      }
      pages={{ current: pageNumber, total: totalMatchedPages, ask: callbacks.fetchPosts }}
      {...pulling}
      onScroll={(event) => bar.current?.handleScroll(event)}
      renderItemCallback={({ item }) => (
        <CommunityPostCard
          post={item}
          mayTakePart={community.isMember && !community.isBanned}
          hasLikes={isSwitchedOn(data.customerConfig.is_like_enabled)}
          onPress={() => callbacks.navigateToCommunityPostDetails(community.slug, item.id)}
          onLike={() => callbacks.toggleLike(item.id)}
          onBookmark={() => callbacks.toggleBookmark(item.id)}
          onComments={() => callbacks.openComments(item)}
        />
      )}
    />
  );
}

function JoinBar({ data, callbacks }: Pick<CommunityProps, "data" | "callbacks">) {
  const { t } = useTranslation("community");
  const borderTopColor = useKittenTheme()["border-basic-color-2"];
  // Disables the button while the request runs, so that a second press cannot send another one.
  const isJoining = data.communitiesFetchStatus === fetchStatus.IN_PROGRESS;
  return (
    <ActionBar
      column="narrow"
      style={{ borderTopWidth: 1, borderTopColor }}
      accessoryRight={() => (
        <Button size="small" disabled={isJoining} onPress={() => void callbacks.joinCommunity()}>
          {t("joinCommunity").toUpperCase()}
        </Button>
      )}
    />
  );
}

/**
 * Join modes that offer the join button. A community without a join mode is treated like one with
 * `ON_SIGN_UP`. The element type is `unknown` so that `includes` accepts any value of `joinMode`,
 * whatever its declared type.
 */
const openModes: readonly unknown[] = [undefined, null, "", communityJoinModes.ON_SIGN_UP];

export function CommunityDashboardPage({ data, callbacks }: CommunityProps) {
  const { t } = useTranslation("community");
  const bar = useRef<TopNavBarHandle>(null);
  // Filters only posts that are already loaded; switching it sends no request.
  const [isUnresolvedOnly, setUnresolvedOnly] = useState(false);
  const { currentCommunityDetails: community, currentCommunityContents: contents } = data;
  const { details: load } = data.communityLoads;
  // biome-ignore lint/correctness/useExhaustiveDependencies: resets the filter when another community opens
  useEffect(() => setUnresolvedOnly(false), [community?.id]);
  // This return has to stay below the hooks, since React needs the same hooks in the same order on
  // each render. Any load status other than a failure, including a missing one, shows the loading
  // line.
  if (!community)
    return (
      <PageFrame onBack={callbacks.navigateBack}>
        {load?.status === fetchStatus.FAILED ? (
          <ErrorComponent
            errorHead={load.error?.errorMessage ?? undefined}
            errorBody=" "
            refresh={callbacks.fetchCommunityDetails}
          />
        ) : (
          <LoadingLine />
        )}
      </PageFrame>
    );
  const { isMember, privacyType, joinMode } = community;
  // All four conditions must hold. A visitor to a public community with `ON_PRODUCT_PURCHASE` sees
  // the products, whereas a member of the same community, or a visitor in subscription mode, sees
  // the posts. This join mode is not among `openModes`, so the join bar does not appear with the
  // products.
  const isForBuyers =
    !isMember &&
    privacyType === communityTypes.PUBLIC &&
    joinMode === communityJoinModes.ON_PRODUCT_PURCHASE &&
    !data.isSubscriptionMode;
  // Drops a post only if the filter is on and the post is answered. A post without a value for
  // `isAnswered` counts as unresolved and stays.
  const posts = contents.contentList.filter(({ isAnswered }) => !(isUnresolvedOnly && isAnswered));
  // Passed as an element, not as an inline component. A component defined here would be a new type
  // on every render, and React would mount the whole header again each time.
  const header = (
    <DashboardHeader
      data={data}
      community={community}
      isForBuyers={isForBuyers}
      shownCount={posts.length}
      isUnresolvedOnly={isUnresolvedOnly}
      onUnresolvedOnly={setUnresolvedOnly}
    />
  );
  // The create button for members uses the same callback as opening a post, but leaves out the
  // post id.
  return (
    <Layout level="4" style={styles.page}>
      <TopNavBar
        ref={bar}
        responsive
        title={community.title}
        navigationAction={callbacks.navigateBack}
        accessoryRight={
          isMember ? (
            <Button
              appearance="ghost"
              size="small"
              onPress={() => callbacks.navigateToCommunityPostDetails(community.slug)}
            >
              {t("create").toUpperCase()}
            </Button>
          ) : undefined
        }
      />
      {isForBuyers ? (
        <CommunityProducts data={data} callbacks={callbacks} header={header} />
      ) : (
        <Posts {...{ data, callbacks, community, posts, header, bar }} />
      )}
      {!isMember && openModes.includes(joinMode) && <JoinBar data={data} callbacks={callbacks} />}
    </Layout>
  );
}

/**
 * `belowBar` keeps the height of the top bar free above the banner, inside the list header.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  belowBar: { paddingTop: topNavBar.HEIGHT },
  block: { paddingHorizontal: 16, paddingTop: 16, gap: 8 },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", flexWrap: "wrap" },
  heading: { flexDirection: "row", alignItems: "center", gap: 8 },
  title: { textTransform: "capitalize" },
  notice: { margin: 16, marginBottom: 0, padding: 16, borderRadius: 8 },
  end: { textAlign: "center", paddingVertical: 16 },
});
