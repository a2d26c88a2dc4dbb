import { Loading } from "@/ui-mobile/loading";
import { useCommonConfigOf } from "@/ui-mobile/theme";

interface ProductLoaderProps {
  /** From 0 to below 1: which of the school's lines it is. A page keeps its line, whatever it waits for. */
  chance: number;
}

/** The spinner, with one of the lines that the school keeps for it. */
export function ProductLoader({ chance }: ProductLoaderProps) {
  const { contents } = useCommonConfigOf("loaderText");
  const message = Array.isArray(contents) ? contents[Math.floor(chance * contents.length)] : undefined;
  return (
    <Loading useThemeBackground size="small" status="primary" message={message} messageCategory="label" />
  );
}
