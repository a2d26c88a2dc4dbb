/**
 * Defines support tickets and creates those that a sample school begins with. All times are
 * counted back in hours from the school's start. The result also carries `next`, the id for
 * whatever is added later, and `forms`, which collects sent support forms.
 */
const hour = 3_600_000;

export interface TicketReply {
  id: number;
  reply_message: string;
  updated_at: string;
  user: { name: string; profile_photo_file_name: string | null; role_id: number };
}

export interface Ticket {
  id: number;
  user_id: number;
  title: string;
  description: string;
  detail_info: string | null;
  issue_link?: string;
  support_category_id: number;
  course_id?: number;
  device_type?: number;
  status: number;
  email?: string;
  mobileNum?: string;
  created_at: string;
  /**
   * Newest first: the time of the first reply is taken as the time of the ticket's last update.
   */
  replies: TicketReply[];
}

/** Converts a text to the format in which the app sends texts: encoded as UTF-8, with each byte as one character. */
export const inBytes = (text: string) => Buffer.from(text, "utf8").toString("latin1");

/**
 * Replies by staff have role 3 here, those by learners role 4.
 */
const teacher = { name: "Sam Okafor", profile_photo_file_name: "/photoes/110/sam.png", role_id: 3 };

export function createTickets(startedAt: number) {
  const at = (hours: number) => new Date(startedAt - hours * hour).toISOString();
  // The five tickets below take 57001 to 57005, so `next` is returned as 57006. Prepared replies
  // stay below that range: one from 2 hours ago gets 56998.
  let next = 57_001;
  const reply = (hours: number, text: string, user: TicketReply["user"]): TicketReply => ({
    // Newer replies have higher ids.
    id: 57_000 - hours,
    reply_message: inBytes(text),
    updated_at: at(hours),
    user,
  });
  // `more` is spread last and so overrides the defaults. An explicit `device_type: undefined`
  // therefore removes the 1, and JSON then omits the field. Only the description is converted with
  // `inBytes`; the title stays as it is.
  const ticket = (
    user_id: number,
    status: number,
    title: string,
    text: string,
    more: Partial<Ticket> = {},
  ) => ({
    id: next++,
    user_id,
    title,
    status,
    description: inBytes(text),
    detail_info: null,
    support_category_id: 60,
    device_type: 1,
    created_at: at(30),
    replies: [] as TicketReply[],
    ...more,
  });
  const maya = { name: "Maya Fernandes", profile_photo_file_name: null, role_id: 4 };
  const reach = { email: "learner@lumen.school", mobileNum: "+919822012345" };
  const all: Ticket[] = [
    ticket(101, 1, "The film stops", "It stops after a minute, each time.", reach),
    ticket(101, 13, "प्रमाणपत्र", "मेरा नाम गलत लिखा है 🙂", {
      ...reach,
      replies: [
        reply(2, "आपका पूरा नाम क्या है?", teacher),
        reply(5, "Maya, जैसा मेरे पहचान पत्र में है।", maya),
        reply(9, "Thank you, we are looking into it.", teacher),
      ],
    }),
    ticket(101, 5, "An old question", "Where do I find my invoices?", { device_type: undefined }),
    ticket(101, 1, "   ", "Nobody wrote this one."),
    ticket(102, 1, "Somebody else's", "Only Noor may read this.", { email: "new@lumen.school" }),
  ];
  return { all, next, forms: [] as Record<string, string>[] };
}
