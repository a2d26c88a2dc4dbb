import { navigatorScreens as screens } from "@/core/constants";
import { navigate } from "@/navigation";

type Id = number | string;

/** Routes that are opened again with another time show their page afresh. */
const open = (route: string, params: object) => navigate(route, { ...params, navigationId: Date.now() });

export const navigateToTestPlayer = (id: Id, title: string, courseId?: number) =>
  open(screens.TEST_PLAYER, { id, title, courseId });

export const goToTestReport = (mockTestId: Id, retakeCount: number, mockTestTitle: string, lessonId = 0) =>
  open(screens.TEST_RESULT, { mockTestId, mockTestTitle, retakeCount, lessonId });

export const navigateToLessonDownloadList = (lessonId: number, courseId = 0) =>
  open(screens.ATTACHMENTS_DOWNLOADS, { lessonId, courseId });

export const navigateToTroubleshooting = (ticketData: object, isTechnicalIssue: boolean) =>
  open(screens.TROUBLESHOOT, { ticketData, isTechnicalIssue });

export const navigateToSystemConfigurationCheck = (ticketData: object, isTechnicalIssue: boolean) =>
  open(screens.SYSTEM_CONFIGURATION_CHECK, { ticketData, isTechnicalIssue });

/** Opens the form for support, filled in as far as the app knows. */
export const navigateToSupportTicket = (ticketData: object) => open(screens.SUPPORT_TICKETS, { ticketData });
