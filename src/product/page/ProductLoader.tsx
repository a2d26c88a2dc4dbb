import { Loading } from "@/ui-mobile/loading";
import { useCommonConfigOf } from "@/ui-mobile/theme";

interface ProductLoaderProps {
  /**
   * Random number from 0 to below 1, which selects one of the school's texts. Each page keeps its number, so that
   * its text doesn't change while the page loads.
   */
  chance: number;
}

/** Loading indicator with one of the texts that the school has configured. */
export function ProductLoader({ chance }: ProductLoaderProps) {
  const { contents } = useCommonConfigOf("loaderText");
  const message = Array.isArray(contents) ? contents[Math.floor(chance * contents.length)] : undefined;
  return (
    <Loading useThemeBackground size="small" status="primary" message={message} messageCategory="label" />
  );
}
