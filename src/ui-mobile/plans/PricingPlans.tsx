import { Pressable, StyleSheet, View } from "react-native";
import { useTranslation } from "@/i18n";
import { PageScroll } from "@/ui-mobile/column";
import { Layout } from "@/ui-mobile/layout";
import { Modal } from "@/ui-mobile/overlay";
import { Text } from "@/ui-mobile/text";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import type { Plan, PlanChooser } from "./models";
import { PricingPlanCard } from "./PricingPlanCard";
import { PricingPlanDetails } from "./PricingPlanDetails";
import { pickPlans } from "./planTexts";

export interface PricingPlansProps<Item extends Plan> {
  plans?: readonly Item[];
  /** Id of the selected plan. */
  currentPriceId?: number;
  currency: string;
  /**
   * Called when the learner selects a plan. Depending on the page, this enrols the learner, opens the checkout or only
   * stores the selection.
   */
  onChoose: (plan: Item) => void;
  chooser: PlanChooser<Item>;
}

const INLINE_COUNT = 3;

function Cards<Item extends Plan>(props: PricingPlansProps<Item> & { shown: readonly Item[] }) {
  const { shown, currentPriceId, currency, onChoose, chooser } = props;
  return shown.map((plan) => (
    <PricingPlanCard
      key={plan.priceId}
      priceItem={plan}
      isSelectedPlan={plan.priceId === currentPriceId}
      currency={currency}
      onExplain={chooser.explain}
      onChoose={(chosen) => {
        onChoose(chosen);
        chooser.close();
      }}
    />
  ));
}

/** The two full-screen dialogs for plans: the list of all plans, and the details of a single plan. */
export function PlanDialogs<Item extends Plan>(props: PricingPlansProps<Item>) {
  const { plans, chooser, currency } = props;
  return (
    <>
      <Modal visible={chooser.isListOpen} isFullScreen onClose={chooser.close}>
        <Layout level="4" style={styles.page}>
          <TopNavBar title="Pricing Pan" navigationIcon="back" navigationAction={chooser.close} />
          <PageScroll column="form" contentContainerStyle={styles.list}>
            <Cards {...props} shown={pickPlans(plans)} />
          </PageScroll>
        </Layout>
      </Modal>
      {/* This `Modal` has no `onClose`, so the back key doesn't close it. The details have a back button. */}
      <Modal visible={Boolean(chooser.explained)} isFullScreen>
        {chooser.explained && (
          <PricingPlanDetails priceItem={chooser.explained} currency={currency} onClose={chooser.close} />
        )}
      </Modal>
    </>
  );
}

/**
 * A list of the first few plans, without the default plan, because the product's page already shows that plan. Renders
 * nothing if the product has only one plan.
 */
export function OtherPricingPlans<Item extends Plan>(props: PricingPlansProps<Item>) {
  const { plans = [], chooser } = props;
  const { t } = useTranslation();
  if (plans.length < 2) return null;
  return (
    <View style={styles.block}>
      <Text category="h5" role="heading">
        {t("payment:otherPricingPlans")}
      </Text>
      <Cards {...props} shown={pickPlans(plans, { withoutDefault: true, count: INLINE_COUNT })} />
      {plans.length > INLINE_COUNT && (
        <Pressable role="link" hitSlop={12} onPress={chooser.openList}>
          <Text category="p2" status="primary">
            {t("product:viewAll")}
          </Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { padding: 16, gap: 12 },
  block: { gap: 12 },
});
