/*
 * Shows links, tags and the selectors that look like fields. The two groups of tags keep the
 * chosen name in state, so they are components; the links and selectors are plain elements with
 * fixed props.
 */
import { useState } from "react";
import { iconConstants } from "@/assets";
import { Link, ListSelector, Tag, Tags } from "@/ui-mobile/links";
import { Row } from "../Row";
import { Surface } from "../Surface";
import type { GallerySection } from "../section";

/**
 * For links and selectors that lead nowhere here.
 */
const nothing = () => undefined;

/**
 * The state holds a name, not an index, and each tag compares it with its own, so exactly one of
 * the three is selected. Tapping the chosen one again changes nothing. "New" has no onSelect and
 * stays outside the choice.
 */
function Chips() {
  const [chosen, setChosen] = useState("Physics");
  return (
    <Surface>
      <Row>
        {["Physics", "Chemistry", "Biology"].map((name) => (
          <Tag key={name} title={name} isSelected={name === chosen} onSelect={() => setChosen(name)} />
        ))}
        <Tag title="New" variant="tiny" />
      </Row>
    </Surface>
  );
}

/**
 * The same single choice as in Chips, but with the other tag component, which reports a tap
 * through onPress.
 */
function ChipButtons() {
  const [chosen, setChosen] = useState("Newest");
  return (
    <Row>
      {["Newest", "Oldest"].map((name) => (
        <Tags key={name} title={name} isSelected={name === chosen} onPress={() => setChosen(name)} />
      ))}
    </Row>
  );
}

/**
 * The last selector is required, has no value and is told to show its error, so it appears as it
 * would after a form was sent without it.
 */
export const links: GallerySection = {
  title: "Links and tags",
  specimens: [
    {
      name: "Links",
      show: (
        <Row>
          <Link text="Forgot password?" onPress={nothing} />
          <Link text="Terms" color="primary" onPress={nothing} />
          <Link text="Privacy" color="secondary" cancelUnderLine onPress={nothing} />
        </Row>
      ),
    },
    { name: "Tags", show: Chips },
    { name: "Chips", show: ChipButtons },
    {
      name: "Selectors",
      show: (
        <>
          <ListSelector
            label="Country"
            isRequired
            defaultPlaceholder="Where do you live?"
            labelIconName={iconConstants.calendar}
            onPress={nothing}
          />
          <ListSelector label="Country" selectedValue="India" isSelectorLabel onPress={nothing} />
          <ListSelector
            label="Address"
            isRequired
            shouldShowError
            defaultPlaceholder="Needed for the invoice"
          />
        </>
      ),
    },
  ],
};
