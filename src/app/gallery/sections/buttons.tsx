/*
 * Shows buttons and icon buttons in their appearances, statuses and sizes. Two typed lists drive
 * the rows, so a status added to the first appears in every appearance and among the icon buttons
 * at once.
 */
import { iconConstants } from "@/assets";
import { Icon, IconButton } from "@/ui-mobile/icons";
import { Button, type ButtonAppearance, type KitStatus, type Size } from "@/ui-mobile/text";
import { Row } from "../Row";
import type { GallerySection } from "../section";

/**
 * The type rejects a misspelt status, but it does not report one that is absent from the list.
 * Each entry is also the React key and the visible label, so it must occur only once.
 */
const statuses: KitStatus[] = ["primary", "secondary", "accent", "success", "error", "basic"];
const sizes: Size[] = ["tiny", "small", "medium", "large", "giant"];

/**
 * Builds one specimen of seven buttons: one per status, plus a disabled one that leaves its status
 * to the component's default. The appearance doubles as the specimen's name, which is a React key,
 * so call this once per appearance.
 */
const inAllStatuses = (appearance: ButtonAppearance) => ({
  name: appearance,
  show: (
    <Row>
      {statuses.map((status) => (
        <Button key={status} text={status} {...{ status, appearance }} />
      ))}
      <Button text="disabled" disabled appearance={appearance} />
    </Row>
  ),
});

/**
 * Icon buttons have no text, so each gets an accessibility label that tells a screen reader which
 * variant it is. The long label shows how a button copes with text wider than its cell.
 */
export const buttons: GallerySection = {
  title: "Buttons",
  specimens: [
    inAllStatuses("filled"),
    inAllStatuses("outline"),
    inAllStatuses("ghost"),
    {
      name: "Sizes",
      show: (
        <Row>
          {sizes.map((size) => (
            <Button key={size} text={size} size={size} />
          ))}
        </Row>
      ),
    },
    {
      name: "With icons, and a long label",
      show: (
        <>
          <Row>
            <Button
              text="Download"
              accessoryLeft={(offered) => <Icon name={iconConstants.download} {...offered} />}
            />
            <Button
              text="Next"
              appearance="outline"
              accessoryRight={(offered) => <Icon name={iconConstants.right} {...offered} />}
            />
          </Row>
          <Button text="Continue with the lesson where you stopped yesterday evening" />
        </>
      ),
    },
    {
      name: "Icon buttons",
      show: (
        <Row>
          {statuses.map((status) => (
            <IconButton
              key={status}
              name={iconConstants.bookmark}
              status={status}
              accessibilityLabel={status}
            />
          ))}
          <IconButton name={iconConstants.bookmark} appearance="ghost" accessibilityLabel="ghost" />
          <IconButton name={iconConstants.bookmark} disabled accessibilityLabel="disabled" />
        </Row>
      ),
    },
  ],
};
