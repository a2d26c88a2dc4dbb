/*
 * Draws the certificate page of a course below a navigation bar. `CertificateContent` picks one
 * view in a fixed order: the sign-in prompt, the error, the loading indicator, and at last the
 * certificate card with the tests. This code keeps no state of its own. What it shows comes in
 * through `data`, and presses leave through `callbacks`, except that a press on a test of an
 * unpurchased course ends in a toast.
 */
import { StyleSheet } from "react-native";
import { retryOf } from "@/core/app-state";
import { fetchStatus } from "@/core/constants";
import { showToast } from "@/core/services";
import type { CourseCertificateDetails } from "@/courses";
import { useTranslation } from "@/i18n";
import { PageScroll } from "@/ui-mobile/column";
import { Layout } from "@/ui-mobile/layout";
import { Loading } from "@/ui-mobile/loading";
import { ErrorComponent, SignInFirst } from "@/ui-mobile/states";
import { Text } from "@/ui-mobile/text";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import { CertificateCard } from "./CertificateCard";
import { CertificateTests } from "./CertificateTests";

export interface CertificateProps {
  data: {
    /** Title of the course. */
    title: string;
    /** False for visitors, who can't earn certificates. */
    isSignedIn: boolean;
    courseId: number;
    certificateAccessData: { isCoursePurchased: boolean; userSelectedDownloadDir: string | null };
    courseCertificate: CourseCertificateDetails | null;
    /**
     * Undefined as long as there is no certificate record, which the page shows as loading.
     */
    certificateFetchStatus: CourseCertificateDetails["fetchStatus"] | undefined;
  };
  callbacks: {
    goBack: () => void;
    goToSignIn: () => void;
    goToTestPlayer: (test: { id: number; title?: string | null }) => void;
  };
}

function CertificateContent({ data, callbacks }: CertificateProps) {
  const { t } = useTranslation();
  const { courseCertificate: certificate, certificateFetchStatus: status, certificateAccessData } = data;
  // Visitors leave here before the status is looked at, so a fetch that failed or never started
  // can't hide the sign-in prompt.
  if (!data.isSignedIn) return <SignInFirst onPress={callbacks.goToSignIn} />;
  // This check has to precede the next one: FAILED also differs from SUCCESS, so a failure would
  // otherwise look like endless loading.
  if (status === fetchStatus.FAILED)
    return (
      <ErrorComponent errorBody={certificate?.error?.errorMessage} refresh={retryOf(certificate?.error)} />
    );
  // Every other status, undefined included, counts as loading. Testing `certificate` as well lets
  // the code below read it without null checks.
  if (status !== fetchStatus.SUCCESS || !certificate)
    return <Loading useThemeBackground size="medium" status="primary" />;

  const tests = certificate.certificateTests;
  // Learners who haven't bought the course still see the list of tests, but a press only tells
  // them to buy.
  const goToTest = (id: number, title?: string | null) => {
    if (certificateAccessData.isCoursePurchased) callbacks.goToTestPlayer({ id, title });
    else showToast(t("Buy_to_access_this_test"));
  };
  return (
    <PageScroll showsVerticalScrollIndicator={false} contentContainerStyle={styles.column}>
      <Text category="h6" role="heading">
        {t("Certificate")}
      </Text>
      <CertificateCard
        certificateData={certificate}
        courseId={data.courseId}
        userSelectedDownloadDir={certificateAccessData.userSelectedDownloadDir}
      />
      {tests.length > 0 && (
        <Text category="label" role="heading" style={styles.heading}>
          {`${t("Certificate_tests")} (${tests.length})`}
        </Text>
      )}
      {tests.map((test, index) => (
        <CertificateTests key={String(test.quiz_id)} data={test} index={index} goToTest={goToTest} />
      ))}
    </PageScroll>
  );
}

/** The learner's certificate for a course, and the tests that are required for it. */
export const Certificate = (props: CertificateProps) => (
  <Layout level="4" style={styles.page}>
    <TopNavBar alignment="center" title={props.data.title} navigationAction={props.callbacks.goBack} />
    <CertificateContent {...props} />
  </Layout>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  column: { padding: 16, paddingBottom: 32 },
  heading: { marginTop: 24, marginBottom: 4, textTransform: "uppercase" },
});
