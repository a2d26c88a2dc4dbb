import { type ComponentType, memo, type ReactNode } from "react";

interface HeldProps<Props> {
  /** True while another screen is in front. The page isn't re-rendered then, whatever has changed. */
  isHeld: boolean;
  /** The content that is shown until the page may be rendered. */
  waiting?: ReactNode;
  page: Props;
}

/**
 * A page that isn't re-rendered while another screen covers it. `memo` keeps the content that React committed last.
 * Content from a render that React has discarded is never shown.
 */
export const heldPage = <Props extends object>(Page: ComponentType<Props>) =>
  memo(
    ({ waiting, page }: HeldProps<Props>) => waiting ?? <Page {...page} />,
    (_, { isHeld }) => isHeld,
  );
