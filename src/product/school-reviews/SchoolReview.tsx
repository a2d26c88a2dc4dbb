import { DrawerActions, useNavigation } from "@react-navigation/native";
import { useRef } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { useTranslation } from "@/i18n";
import { Layout } from "@/ui-mobile/controls";
import { ClearCache } from "@/ui-mobile/headers";
import { ReviewCard } from "@/ui-mobile/ratings";
import { topNavBar } from "@/ui-mobile/sizes";
import { ProfileThumbnail } from "@/ui-mobile/states";
import { Button, Text } from "@/ui-mobile/text";
import { TopNavBar, type TopNavBarHandle } from "@/ui-mobile/top-nav-bar";
import type { ReviewProps } from "../reviews/models";
import { ReviewList } from "../reviews/ReviewList";

/** Without a drawer the way to the account is here. */
function Account({ data, callbacks }: ReviewProps) {
  const { t } = useTranslation("common");
  if (data.userData.sharedIsUserLoggedIn)
    return (
      <ProfileThumbnail
        imgUrl={data.userData.sharedUserProfilePhoto}
        onThumbnailPress={callbacks.navigateToSettings}
      />
    );
  return (
    <Pressable role="button" hitSlop={12} onPress={callbacks.navigateToSignIn}>
      <Text>{t("signIn")}</Text>
    </Pressable>
  );
}

/** What learners say about the school. */
export function SchoolReview(props: ReviewProps) {
  const { data, callbacks, helper } = props;
  const { t } = useTranslation("product");
  const navigation = useNavigation();
  const bar = useRef<TopNavBarHandle>(null);
  const mayReview = data.sharedUserId && data.schoolReviewData?.isCurrentUserReviewed === false;
  return (
    <Layout level="4" style={styles.page}>
      <TopNavBar
        // Another list begins at its top, where the bar is there again.
        key={String(Boolean(data.schoolReviewData?.allReviews))}
        ref={bar}
        title={t("reviews")}
        customerConfigData={data.customerConfig}
        navigationIcon={data.isDrawerEnabled ? "menu" : "none"}
        navigationAction={() => navigation.dispatch(DrawerActions.toggleDrawer())}
        accessoryRight={() => (
          <View style={styles.actions}>
            <ClearCache doClearCache={callbacks.onClearCache} />
            {!data.isDrawerEnabled && <Account {...props} />}
          </View>
        )}
      />
      <View style={styles.page}>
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
        <Button style={styles.rate} text={t("rateUs").toUpperCase()} onPress={callbacks.goToAddReview} />
      ) : null}
    </Layout>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  underBar: { height: topNavBar.HEIGHT },
  actions: { flexDirection: "row", alignItems: "center" },
  list: { paddingHorizontal: 16 },
  card: { paddingVertical: 8, paddingHorizontal: 2 },
  rate: { margin: 12 },
});
