import type { ComponentProps } from "react";
import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { TextField } from "@/ui-mobile/fields";
import { FieldAction } from "./FieldAction";

interface ReductionFieldProps extends ComponentProps<typeof TextField> {
  /** The applied coupon or credits. The field shows them read-only until they are removed. */
  applied?: string;
  success: string;
  refusal?: string;
  typed: string;
  isLoading: boolean;
  onType: (text: string) => void;
  onSubmit: () => void;
}

/** A field for a coupon or for credits, with a button that applies or removes them. */
export function ReductionField(props: ReductionFieldProps) {
  const { applied, success, refusal, typed, isLoading, disabled, onType, onSubmit, ...field } = props;
  const { t } = useTranslation("common");
  const isApplied = applied !== undefined;
  const isRefused = refusal !== undefined;
  const icon = isApplied ? iconConstants.checkCircle : undefined;
  return (
    <TextField
      {...field}
      // Remounts the field when a coupon or credits are applied or removed, because a mounted field ignores a new
      // `defaultValue`.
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
