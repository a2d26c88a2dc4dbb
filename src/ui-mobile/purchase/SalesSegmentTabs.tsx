import { useState } from "react";
import { View } from "react-native";
import { Tab } from "@/ui-mobile/controls";
import { TabBar } from "@/ui-mobile/fields";

interface SalesSegmentTabsProps {
  segmentOne?: string;
  segmentTwo?: string;
  segmentThree?: string;
  /** Called with the number of the selected tab, starting at 1. */
  getState: (segment: number) => void;
}

/** Tabs for up to three parts of a product's page. A tab without a title still takes up its space. */
export function SalesSegmentTabs(props: SalesSegmentTabsProps) {
  const { segmentOne = "", segmentTwo = "", segmentThree = "", getState } = props;
  const [index, setIndex] = useState(0);
  const choose = (chosen: number) => {
    setIndex(chosen);
    getState(chosen + 1);
  };
  return (
    <TabBar selectedIndex={index} onSelect={choose}>
      {segmentOne ? <Tab title={segmentOne} /> : <View />}
      {segmentTwo ? <Tab title={segmentTwo} /> : <View />}
      {segmentThree ? <Tab title={segmentThree} /> : <View />}
    </TabBar>
  );
}
