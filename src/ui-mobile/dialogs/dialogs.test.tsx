/*
 * Checks the dialogs through what a learner sees and presses. The first test renders `ActionModal`
 * once for each row of a table and compares the visible labels, which covers the rules in
 * `allowedActions`. The second presses the buttons of `DeleteReply` and records each callback in
 * one list, so that both the number and the order of the calls are checked.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { ActionModal, type ActionModalProps, DeleteReply } from ".";

// Modals open with an animation, which runs on timers.
jest.useFakeTimers();

/**
 * User 1 wrote the question, user 2 wrote reply 11 and user 3 wrote reply 12.
 */
const discussion = {
  userInfo: { userId: 1 },
  comments: { commentDetails: { 11: { userInfo: { userId: 2 } }, 12: { userInfo: { userId: 3 } } } },
};
const reader = (authUserId: number | string, isUserLoggedIn = true) => ({ authUserId, isUserLoggedIn });

/**
 * Each row holds a name, the props and the expected labels. Id 0 counts as no item, so that row
 * expects the same actions as outside a discussion. One reader has the id "2" as a string, which
 * must match the author's number 2.
 */
const cases: [string, Partial<ActionModalProps>, string[]][] = [
  ["outside a discussion", {}, ["edit", "delete"]],
  ["on a bookmark", { hideEditMenu: true }, ["delete"]],
  ["without an item", { discussion, discussionUtils: reader(9), commentId: 0 }, ["edit", "delete"]],
  ["for a reader", { discussion, discussionUtils: reader(9), commentId: 11 }, ["Report"]],
  ["signed out", { discussion, discussionUtils: reader(2, false), commentId: 11 }, ["Report"]],
  [
    "for the reply's author",
    { discussion, discussionUtils: reader("2"), commentId: 11 },
    ["edit", "delete", "Report"],
  ],
  ["for another's reply", { discussion, discussionUtils: reader(2), commentId: 12 }, ["Report"]],
  [
    "for the question's author",
    { discussion, discussionUtils: reader(1), commentId: 12 },
    ["edit", "delete", "Report"],
  ],
  [
    "where editing is hidden",
    { discussion, discussionUtils: reader(1), commentId: 12, hideEditMenu: true },
    ["delete", "Report"],
  ],
  [
    "without known authors",
    { discussion: {}, discussionUtils: { isUserLoggedIn: true }, commentId: 5 },
    ["Report"],
  ],
];

test.each(cases)("the actions %s", (_, props, rows) => {
  render(<ActionModal isModalOpened {...props} />);
  // The filter keeps the order of this array, so the expected labels in the table must follow it
  // too.
  expect(["edit", "delete", "Report"].filter((label) => screen.queryByText(label))).toEqual(rows);
});

test("confirming runs the action once and closes the dialog, and cancelling only closes it", async () => {
  const calls: string[] = [];
  const note = (name: string) => () => calls.push(name);
  render(
    <DeleteReply
      isModalOpened
      title="Delete Reply"
      headline="Delete Reply?"
      subTitle="Your reply will be deleted."
      buttonPrimaryText="Yes, delete"
      buttonSecondaryText="No, keep it"
      primaryFunction={async () => {
        calls.push("delete");
        // The first press on cancel has already added "keep". The first "delete" therefore makes
        // the length 2, and the action returns an error message; the second makes it 3, and the
        // action succeeds.
        return calls.length < 3 ? { message: "The server is busy" } : undefined;
      }}
      secondaryFunction={note("keep")}
      closeModal={note("close")}
    />,
  );
  fireEvent.press(screen.getByText("NO, KEEP IT"));
  const confirm = () =>
    act(async () => {
      // Both presses come before the action has finished, and the second must be ignored: each
      // `confirm` may add only one "delete".
      const button = screen.getByText("YES, DELETE");
      fireEvent.press(button);
      fireEvent.press(button);
    });
  await confirm();
  expect(screen.getByText("The server is busy")).toBeTruthy();
  await confirm();
  fireEvent.press(screen.getByLabelText("Close"));
  // The second "keep" comes from the dialog itself, which calls `secondaryFunction` after the
  // action has succeeded.
  expect(calls).toEqual(["keep", "delete", "delete", "keep", "close"]);
});
