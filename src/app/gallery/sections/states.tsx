/*
 * Gathers empty and error states, form controls, settings rows, placeholder thumbnails and a file
 * chooser. Most specimens are fixed elements with handlers that do nothing; only the chooser keeps
 * state and is passed as a component. The two full states sit inside Phone, the others stand
 * directly in the gallery.
 */
import { useState } from "react";
import { iconConstants } from "@/assets";
import {
  AccordInfo,
  CourseThumbnail,
  EmptyComponent,
  ErrorComponent,
  FileChooser,
  RadioButtons,
  TextListItem,
  ToggleWithLabel,
} from "@/ui-mobile/states";
import { Button, Text } from "@/ui-mobile/text";
import { Phone } from "../Phone";
import type { GallerySection } from "../section";

/**
 * Still needed although it does nothing, because the components are shown with their press
 * handlers set.
 */
const nothing = () => undefined;
/**
 * One sentence reused as error reason, row label, toggle label and course title, so wrapping and
 * cutting off can be compared between them.
 */
const longText =
  "The video of the third lesson stops after two minutes on my phone, on the way home as well as over the network of the library";
/**
 * The label doubles as the key, so labels must stay distinct.
 */
const qualities = ["Low", "Medium", "High"].map((label) => ({ key: label, label }));

function Chooser() {
  // Two separate states: whether the chooser is open, and what was chosen last. Closing without a
  // choice changes only the first, so an earlier choice stays on screen.
  const [isOpen, setOpen] = useState(false);
  // Without an initial value this starts as undefined, and no source line appears before the first
  // choice.
  const [source, setSource] = useState<number>();
  const close = () => setOpen(false);
  return (
    <>
      <Button text="Attach a file" onPress={() => setOpen(true)} />
      {source && <Text>Source {source}</Text>}
      <FileChooser
        shouldShowFileChooser={isOpen}
        onFileChooserClose={close}
        onFileChooseModeSelected={(chosen) => {
          // Choosing does not close the chooser by itself here: the handler stores the choice and
          // then closes it through the same function that a dismissal uses.
          setSource(chosen);
          close();
        }}
      />
    </>
  );
}

/**
 * The radio groups cover a preselected required group, an error with icon and caption, and a
 * read-only one. The thumbnails go from a normal title through a very long one and a 40 by 40 tile
 * down to no title at all.
 */
export const states: GallerySection = {
  title: "States and small pieces",
  specimens: [
    {
      name: "Nothing here yet",
      show: (
        <Phone>
          <EmptyComponent
            title="No enrolled courses"
            message="Sign in to see the courses that you bought."
            action={nothing}
          />
        </Phone>
      ),
    },
    {
      name: "Failed, with a long reason",
      show: (
        <Phone>
          <ErrorComponent errorBody={longText} refresh={nothing} />
        </Phone>
      ),
    },
    {
      name: "Radio buttons",
      show: (
        <>
          <RadioButtons items={qualities} defaultValue={1} radioGroupLabel="Download quality" isRequired />
          <RadioButtons
            items={qualities}
            radioGroupLabel="Download quality"
            radioStatus="error"
            status="error"
            captionIconName={iconConstants.alertCircular}
            caption="Please choose one before the download starts"
          />
          <RadioButtons items={qualities} defaultValue={2} isReadOnly />
        </>
      ),
    },
    {
      name: "Rows of the settings",
      show: (
        <>
          <TextListItem label="Reset password" onPress={nothing} />
          <TextListItem label="Address" buttonText="Add" add onPress={nothing} />
          <TextListItem label="Wallet" buttonText="₹" buttonTag="1,250" onPress={nothing} />
          <TextListItem label={longText} buttonText="Internal storage of this phone" onPress={nothing} />
          <ToggleWithLabel label="News by e-mail" initialState />
          <ToggleWithLabel label={longText} />
        </>
      ),
    },
    {
      name: "Products without a picture",
      show: (
        <>
          <CourseThumbnail courseTitle="Field Biology" borderRadius="smallComponent" style={{ height: 90 }} />
          <CourseThumbnail courseTitle={longText} titleCategory="s1" style={{ height: 90 }} />
          <CourseThumbnail courseTitle="Fi" style={{ width: 40, height: 40 }} />
          <CourseThumbnail style={{ height: 40 }} />
        </>
      ),
    },
    {
      name: "Details that open at a press",
      show: (
        <AccordInfo heading="Additional information">
          <Text>Android 15, app 3.1.2</Text>
        </AccordInfo>
      ),
    },
    { name: "Where a file comes from", show: Chooser },
  ],
};
