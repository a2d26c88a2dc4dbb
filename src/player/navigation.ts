/*
 * Opens screens related to the player by name, so that callers needn't know the route names or the
 * shape of their parameters.
 */
import { navigatorScreens as screens } from "@/core/constants";
import { navigate } from "@/navigation";
import type { TicketData } from "@/support";

type Id = number | string;

export const navigateToTestPlayer = (id: Id, title: string, courseId?: number) =>
  navigate(screens.TEST_PLAYER, { id, title, courseId });

/**
 * The retake count comes before the title here. Without a lesson, `lessonId` is sent as 0, not
 * left out.
 */
export const goToTestReport = (mockTestId: Id, retakeCount: number, mockTestTitle: string, lessonId = 0) =>
  navigate(screens.TEST_RESULT, { mockTestId, mockTestTitle, retakeCount, lessonId });

export const navigateToLessonDownloadList = (lessonId: number, courseId = 0) =>
  navigate(screens.ATTACHMENTS_DOWNLOADS, { lessonId, courseId });

export const navigateToTroubleshooting = (ticketData: TicketData, isTechnicalIssue: boolean) =>
  navigate(screens.TROUBLESHOOT, { ticketData, isTechnicalIssue });

/**
 * Takes the same parameters as the troubleshooting screen, and `pages.ts` declares one type for
 * both. Change them together.
 */
export const navigateToSystemConfigurationCheck = (ticketData: TicketData, isTechnicalIssue: boolean) =>
  navigate(screens.SYSTEM_CONFIGURATION_CHECK, { ticketData, isTechnicalIssue });

export const navigateToSupportTicket = (ticketData: TicketData) =>
  navigate(screens.SUPPORT_TICKETS, { ticketData });
