/*
 * Tells `useWayOut` what to do when the learner leaves the course: note the access, then go back
 * unless a payment is being verified.
 */
import { fetchStatus } from "@/core/constants";
import { PaymentState } from "@/core/enums";
import { useAppStore } from "@/core/store";
import { navigateBack } from "@/navigation";
import { useWayOut } from "../controls";

/** Learners can't leave a course while its payment is being confirmed. */
export function useWayOutOfCourse(noteAccess: () => void): () => void {
  const app = useAppStore();
  return useWayOut(() => {
    noteAccess();
    // Read at the moment of leaving, so a payment that began after the last render counts too.
    const isPaying =
      app.selectCurrentPaymentState() === PaymentState.PAYMENT_VERIFY &&
      app.selectPaymentFetchStatus() === fetchStatus.IN_PROGRESS;
    if (!isPaying) navigateBack();
  });
}
