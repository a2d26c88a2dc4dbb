/*
 * Serves the support categories and lets learners list, open, create and answer tickets. Opening
 * and replying search only the learner's own tickets, so somebody else's gives the same 404 as one
 * that doesn't exist. Tickets and replies draw their ids from one counter and are added at the
 * front of their lists.
 */
import { json, refuse } from "../kernel/reply";
import { forLearners, type LearnerCall } from "../kernel/routes";
import { createTickets, type Ticket, type TicketReply } from "./data";

export { createTickets };

/**
 * Ids count up from `first`: the two payment entries that start at 11 get 11 and 12.
 */
const category = (support_type: number, support_name: string, first: number, subTypes: string[]) =>
  subTypes.map((description, index) => ({
    id: first + index,
    support_type,
    support_name,
    description,
    custom_description: null,
  }));

/**
 * The entries are not sorted: type 4 occurs in two separate places, and the last entry has no
 * `support_type` at all.
 */
const categories = [
  ...category(4, "Payments", 10, ["Money was taken, but the course is missing"]),
  ...category(1, " Others ", 80, ["Something else"]),
  ...category(5, "Signing in", 13, ["I cannot sign in"]),
  ...category(4, "Payments", 11, ["I cannot pay", "My coupon does not work"]),
  ...category(2, "Lesson player", 2, ["A lesson does not play"]),
  ...category(3, "Lessons and tests", 60, ["A lesson or question is wrong"]),
  ...category(9, "Report content", 70, ["Rude or hurtful", "Advertising", "Copied from elsewhere"]),
  ...category(6, "The app stops", 14, ["The app closes by itself"]),
  { id: 99, support_name: "Without a category", description: "Never shown" },
];

function add({ school, learner, body, now }: LearnerCall) {
  // The sent ticket is spread first, so that the values below win. A request can't choose its own
  // id, owner or status.
  const ticket: Ticket = {
    ...(body.ticket as Ticket),
    id: school.tickets.next++,
    user_id: learner.id,
    status: 1,
    email: learner.email,
    mobileNum: learner.mobile,
    created_at: new Date(now).toISOString(),
    replies: [],
  };
  school.tickets.all.unshift(ticket);
  return json(ticket);
}

const own = ({ school, learner }: LearnerCall) =>
  school.tickets.all.filter(({ user_id }) => user_id === learner.id);

/** A ticket as the API returns it, with the number that learners see. */
const shown = ({ replies, created_at, user_id, ...ticket }: Ticket) => ({
  ...ticket,
  ticket_id: `LA-${ticket.id}`,
  updated_at: replies[0]?.updated_at ?? created_at,
});

/**
 * `shown` leaves out the replies, so their number is listed separately, and only for tickets that
 * have some. At the start learner 101 has four tickets but one entry here: 57002 with a count of
 * 3.
 */
const list = (call: LearnerCall) =>
  json({
    support_tickets: own(call).map(shown),
    replies: own(call)
      .filter(({ replies }) => replies.length)
      .map(({ id, replies }) => ({ support_id: id, replies_count: replies.length })),
  });

/**
 * The id arrives as text. If it isn't a number it becomes NaN, which equals no id, and the answer
 * is 404.
 */
function open(call: LearnerCall) {
  const ticket = own(call).find(({ id }) => id === Number(call.params.id));
  return ticket
    ? json({ ticket: shown(ticket), replies: ticket.replies })
    : refuse(404, "This ticket was not found.");
}

function reply(call: LearnerCall) {
  const { body, learner, now, school } = call;
  const ticket = own(call).find(({ id }) => id === Number(body.support_id));
  if (!ticket) return refuse(404, "This ticket was not found.");
  const added: TicketReply = {
    id: school.tickets.next++,
    reply_message: String(body.reply_message),
    updated_at: new Date(now).toISOString(),
    user: { name: learner.name, profile_photo_file_name: null, role_id: 4 },
  };
  // The newest reply has to come first, because `shown` takes `updated_at` from the first one.
  ticket.replies.unshift(added);
  return json(added);
}

export const ticketRoutes = [
  forLearners("GET", "/learner/v8/tickets/support_list", () => json(categories)),
  forLearners("GET", "/learner/v8/tickets", list),
  forLearners("GET", "/learner/v8/tickets/:id", open),
  forLearners("POST", "/learner/v8/tickets", add),
  forLearners("POST", "/learner/v8/reply_tickets", reply),
];
