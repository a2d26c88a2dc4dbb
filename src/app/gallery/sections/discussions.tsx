/*
 * Shows a discussion thread, an article with formulas and the input bar for questions and notes,
 * filled with fixed sample data. The thread and the bar each have a small wrapper that supplies
 * what their specimens share, so a specimen names just what differs. The functions for decoding
 * and uploading come from the app's core and are passed in as props; the remaining callbacks
 * answer with a toast.
 */
import { View } from "react-native";
import { type AskType, askType } from "@/core/enums";
import { cancelCurrentUpload, chooseFileAndUpload } from "@/core/upload";
import { convertBytesToSize, decodeServerData, getFileNameFromUrl } from "@/core/utils";
import { DiscussionWebView, type DiscussionWebViewProps } from "@/ui-mobile/discussion";
import { MathJaxComponent } from "@/ui-mobile/html-view";
import { DiscussionAndNoteBookInput, type InputSheetProps } from "@/ui-mobile/input-sheet";
import { Toast } from "@/ui-mobile/overlay";
import { Phone } from "../Phone";
import type { GallerySection } from "../section";

/**
 * Turns an age into a timestamp in milliseconds: 130 minutes is 7,800,000 ms before now. It runs
 * while the module loads, so the samples grow older as long as the page stays open.
 */
const minutesAgo = (minutes: number) => Date.now() - minutes * 60_000;

/**
 * The backslashes of the formula are doubled because a string literal drops a single one before a
 * bracket, and the formula would lose its delimiters.
 */
const discussion: DiscussionWebViewProps["discussion"] = {
  discussionId: 31,
  createdAt: minutesAgo(130),
  discussionTag: "Light and lenses • 00:12:05",
  discussionText:
    "Why does \\(\\frac{1}{f} = \\frac{1}{u} + \\frac{1}{v}\\) fail for <b>thick</b> lenses? I tried it with two of them.",
  userInfo: { userId: 4, userName: "Meera Kulkarni", userRole: 4 },
  attachmentUrl: "https://files.example/bench.pdf",
};

/**
 * Each id in commentIds needs an entry under the same key in commentDetails. The second reply has
 * markup for a name and a script tag in its text, to show what the view makes of such input.
 */
const comments: DiscussionWebViewProps["comments"] = {
  commentIds: [1, 2],
  commentDetails: {
    1: {
      createdAt: minutesAgo(45),
      userInfo: { userId: 2, userName: "Dr. Anand Rao", userRole: 3 },
      replyText:
        "Its two principal planes no longer coincide. Measure from them, not from the middle of the glass.",
    },
    2: {
      createdAt: minutesAgo(1),
      userInfo: { userId: 9, userName: "<img src=x onerror=alert(1)>", userRole: 4 },
      replyText: "A name like mine is only a name.<script>alert(1)</script>",
    },
  },
};

/**
 * Only the replies vary; the discussion above them is the same in both specimens. An empty thread
 * still needs both parts, an empty id list and an empty details object.
 */
const Thread = (props: Pick<DiscussionWebViewProps, "comments">) => (
  <Phone>
    <DiscussionWebView
      {...props}
      discussion={discussion}
      discussionUtils={{ isUserLoggedIn: true, facultyText: "Faculty" }}
      decodeServerData={decodeServerData}
      refreshDiscussionDetails={() => Toast.showToast("Reading it again")}
      openModal={(id) => Toast.showToast(`Options of ${id}`)}
    />
  </Phone>
);

/**
 * Mixes inline and display formulas, a link with bold text inside and a table in one piece of
 * HTML. The line break within the link text is part of the string, and the backslashes are doubled
 * here too, since template literals also process escapes.
 */
const article = `<h2>Focal length</h2><p>Far objects: \\(v \\approx f\\). With <a href="https://example.com">a
<b>drawing</b></a>.</p>\\[f = \\frac{uv}{u + v}\\]<table><tr><th>u</th><th>v</th></tr><tr><td>30 cm</td><td>15 cm</td></tr></table>`;

/**
 * Shorthand properties, so these names must stay equal to the prop names of the input they are
 * spread into.
 */
const services = { chooseFileAndUpload, cancelCurrentUpload, getFileNameFromUrl, convertBytesToSize };

/**
 * The props in access are spread last and therefore win over the defaults. "Without the course"
 * relies on this: its userEnrollmentState of 0 replaces the 2 set here.
 */
const Bar = ({ type, ...access }: { type: AskType } & Partial<InputSheetProps>) => (
  <DiscussionAndNoteBookInput
    {...services}
    type={type}
    userEnrollmentState={2}
    onSubmit={async (message) => Toast.showToast(`Sent: ${message}`)}
    {...access}
  />
);

export const discussions: GallerySection = {
  title: "Discussions",
  specimens: [
    { name: "With replies", show: <Thread comments={comments} /> },
    { name: "Without replies", show: <Thread comments={{ commentIds: [], commentDetails: {} }} /> },
    {
      name: "An article with formulas",
      show: (
        <View>
          <MathJaxComponent isMathJax scrollEnabled={false} containerData={article} />
        </View>
      ),
    },
    { name: "Asking a question", show: <Bar type={askType.DISCUSSION_ASK} /> },
    { name: "Adding a note", show: <Bar type={askType.NOTES_CREATE} /> },
    { name: "Without the course", show: <Bar type={askType.DISCUSSION_ASK} userEnrollmentState={0} /> },
  ],
};
