/*
 * Connects the certificate page to the store and to navigation. `CertificatePage` reads the
 * selected store values, reshapes them into the `data` that `Certificate` expects, and passes them
 * on with a fixed set of callbacks.
 */
import { useMemo } from "react";
import { navigatorScreens } from "@/core/constants";
import { EnrollmentState } from "@/core/enums";
import { useStore } from "@/core/store";
import { navigate, navigateBack, navigationGate, type PageRoute } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { navigateToSignIn } from "../page/navigation";
import { Certificate, type CertificateProps } from "./Certificate";

const CertificateScreen = templateSelector("Certificate", { default: Certificate });

/**
 * Defined outside the component, so every render passes the same object.
 */
const callbacks: CertificateProps["callbacks"] = {
  goBack: navigateBack,
  goToSignIn: navigateToSignIn,
  goToTestPlayer: (test) => navigate(navigatorScreens.TEST_PLAYER, test),
};

function CertificatePage({ route }: { route: PageRoute<"certificates"> }) {
  const store = useStore(
    "selectCurrentCourseCertificate",
    "selectCurrentCourseId",
    "selectUserEnrollmentState",
    "selectUserSelectedDownloadDir",
    "selectSharedIsUserLoggedIn",
  );
  // A route without a title gives an empty one, not the text "undefined".
  const title = String(route.params?.title ?? "");
  // The object is rebuilt only when `title` or `store` changes. The fetch status is read from the
  // certificate record itself, so it is undefined while that is null.
  const data = useMemo(
    () => ({
      title,
      isSignedIn: store.sharedIsUserLoggedIn,
      courseId: store.currentCourseId,
      certificateAccessData: {
        isCoursePurchased: store.userEnrollmentState === EnrollmentState.PURCHASED,
        userSelectedDownloadDir: store.userSelectedDownloadDir,
      },
      courseCertificate: store.currentCourseCertificate,
      certificateFetchStatus: store.currentCourseCertificate?.fetchStatus,
    }),
    [title, store],
  );
  return <CertificateScreen data={data} callbacks={callbacks} />;
}

export default navigationGate(CertificatePage);
