/*
 * Sells one course on a page of its own. `CoursePurchase` first settles the two fetches, the
 * lookup of the course's id and the course itself, and shows an error or a loading indicator until
 * both allow the page to be drawn. `Offer` then keeps the plan that the learner picks, so that the
 * price list and the purchase button work with the same `priceId`.
 */
import { useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import type { SetVariablePriceSummary } from "@/catalog";
import { fetchStatus } from "@/core/constants";
import { useTranslation } from "@/i18n";
import { InColumn } from "@/ui-mobile/column";
import { Layout } from "@/ui-mobile/layout";
import { Loading } from "@/ui-mobile/loading";
import { PriceSelector, SubscriptionTopCard } from "@/ui-mobile/plans";
import { Faq, ProductDescription } from "@/ui-mobile/product-page";
import { EnrollmentButton } from "@/ui-mobile/purchase";
import { ErrorComponent } from "@/ui-mobile/states";
import { Button } from "@/ui-mobile/text";
import { PageFrame } from "@/ui-mobile/top-nav-bar";
import type { ProductViewProps } from "../page/model";
import { IncludedFacts } from "./IncludedFacts";

/** The course's plans, and a button that buys the selected plan. */
function Offer({ data, callbacks }: ProductViewProps) {
  const { t } = useTranslation();
  const { coursePricing: pricing } = data.courseData;
  const [chosen, setChosen] = useState<number>();
  // Until the learner picks a plan, the one preselected in the pricing counts. Afterwards the
  // local choice wins, even if the pricing is loaded again.
  const priceId = chosen ?? pricing?.selctedVariablePrice.priceId;
  // The choice goes to two places: local state updates both controls here, and the callback
  // reports the plan to the code that handles the payment.
  const choose = (plan: SetVariablePriceSummary) => {
    setChosen(plan.priceId);
    callbacks.paymentCallbacks.onSetVariablePricing(plan);
  };
  // The learner can buy the course even if this device can't play it, because the learner may want to play it on
  // another device.
  const access = { ...data.courseAccessData, currentCourseHasAccessToPlayOnCurrentDevice: true };
  // Goes back two steps, past this page and the one before it.
  const leave = () => {
    callbacks.navigateBack();
    callbacks.navigateBack();
  };
  // Once the course is purchased, the plans and the purchase button give way to a single button
  // that leaves the page.
  if (data.courseAccessData.isCoursePurchased)
    return <Button text={t("payment:startLearning")} onPress={leave} />;
  return (
    <>
      <PriceSelector
        title="Select Validity"
        coursePricing={pricing}
        currentPriceId={priceId}
        onPress={choose}
      />
      <EnrollmentButton
        mode="single"
        data={{ ...data, courseAccessData: access }}
        callbacks={callbacks.paymentCallbacks}
        currentPriceId={priceId}
      />
    </>
  );
}

/** Page that sells a single course in a school that also sells plans for several courses. */
export default function CoursePurchase(view: ProductViewProps) {
  const { data, callbacks } = view;
  const course = data.courseData.courseDetails;
  const isFailed = [data.seoToIdFetchStatus, data.courseFetchStatus].includes(fetchStatus.FAILED);
  // Only the error and the loading indicator need this frame, because the finished page gets its
  // back button from `SubscriptionTopCard`.
  const inFrame = (children: React.ReactNode) => (
    <PageFrame title={data.backText} onBack={callbacks.goBack}>
      {children}
    </PageFrame>
  );
  if (isFailed) {
    // A failed id lookup takes precedence over a failed course fetch, and it decides two things:
    // which error is shown, and that no refresh is offered. Only a failure of the course fetch
    // alone can be retried here.
    const isUnknown = data.seoToIdFetchStatus === fetchStatus.FAILED;
    const error = isUnknown ? data.errorData.seoToIdFetchError : data.errorData.courseError;
    const refresh = isUnknown ? undefined : callbacks.errorCallbacks.onHandleRefresh;
    return inFrame(<ErrorComponent errorBody={error?.errorMessage} refresh={refresh} />);
  }
  // A course without an id, or with the id 0, also counts as still loading, even if the status
  // says SUCCESS.
  if (data.courseFetchStatus !== fetchStatus.SUCCESS || !course?.courseId)
    return inFrame(<Loading useThemeBackground size="medium" />);
  return (
    <Layout level="4" style={styles.page}>
      <ScrollView showsVerticalScrollIndicator={false}>
        <SubscriptionTopCard
          source={course.courseImageUrl}
          title={course.courseTitle}
          description={course.courseShortDescription}
          navigateBack={callbacks.goBack}
          navigateToSignIn={callbacks.navigateToSignIn}
          navigateToSegments={callbacks.navigateToSegments}
          showOverflowMenuIcon={data.sharedIsUserLoggedIn}
          onSignOut={callbacks.onSignOut}
          customerConfig={data.customerConfig}
        />
        <InColumn style={styles.column}>
          <IncludedFacts {...view} />
          <Offer {...view} />
          <ProductDescription
            string={course.courseShortDescription}
            fullDescription={course.courseDescription}
          />
          {data.currentFaqData && (
            <Faq currentFaqData={data.currentFaqData} faqDataFetchStatus={data.faqDataFetchStatus} />
          )}
        </InColumn>
      </ScrollView>
    </Layout>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  column: { padding: 16, gap: 20 },
});
