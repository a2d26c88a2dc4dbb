import { Loading } from "@/ui-mobile/loading";
import { Button } from "@/ui-mobile/text";

interface FieldActionProps {
  text: string;
  isLoading: boolean;
  disabled: boolean;
  onPress: () => unknown;
}

/** A button inside a text field that submits the field. */
export const FieldAction = ({ text, isLoading, disabled, onPress }: FieldActionProps) =>
  isLoading ? (
    <Loading size="small" status="primary" />
  ) : (
    <Button appearance="ghost" size="small" text={text.toUpperCase()} disabled={disabled} onPress={onPress} />
  );
