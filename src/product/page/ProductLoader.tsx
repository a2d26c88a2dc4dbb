import { useState } from "react";
import { Loading } from "@/ui-mobile/loading";
import { useCommonConfigOf } from "@/ui-mobile/theme";

/** The spinner, with one of the lines that the school keeps for it. */
export function ProductLoader() {
  const { contents } = useCommonConfigOf("loaderText");
  const [line] = useState(Math.random);
  const message = Array.isArray(contents) ? contents[Math.floor(line * contents.length)] : undefined;
  return <Loading useThemeBackground size="small" status="primary" message={message} />;
}
