/*
 * Lists a course's plans as `PricingCard`s and reports a pressed one through `onPress`. It keeps
 * no selection of its own: the caller passes the new id back as `currentPriceId` to move the mark.
 */
import { StyleSheet, View, type ViewStyle } from "react-native";
import { Text } from "@/ui-mobile/text";
import { type PricedPlan, PricingCard } from "./PricingCard";

interface PriceSelectorProps<Plan extends PricedPlan> {
  coursePricing?: (PricedPlan & { variablePrices?: Plan[]; selctedVariablePrice?: PricedPlan }) | null;
  /** Id of the selected plan. The default is the plan that is selected in `coursePricing`. */
  currentPriceId?: number;
  onPress: (plan: Plan) => void;
  title?: string;
  disabled?: boolean;
  wrapperStyles?: ViewStyle;
}

/**
 * For the card that stands in when there are no plans. It is already checked, so a press has
 * nothing to choose.
 */
const ignore = () => undefined;

/** A list of plans with different validities, from which the learner selects one. */
export function PriceSelector<Plan extends PricedPlan>(props: PriceSelectorProps<Plan>) {
  const { coursePricing: pricing, onPress, title, disabled = false, wrapperStyles } = props;
  if (!pricing) return null;
  // Sorts a copy, because `sort` would reorder the caller's array. A plan without an id counts as
  // 0.
  const plans = [...(pricing.variablePrices ?? [])].sort((a, b) => (a.priceId ?? 0) - (b.priceId ?? 0));
  // `??` lets an id of 0 win over the stored selection.
  const chosen = props.currentPriceId ?? pricing.selctedVariablePrice?.priceId;
  const shared = { disabled, wrapperStyles };
  return (
    <View style={styles.column}>
      {title ? (
        <Text category="h6" role="heading">
          {title}
        </Text>
      ) : null}
      {plans.length ? (
        plans.map((plan) => (
          <PricingCard
            key={plan.priceId}
            {...shared}
            variablePrice={plan}
            isChecked={plan.priceId === chosen}
            onPress={onPress}
          />
        ))
      ) : (
        <PricingCard {...shared} isChecked variablePrice={pricing as PricedPlan} onPress={ignore} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 8 } });
