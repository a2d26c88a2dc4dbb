/*
 * Shows toggles, check boxes and radio buttons. Each status is drawn switched on, followed by the
 * off and disabled states. The radio group alone keeps its selection in the gallery's own state.
 */
import { useState } from "react";
import { CheckBox, Radio, RadioGroup, Toggle } from "@/ui-mobile/fields";
import { Row } from "../Row";
import type { GallerySection } from "../section";

const statuses = ["basic", "primary", "secondary", "accent", "success", "error"];

/**
 * Holds the selected index, which counts the radios in the order they are written: 0 is "Every
 * day". The disabled one still takes index 2, so reordering the radios changes what an index
 * means.
 */
function Radios() {
  const [selected, setSelected] = useState(0);
  return (
    <RadioGroup selectedIndex={selected} onChange={setSelected}>
      <Radio>Every day</Radio>
      <Radio>Once a week</Radio>
      <Radio disabled>Never</Radio>
    </RadioGroup>
  );
}

/**
 * A bare `defaultValue` means true, so these controls start switched on. Those without words carry
 * an accessibility label instead. `Radios` is passed as a component, not an element, and the
 * section view creates it.
 */
export const choices: GallerySection = {
  title: "Choices",
  specimens: [
    {
      name: "Toggles",
      show: (
        <Row>
          {statuses.map((status) => (
            <Toggle key={status} defaultValue status={status} accessibilityLabel={status} />
          ))}
          <Toggle accessibilityLabel="off" />
          <Toggle disabled accessibilityLabel="disabled" />
          <Toggle disabled defaultValue accessibilityLabel="on and disabled" />
        </Row>
      ),
    },
    {
      name: "Check boxes",
      show: (
        <Row>
          {statuses.map((status) => (
            <CheckBox key={status} defaultValue status={status} accessibilityLabel={status} />
          ))}
          <CheckBox accessibilityLabel="empty" />
          <CheckBox disabled accessibilityLabel="disabled" />
          <CheckBox disabled defaultValue accessibilityLabel="marked and disabled" />
        </Row>
      ),
    },
    {
      name: "With words",
      show: (
        <>
          <Toggle checked>Download over Wi-Fi only</Toggle>
          <CheckBox checked>I have read the terms</CheckBox>
        </>
      ),
    },
    { name: "Radio buttons", show: Radios },
  ],
};
