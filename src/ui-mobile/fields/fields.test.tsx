/*
 * Checks the fields in React Native's test renderer: what a form reads through the handles, what
 * the callbacks report and how a changed default acts on a held value. The tests render small
 * forms, change them by press, typing, handle or new props, and then compare the handle with what
 * is shown.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { createRef, useRef, useState } from "react";
import { Button } from "@/ui-mobile/text";
import { CheckBox, type CheckBoxHandle } from "./CheckBox";
import { Input } from "./Input";
import { OtpInput } from "./OtpInput";
import { TextField, type TextFieldHandle } from "./TextField";
import { Toggle, type ToggleHandle } from "./Toggle";

const press = (name: string | RegExp) => fireEvent.press(screen.getByText(name));

test("a form can read a new value in the event handler that has set it", () => {
  const read = jest.fn();
  function Form() {
    const field = useRef<TextFieldHandle>(null);
    const fill = () => {
      field.current?.setValue("x");
      // This read happens in the same handler, before React has rendered the new state. It gets
      // `x` because the handle reads a ref.
      read(field.current?.getValue());
    };
    return (
      <>
        <TextField ref={field} />
        <Button text="Fill" onPress={fill} />
      </>
    );
  }
  render(<Form />);
  press("Fill");
  expect(read).toHaveBeenCalledWith("x");
  // The state must follow the ref, or the form would hold a text that the user can't see.
  expect(screen.getByDisplayValue("x")).toBeTruthy();
});

test("a text field keeps and reports the filtered text, and only a default that isn't empty replaces it", () => {
  const field = createRef<TextFieldHandle>();
  const onChange = jest.fn();
  // `value` is passed here to show that it has no effect: the field sets its own held text after
  // spreading the caller's props.
  const fieldWith = (defaultValue?: string) => (
    <TextField
      ref={field}
      label="user name"
      isRequired
      value="of the caller"
      defaultValue={defaultValue}
      setFilteredValue={(text) => text.replaceAll(" ", "")}
      onChangeCallback={onChange}
    />
  );
  render(fieldWith());
  expect(screen.getByText("USER NAME*")).toBeTruthy();
  // The label for screen readers keeps the caller's spelling, while the visible label is in
  // capitals with a star.
  expect(screen.getByLabelText("user name").props.value).toBe("");

  // The filter turns `a b` into `ab` before the text is reported and stored.
  fireEvent.changeText(screen.getByLabelText("user name"), "a b");
  expect(onChange).toHaveBeenLastCalledWith("ab");
  screen.rerender(fieldWith("given"));
  expect(field.current?.getValue()).toBe("given");
  // An empty default counts as not given. The last given text is still `given`, so the default
  // effect doesn't run again.
  screen.rerender(fieldWith(""));
  expect(field.current?.getValue()).toBe("given");
  act(() => field.current?.removeAll());
  expect(screen.getByLabelText("user name").props.value).toBe("");
  // The handle also carries the methods of the inner input, such as `focus`, beside the field's
  // own ones.
  expect(field.current?.focus).toBeInstanceOf(Function);
});

test("a switch and a check box follow their default value, and report only presses", () => {
  const [toggle, box] = [createRef<ToggleHandle>(), createRef<CheckBoxHandle>()];
  const report = jest.fn();
  // Both fields share one callback, so a single check covers the reports of both.
  const both = (defaultValue: boolean) => (
    <>
      <Toggle ref={toggle} defaultValue={defaultValue} onToggle={report} />
      <CheckBox ref={box} defaultValue={defaultValue} onChange={report} />
    </>
  );
  render(both(false));
  screen.rerender(both(true));
  expect([toggle.current?.getValue(), box.current?.getValue()]).toEqual([true, true]);
  // Goes back to `false` as well, because a default of `false` must replace the value just like
  // `true` does.
  screen.rerender(both(false));
  expect([toggle.current?.getValue(), box.current?.getValue()]).toEqual([false, false]);
  act(() => box.current?.toggleValue());
  expect(box.current?.getValue()).toBe(true);
  // So far the values have changed only through the default or the handle, and neither may report.
  expect(report).not.toHaveBeenCalled();
  // The switch followed its default back to `false`, so this press turns it on and reports `true`.
  fireEvent.press(screen.getByRole("switch"));
  expect(report).toHaveBeenCalledWith(true);
});

test("an input is cleared when its value becomes empty", () => {
  // The parent holds the text here, so clearing the state must also empty the input.
  function Search() {
    const [text, setText] = useState("");
    return (
      <>
        <Input placeholder="Search" value={text} onChangeText={setText} />
        <Button text="Clear" onPress={() => setText("")} />
      </>
    );
  }
  render(<Search />);
  fireEvent.changeText(screen.getByPlaceholderText("Search"), "maths");
  press("Clear");
  expect(screen.getByPlaceholderText("Search").props.value).toBe("");
});

test("a pasted code keeps only its digits", () => {
  const onCodeChanged = jest.fn();
  render(<OtpInput label="Code" pinCount={6} onCodeChanged={onCodeChanged} />);
  // Without the hyphen and the space, seven digits are left: `1234567`. `pinCount` cuts them to
  // the first six.
  fireEvent.changeText(screen.getByLabelText("Code"), "12-34 567");
  expect(onCodeChanged).toHaveBeenCalledWith("123456");
});
