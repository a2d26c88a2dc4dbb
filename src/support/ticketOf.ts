import type { AppStore } from "@/core/store";
import type { TicketData } from "./models";

/** Creates a ticket with the details of the signed-in learner. */
export const ticketOf = (app: AppStore, more: Partial<TicketData> = {}): TicketData => ({
  email: app.selectSharedUserEmail(),
  userName: app.selectSharedUserName(),
  userId: app.selectSharedUserId(),
  mobileNum: app.selectSharedUserMobileNum(),
  issueDescription: "",
  courseId: app.selectCurrentProductDetails()?.courseId,
  ...more,
});
