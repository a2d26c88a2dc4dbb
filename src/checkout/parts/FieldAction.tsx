import { Loading } from "@/ui-mobile/loading";
import { Button } from "@/ui-mobile/text";

interface FieldActionProps {
  text: string;
  isLoading: boolean;
  disabled: boolean;
  onPress: () => unknown;
}

/** Sends what stands in a field, from inside it. */
export const FieldAction = ({ text, isLoading, disabled, onPress }: FieldActionProps) =>
  isLoading ? (
    <Loading size="small" status="primary" />
  ) : (
    <Button appearance="ghost" size="small" text={text.toUpperCase()} disabled={disabled} onPress={onPress} />
  );
