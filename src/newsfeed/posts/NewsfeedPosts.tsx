/*
 * Frames the posts of one type with a top bar and covers the states in which there is no list to
 * show. The type, the fetch status and the error come from the feeds bundle and lead to a loading
 * line, an error page or the bar with PostsListing. Bar and listing are linked in both directions:
 * the listing can make the calendar button appear through setShowCalendarMenu, and the button
 * calls setCalendarVisible on the ref that both share.
 */
import { useRef, useState } from "react";
import { StyleSheet } from "react-native";
import { iconConstants } from "@/assets";
import { fetchStatus } from "@/core/constants";
import { useTranslation } from "@/i18n";
import { useBackKey } from "@/navigation";
import { TopNavigationAction } from "@/ui-mobile/bars";
import { Icon } from "@/ui-mobile/icons";
import { Layout } from "@/ui-mobile/layout";
import { LoadingLine } from "@/ui-mobile/loading";
import { ErrorComponent } from "@/ui-mobile/states";
import { useKittenTheme } from "@/ui-mobile/theme";
import { PageFrame, TopNavBar } from "@/ui-mobile/top-nav-bar";
import { fetchType } from "../feeds/constants";
import type { FeedsProps } from "../feeds/FeedsAdapter";
import { isLoading } from "../parts/ListEnd";
import { type ListingHandle, useHomeWithoutType } from "./listing";
import { PostsListing } from "./PostsListing";

function CalendarButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation("newsfeed");
  const tintColor = useKittenTheme()["background-alternative-color-1"];
  return (
    <TopNavigationAction
      accessibilityLabel={t("jumpToDate")}
      icon={<Icon name={iconConstants.calendar} style={{ width: 24, height: 24, tintColor }} />}
      onPress={onPress}
    />
  );
}

/** Page with the posts of one type. */
export function NewsfeedPosts({ data, callbacks }: FeedsProps) {
  const { t } = useTranslation("common");
  // Goes to TopNavBar as its ref and to the listing as topNavRef. The handle's setCalendarVisible
  // is optional, so a press on the calendar button does nothing while it isn't set.
  const bar = useRef<ListingHandle>(null);
  // Nothing here sets this back to false, so the button stays for as long as the page is mounted.
  const [hasCalendar, setHasCalendar] = useState(false);
  const {
    feedsCurrentPostTypeId: postTypeId,
    currentPostTypeFeedsFetchStatus: status,
    currentPostTypeFeedsFetchType: kind,
    currentPostTypeFeedsError: error,
  } = data.feedsBundleData;
  // The back key and useHomeWithoutType are set up above the early returns, because React needs
  // the same hooks in the same order on each render.
  useBackKey(() => {
    callbacks.navigateBack();
    return true;
  });
  useHomeWithoutType({ data, callbacks });
  // Only a first load replaces the page with the loading line. During any other kind of fetch the
  // list stays mounted, so the posts already shown don't vanish.
  const isFirst = kind === fetchType.NO_LOAD || kind === fetchType.FIRST_LOAD;
  if (!postTypeId || (isFirst && isLoading(status)))
    return (
      <PageFrame
        title={postTypeId ? callbacks.getPostTypeName(postTypeId) : ""}
        onBack={callbacks.navigateBack}
      >
        <LoadingLine />
      </PageFrame>
    );
  if (status === fetchStatus.FAILED)
    return (
      <Layout level="4" style={styles.page}>
        <ErrorComponent
          variant="actionBar"
          errorBody={error.errorMessage}
          primaryButtonAction={() => callbacks.fetchFeedsListForSelectedPostTypes(false, false)}
          secondaryButtonText={t("goBack")}
          secondaryButtonAction={callbacks.navigateBack}
        />
      </Layout>
    );
  // A type is certain here, since the first return covers a missing one.
  return (
    <Layout level="4" style={styles.page}>
      <TopNavBar
        ref={bar}
        responsive
        alignment="center"
        title={callbacks.getPostTypeName(postTypeId)}
        navigationIcon="back"
        navigationAction={callbacks.navigateBack}
        accessoryRight={
          hasCalendar ? <CalendarButton onPress={() => bar.current?.setCalendarVisible?.()} /> : undefined
        }
      />
      <PostsListing
        postTypeId={postTypeId}
        topNavRef={bar}
        setShowCalendarMenu={() => setHasCalendar(true)}
      />
    </Layout>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
