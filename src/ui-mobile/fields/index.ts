export { CheckBox, type CheckBoxHandle, type CheckBoxProps } from "./CheckBox";
export { DatePicker, type DatePickerHandle, type DatePickerProps } from "./DatePicker";
export type { ValueHandle } from "./held";
export { Input, type InputProps } from "./Input";
export { OtpInput, type OtpInputProps } from "./OtpInput";
export { Select, type SelectHandle, type SelectOption, type SelectProps } from "./Select";
export { TabBar, type TabBarProps } from "./TabBar";
export { TextField, type TextFieldHandle, type TextFieldProps } from "./TextField";
export { Toggle, type ToggleHandle, type ToggleProps } from "./Toggle";
