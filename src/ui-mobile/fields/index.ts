export { CheckBox } from "./CheckBox";
export { DatePicker, type DatePickerHandle } from "./DatePicker";
export { Input } from "./Input";
export { OtpInput } from "./OtpInput";
export { Select } from "./Select";
export { TabBar } from "./TabBar";
export { TextField, type TextFieldHandle, type TextFieldProps } from "./TextField";
export { Toggle } from "./Toggle";
