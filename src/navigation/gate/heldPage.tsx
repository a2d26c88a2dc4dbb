import { type ComponentType, memo, type ReactNode } from "react";

interface HeldProps<Props> {
  /** Another screen is in front: what was drawn last stays, whatever has changed. */
  isHeld: boolean;
  /** Shown until the page may come. */
  waiting?: ReactNode;
  page: Props;
}

/**
 * A page that stands still while it is out of sight. React compares with what is really on the screen, so a drawing that
 * it throws away leaves no trace here.
 */
export const heldPage = <Props extends object>(Page: ComponentType<Props>) =>
  memo(
    ({ waiting, page }: HeldProps<Props>) => waiting ?? <Page {...page} />,
    (_, { isHeld }) => isHeld,
  );
