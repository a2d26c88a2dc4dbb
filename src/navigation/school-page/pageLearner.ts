import type { AppStore } from "@/core/store";
import type { PageLearner } from "@/core/webview";

/** What the school's pages are told of the learner, so that they open signed in. */
export const pageLearnerIn = (store: AppStore): PageLearner => ({
  userEmail: store.selectSharedUserEmail(),
  mobileNumber: store.selectSharedUserMobileNum(),
  userName: store.selectSharedUserName(),
  profilePic: store.selectSharedUserProfilePhoto(),
  authToken: store.selectSharedAuthToken(),
  userId: store.selectSharedUserId(),
  segmentId: store.selectSegmentId(),
});
