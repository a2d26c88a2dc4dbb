import { type ComponentType, memo, type ReactNode } from "react";

interface HeldProps<Props> {
  /** True while another screen is in front. The page isn't re-rendered then, whatever has changed. */
  isHeld: boolean;
  /** The content that is shown until the page may be rendered. */
  waiting?: ReactNode;
  page: Props;
}

/**
 * A page that isn't re-rendered while another screen covers it. This uses `memo`, not a ref, because a ref
 * could keep content from a render that React has discarded.
 */
export const heldPage = <Props extends object>(Page: ComponentType<Props>) =>
  memo(
    ({ waiting, page }: HeldProps<Props>) => waiting ?? <Page {...page} />,
    (_, { isHeld }) => isHeld,
  );
