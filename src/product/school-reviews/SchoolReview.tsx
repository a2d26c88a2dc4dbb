/*
 * Draws the reviews of a school below a top bar, with a button for learners who haven't written
 * one yet. The bar lies over the list, and scroll events reach it through the `bar` ref, so its
 * height has to be kept free at the top of the page. The review data arrives as props, and apart
 * from toggling the drawer, actions are left to the callbacks.
 */
import { DrawerActions, useNavigation } from "@react-navigation/native";
import { useRef } from "react";
import { StyleSheet, View } from "react-native";
import { SchoolBar } from "@/catalog";
import { useTranslation } from "@/i18n";
import { BottomScreenActionBar } from "@/ui-mobile/cards";
import { ClearCache } from "@/ui-mobile/headers";
import { Layout } from "@/ui-mobile/layout";
import { ReviewCard } from "@/ui-mobile/ratings";
import { topNavBar } from "@/ui-mobile/sizes";
import { Button } from "@/ui-mobile/text";
import type { TopNavBarHandle } from "@/ui-mobile/top-nav-bar";
import type { ReviewProps } from "../reviews/models";
import { ReviewList } from "../reviews/ReviewList";

export function SchoolReview({ data, callbacks, helper }: ReviewProps) {
  const { t } = useTranslation("product");
  const navigation = useNavigation();
  const bar = useRef<TopNavBarHandle>(null);
  // Tells whether the list is present, not whether it has entries: an empty array also gives true.
  const hasReviews = Boolean(data.schoolReviewData?.allReviews);
  // The comparison with false is strict because `isCurrentUserReviewed` is undefined until the
  // review data is there, and the button must stay hidden until then. If the user id is 0, this
  // holds 0 and not false. The ternary below turns that into null, whereas `&&` would hand React
  // Native a bare 0 outside a `Text`.
  const mayReview = data.sharedUserId && data.schoolReviewData?.isCurrentUserReviewed === false;
  return (
    <Layout level="4" style={styles.page}>
      <SchoolBar
        // Remounts the top bar when the list of reviews appears. The list starts at its top, so a bar that was hidden
        // by scrolling must be visible again.
        key={String(hasReviews)}
        ref={bar}
        title={t("reviews")}
        hasDrawer={data.isDrawerEnabled}
        onMenu={() => navigation.dispatch(DrawerActions.toggleDrawer())}
        clearCache={callbacks.onClearCache}
        customerConfigData={data.customerConfig}
        appDisplayVersion={data.appDisplayVersion}
        isSignedIn={data.userData.sharedIsUserLoggedIn}
        photo={data.userData.sharedUserProfilePhoto}
        onSettings={callbacks.navigateToSettings}
        onSignIn={callbacks.navigateToSignIn}
        signInStatus="basic"
      >
        <ClearCache doClearCache={callbacks.onClearCache} />
      </SchoolBar>
      <View style={[styles.page, !hasReviews && styles.belowBar]}>
        <ReviewList
          record={data.schoolReviewData}
          reviewedId={data.COURSE_ID_FOR_SCHOOL_REVIEW}
          onLoadMoreReviews={callbacks.onLoadMoreReviews}
          ListHeaderComponent={<View style={styles.underBar} />}
          contentContainerStyle={styles.list}
          onScroll={(event) => bar.current?.handleScroll(event)}
          drawReview={(review) => (
            <View style={styles.card}>
              <ReviewCard reviewData={review} showApprovalPending={review.approvedStatus === 0} {...helper} />
            </View>
          )}
        />
      </View>
      {mayReview ? (
        <BottomScreenActionBar column="text" stacked>
          <Button text={t("rateUs").toUpperCase()} onPress={callbacks.goToAddReview} />
        </BottomScreenActionBar>
      ) : null}
    </Layout>
  );
}

/**
 * `underBar` is part of the list and scrolls away with it, while `belowBar` pads the page itself
 * and stays.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  underBar: { height: topNavBar.HEIGHT },
  belowBar: { paddingTop: topNavBar.HEIGHT },
  list: { paddingHorizontal: 14 },
  card: { paddingVertical: 8, paddingHorizontal: 2 },
});
