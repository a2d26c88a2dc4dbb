/*
 * Shows form fields in their various states: empty, filled, wrong, right and disabled. Most
 * specimens are plain elements, as the fields get a default value and nothing here follows what is
 * typed. Tabs and phone numbers need hooks, so they are components of their own and are handed
 * over uncalled, which leaves it to React to run their hooks.
 */
import { useRef, useState } from "react";
import { iconConstants } from "@/assets";
import { DatePicker, Input, OtpInput, Select, Tab, TabBar, TextField } from "@/ui-mobile/fields";
import { PhoneInput, type PhoneInputHandle } from "@/ui-mobile/phone-input";
import type { GallerySection } from "../section";

/**
 * Stands in for change handlers whose result the gallery does not need.
 */
const nothing = () => undefined;
/**
 * Key, label and value are the same string, so a default such as "Kerala" names an item whichever
 * of the three it is compared with.
 */
const states = ["Karnataka", "Kerala", "Maharashtra", "Tamil Nadu"].map((name) => ({
  key: name,
  label: name,
  value: name,
}));

/**
 * The bar is controlled: it shows the index it is given, and a tap changes the picture only
 * because onSelect writes the new index back. Index 0 selects "Courses", so the order of the
 * children decides what a number means.
 */
function Tabs() {
  const [selected, setSelected] = useState(0);
  return (
    <TabBar selectedIndex={selected} onSelect={setSelected}>
      <Tab title="Courses" />
      <Tab title="Tests" />
      <Tab title="Lessons" />
    </TabBar>
  );
}

/**
 * Two numbers with the same settings, one empty and one refused. The refused one starts with +91,
 * the calling code of India, and just five digits after it, which makes it an unfinished number
 * for its initial country.
 */
function PhoneNumbers() {
  // Each input needs a ref of its own, or the second would overwrite the handle of the first. Both
  // hooks run on every render in the same order, as React requires, though they stand in an array.
  const [plain, refused] = [useRef<PhoneInputHandle>(null), useRef<PhoneInputHandle>(null)];
  // Without "as const" the variant and the country would widen to plain strings and no longer fit
  // props that accept certain literals.
  const field = { phoneInputVariant: "withref", initialCountry: "IN", placeholder: "Enter number" } as const;
  return (
    <>
      <PhoneInput {...field} forwardRef={plain} />
      <PhoneInput {...field} forwardRef={refused} defaultValue="+9198220" isRefused />
    </>
  );
}

/**
 * The months of a Date count from zero, so the date picker's new Date(2004, 4, 17) is 17 May 2004
 * in local time. The coloured states go with a caption that gives the reason, and the errors add
 * an icon to it.
 */
export const fields: GallerySection = {
  title: "Fields",
  specimens: [
    {
      name: "Text",
      show: (
        <>
          <TextField
            label="Email"
            isRequired
            placeholder="Enter your email"
            helperLabel="Never shown to others"
          />
          <TextField label="Name" defaultValue="Asha Rao" caption="As on your certificate" />
          <TextField label="Password" secureTextEntry defaultValue="correct horse" shouldAvoidCaption />
        </>
      ),
    },
    {
      name: "Text: wrong, right, disabled",
      show: (
        <>
          <TextField
            label="Email"
            defaultValue="asha@"
            status="error"
            caption="This is no complete address"
            captionIconName={iconConstants.alertCircular}
          />
          <TextField label="Coupon" defaultValue="WELCOME" status="success" caption="Applied" />
          <TextField label="School" defaultValue="Sample school" disabled />
        </>
      ),
    },
    {
      name: "Several lines",
      show: <TextField label="Your question" multiline numberOfLines={4} placeholder="What is unclear?" />,
    },
    {
      name: "Select",
      show: (
        <>
          <Select
            items={states}
            onChange={nothing}
            selectLabel="State"
            isRequired
            placeholder="Choose your state"
          />
          <Select items={states} onChange={nothing} selectLabel="State" defaultValue="Kerala" />
          <Select
            items={states}
            onChange={nothing}
            selectLabel="State"
            placeholder="Choose your state"
            status="error"
            caption="Please choose one"
            captionIconName={iconConstants.alertCircular}
          />
          <Select items={states} onChange={nothing} selectLabel="State" defaultValue="Kerala" disabled />
        </>
      ),
    },
    {
      name: "Date",
      show: (
        <>
          <DatePicker label="Date of birth" isRequired onDateChangeCallback={nothing} />
          <DatePicker
            label="Date of birth"
            defaultValue={new Date(2004, 4, 17)}
            onDateChangeCallback={nothing}
          />
          <DatePicker label="Date of birth" disabled onDateChangeCallback={nothing} />
        </>
      ),
    },
    { name: "Phone number", show: PhoneNumbers },
    {
      name: "Plain inputs",
      show: (
        <>
          <Input placeholder="Search courses" />
          <Input placeholder="Small" size="small" />
          <Input placeholder="Large" size="large" />
        </>
      ),
    },
    { name: "One-time code", show: <OtpInput label="Verification code" pinCount={6} /> },
    { name: "Tabs", show: Tabs },
  ],
};
