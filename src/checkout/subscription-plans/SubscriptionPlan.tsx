/*
 * Shows the page of a single plan, from its picture and description to its contents, prices and
 * questions. The fetch status selects one of three views: a loading page, an error with a retry,
 * or the details. The same view object with data and callbacks is handed down to the parts, so
 * they hold no copies of the plan. Parts whose data is missing are left out.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { retryOf } from "@/core/app-state";
import { fetchStatus } from "@/core/constants";
import { StripHTML } from "@/core/utils";
import { useTranslation } from "@/i18n";
import { InColumn } from "@/ui-mobile/column";
import { Layout } from "@/ui-mobile/layout";
import { Loading } from "@/ui-mobile/loading";
import { SubscriptionTopCard } from "@/ui-mobile/plans";
import { Faq } from "@/ui-mobile/product-page";
import { ErrorComponent } from "@/ui-mobile/states";
import { Text } from "@/ui-mobile/text";
import { PageFrame } from "@/ui-mobile/top-nav-bar";
import type { SubscriptionsView } from "../plans/useSubscriptions";
import { PlanContents } from "./PlanContents";
import { SubscriptionPriceSelector } from "./SubscriptionPriceSelector";

/**
 * The link for changing the subscription and the back button do the same: both return to the
 * previous screen.
 */
function Head({ data, callbacks }: SubscriptionsView) {
  const { t } = useTranslation("subscription");
  const { currentSubscriptionDetails: plan = {} } = data;
  return (
    <SubscriptionTopCard
      source={plan.imageUrl}
      title={plan.title}
      navBarTitle={t("subscriptions")}
      isMostPopular={plan.mostPopular}
      actionText={t("changeSubscription").toUpperCase()}
      onActionTextPress={callbacks.navigateBack}
      navigateBack={callbacks.navigateBack}
      navigateToSignIn={callbacks.navigateToSignIn}
      navigateToSegments={callbacks.navigateToSegments}
      showOverflowMenuIcon={data.sharedIsUserLoggedIn}
      onSignOut={callbacks.onSignOut}
      customerConfig={data.customerConfig}
    />
  );
}

/** Converts HTML to plain text, and keeps the line breaks between paragraphs. */
const plainText = (html: string) =>
  StripHTML(html.replace(/&nbsp;/gi, " ").replace(/<br\s*\/?>|<\/(?:p|div|li|h\d)>/gi, "$&\n")).trim();

/**
 * The short description is cut off after two lines, while the full one is converted from HTML. Two
 * paragraphs "One" and "Two" first get a line break after each closing tag, then the tags are
 * removed, and trimming drops the last break.
 */
function Details(view: SubscriptionsView) {
  const { currentSubscriptionDetails: plan = {}, currentFaqData: questions } = view.data;
  return (
    <>
      {plan.shortDescription ? (
        <Text category="p1" numberOfLines={2}>
          {plan.shortDescription}
        </Text>
      ) : null}
      <View>
        <PlanContents {...view} />
      </View>
      {/* `plan` is empty if the school has no plan with the requested id. */}
      {plan.id ? <SubscriptionPriceSelector {...view} /> : null}
      {plan.description ? <Text category="p2">{plainText(plan.description)}</Text> : null}
      {questions && <Faq currentFaqData={questions} faqDataFetchStatus={questions.fetchStatus} />}
    </>
  );
}

export function SubscriptionPlan(view: SubscriptionsView) {
  const { t } = useTranslation("subscription");
  const { subscriptionFetchStatus: status, subscriptionError } = view.data;
  // Idle counts as loading, because the request hasn't started yet. Otherwise the page would
  // briefly appear with an empty plan.
  if (status === fetchStatus.IDLE || status === fetchStatus.IN_PROGRESS)
    return (
      <PageFrame title={t("subscriptions")} onBack={view.callbacks.navigateBack}>
        <Loading size="tiny" status="primary" />
      </PageFrame>
    );
  // The head stays visible if the request failed, so the learner can still go back or open the
  // menu beside the error.
  return (
    <Layout level="4" style={styles.page}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.grow}>
        <Head {...view} />
        <InColumn style={styles.column}>
          {status === fetchStatus.FAILED ? (
            <ErrorComponent errorBody={subscriptionError.errorMessage} refresh={retryOf(subscriptionError)} />
          ) : (
            <Details {...view} />
          )}
        </InColumn>
      </ScrollView>
    </Layout>
  );
}

/**
 * The scrolled content and the column grow to the height of the screen, so that short content such
 * as the error can use the whole space.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  grow: { flexGrow: 1 },
  column: { padding: 16, gap: 20, flexGrow: 1 },
});
