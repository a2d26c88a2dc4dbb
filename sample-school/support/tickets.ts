import { json } from "../kernel/reply";
import { forLearners, type LearnerCall } from "../kernel/routes";

interface Ticket {
  id: number;
  user_id: number;
  title: string;
  description: string;
  detail_info: string | null;
  support_category_id: number;
  course_id?: number;
  created_at: string;
}

export const createTickets = () => ({ all: [] as Ticket[], next: 56_001 });

const category = (support_type: number, support_name: string, first: number, subTypes: string[]) =>
  subTypes.map((description, index) => ({
    id: first + index,
    support_type,
    support_name,
    description,
    custom_description: null,
  }));

const categories = [
  ...category(3, "Lessons and tests", 60, ["A lesson is wrong or incomplete", "A question is unclear"]),
  ...category(9, "Report content", 70, ["Rude or hurtful", "Advertising", "Copied from elsewhere"]),
  ...category(1, "Other", 80, ["Something else"]),
];

function add({ school, learner, body, now }: LearnerCall) {
  const ticket = {
    ...(body.ticket as Omit<Ticket, "id" | "user_id" | "created_at">),
    id: school.tickets.next++,
    user_id: learner.id,
    created_at: new Date(now).toISOString(),
  };
  school.tickets.all.unshift(ticket);
  return json(ticket);
}

export const ticketRoutes = [
  forLearners("GET", "/learner/v8/tickets/support_list", () => json(categories)),
  forLearners("POST", "/learner/v8/tickets", add),
];
