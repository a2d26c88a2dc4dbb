import { useState } from "react";
import { useCommonConfigOf } from "@/ui-mobile/theme";
import { Loading } from "./Loading";

/** The loading state of a whole screen, with a random message from the school's configuration. */
export function LoadingLine() {
  const { contents } = useCommonConfigOf("loaderText");
  const [chance] = useState(Math.random);
  const message = Array.isArray(contents) ? contents[Math.floor(chance * contents.length)] : undefined;
  return (
    <Loading useThemeBackground size="small" status="primary" message={message} messageCategory="label" />
  );
}
