import { useState } from "react";
import { View } from "react-native";
import { Tab } from "@/ui-mobile/controls";
import { TabBar } from "@/ui-mobile/fields";

interface SalesSegmentTabsProps {
  segmentOne?: string;
  segmentTwo?: string;
  segmentThree?: string;
  /** Gets the chosen part, from 1. */
  getState: (segment: number) => void;
}

/** Switches between up to three parts of a product's page. A part without a title keeps its place. */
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
