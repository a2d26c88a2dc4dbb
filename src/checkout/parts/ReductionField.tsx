import type { ComponentProps } from "react";
import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { TextField } from "@/ui-mobile/fields";
import { FieldAction } from "./FieldAction";

interface ReductionFieldProps extends ComponentProps<typeof TextField> {
  /** What lowers the price now. It stands in the field until it is taken off. */
  applied?: string;
  success: string;
  refusal?: string;
  typed: string;
  isLoading: boolean;
  onType: (text: string) => void;
  onSubmit: () => void;
}

/** A field for what lowers the price, applied and taken off by the button in it. */
export function ReductionField(props: ReductionFieldProps) {
  const { applied, success, refusal, typed, isLoading, disabled, onType, onSubmit, ...field } = props;
  const { t } = useTranslation("common");
  const isApplied = applied !== undefined;
  const isRefused = refusal !== undefined;
  const icon = isApplied ? iconConstants.checkCircle : undefined;
  return (
    <TextField
      {...field}
      // The field keeps its own text, and what is applied takes its place.
      key={isApplied ? "applied" : "open"}
      defaultValue={applied ?? typed}
      returnKeyType="done"
      disabled={isApplied || isLoading}
      onChangeCallback={onType}
      onSubmitEditing={onSubmit}
      status={isRefused ? "error" : isApplied ? "success" : "basic"}
      caption={refusal ?? (isApplied ? success : "")}
      captionIconName={isRefused ? iconConstants.alertCircular : icon}
      accessoryRight={() => (
        <FieldAction
          text={t(isApplied ? "remove" : "apply")}
          isLoading={isLoading}
          disabled={disabled || (!isApplied && !typed)}
          onPress={onSubmit}
        />
      )}
    />
  );
}
