export { Calendar, Radio, RadioGroup, Tab, TabBar } from "@/ui-mobile/controls";
export { CheckBox } from "./CheckBox";
export { DatePicker, type DatePickerHandle } from "./DatePicker";
export { Input } from "./Input";
export { OtpInput } from "./OtpInput";
export { Select } from "./Select";
export { TextField, type TextFieldHandle, type TextFieldProps } from "./TextField";
export { Toggle, ToggleMark } from "./Toggle";
