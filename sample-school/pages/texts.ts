/**
 * Holds the fixed texts that the article function in pages/routes.ts serves under /learn/pages/
 * and /help/, followed by the key of the text. A key is thus part of a page's address: the
 * classroom page links to about and the test report to marking, so renaming either breaks a link.
 * A key that isn't here leads to the 404 page. The texts go into the page's HTML as they are,
 * without escaping, so less-than signs and ampersands have to be written as entities.
 */
interface Article {
  title: string;
  /**
   * Stands below the title in the soft style, as the introduction to the parts.
   */
  lead: string;
  /**
   * Each pair becomes a heading with one paragraph below it, in the order of the array. The array
   * may be empty, as for social: the page then ends after the lead.
   */
  parts: [heading: string, text: string][];
}

/** Text pages about the school, such as its terms of use, by the last part of their path. */
export const articles: Record<string, Article> = {
  terms: {
    title: "Terms of use",
    lead: "Short, because you have better things to read.",
    parts: [
      [
        "Your account",
        "It is yours alone. Keep the password to yourself and tell us when something looks odd.",
      ],
      ["What you buy", "A course stays open for the time shown beside its price. Free lessons stay free."],
      ["Being together", "Be kind in discussions. Teachers may remove posts that hurt others."],
      ["Leaving", "You can delete your account at any time in the settings. Your posts go with it."],
    ],
  },
  privacy: {
    title: "Privacy",
    lead: "We know what we need to teach you well, and nothing more.",
    parts: [
      ["What we keep", "Your name, your address, the lessons you finished and what you wrote to us."],
      ["Who sees it", "Your teachers see your progress. Nobody buys it, because it is not for sale."],
      ["How long", "As long as you learn with us, and 30 days after you leave."],
    ],
  },
  refund: {
    title: "Refunds",
    lead: "Changed your mind? That happens to curious people.",
    parts: [
      ["Within 14 days", "Write to help@lumen.school and we return the full price."],
      ["Later", "We return the part for the weeks you have not used."],
    ],
  },
  pricing: {
    title: "What it costs",
    lead: "Every course shows its price before you start. No surprises at the checkout.",
    parts: [["Paying in parts", "Some courses can be paid in instalments."]],
  },
  marking: {
    title: "How tests are marked",
    lead: "A right answer earns its marks. A wrong one costs nothing but a second look.",
    parts: [["Written answers", "A teacher reads them, usually within two days."]],
  },
  about: {
    title: "About Lumen Academy",
    lead: "Clear teaching for curious people: science, languages and making things.",
    parts: [
      ["How we teach", "Short lessons, real objects, and questions that do not end with the bell."],
      ["Who we are", "Eleven teachers, two greenhouses, one telescope with a dent."],
    ],
  },
  library: {
    title: "Library opening hours",
    lead: "Monday to Friday from 8 to 18, on Thursdays until 21.",
    parts: [["Quiet room", "Upstairs, behind the atlases. Bring tea, not crisps."]],
  },
  rules: {
    title: "Before you write",
    lead: "Be kind, name your telescope, and no white light after ten.",
    parts: [
      ["Questions", "Search first. If it was asked before, add what is new about yours."],
      ["Pictures", "Say where and when you took them, and with what."],
    ],
  },
  social: {
    title: "Find us elsewhere",
    lead: "We share one drawing, one question and one photo of the school cat each week.",
    parts: [],
  },
};
