/*
 * Lets the learner choose one of a product's price plans on a page of its own. A tap on a card
 * reports the plan to the parent, which passes the choice back as `currentPriceId` to move the
 * check mark.
 */
import { StyleSheet } from "react-native";
import type { SetVariablePriceSummary } from "@/catalog";
import { useTranslation } from "@/i18n";
import { BottomScreenActionBar } from "@/ui-mobile/cards";
import { PageScroll } from "@/ui-mobile/column";
import { Layout } from "@/ui-mobile/layout";
import { PricingCard } from "@/ui-mobile/plans";
import { Button } from "@/ui-mobile/text";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";

interface PricingPlanSelectListProps {
  variables: readonly SetVariablePriceSummary[];
  currentPriceId?: number;
  /** Selects the plan at once. The list stays open. */
  onPress: (plan: SetVariablePriceSummary) => void;
  /**
   * Called by both the top bar and the select button. Neither passes a plan, so leaving through
   * the top bar doesn't undo a choice.
   */
  close: () => void;
}

export function PricingPlanSelectList(props: PricingPlanSelectListProps) {
  const { variables, currentPriceId, onPress, close } = props;
  const { t } = useTranslation("product");
  // Sorts a copy, because `sort` would reorder the caller's array. A missing id counts as 0: the
  // ids 12, none and 5 come out as none, 5, 12.
  const ordered = [...variables].sort((a, b) => (a.priceId ?? 0) - (b.priceId ?? 0));
  return (
    <Layout level="4" style={styles.page}>
      <TopNavBar title={t("selectPlan")} navigationAction={close} />
      <PageScroll column="form" style={styles.page} contentContainerStyle={styles.list}>
        {ordered.map((plan) => (
          <PricingCard
            key={plan.priceId}
            variablePrice={plan}
            isChecked={plan.priceId === currentPriceId}
            onPress={onPress}
          />
        ))}
      </PageScroll>
      <BottomScreenActionBar>
        <Button size="small" text={t("select")} onPress={close} />
      </BottomScreenActionBar>
    </Layout>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { padding: 16, gap: 8 },
});
