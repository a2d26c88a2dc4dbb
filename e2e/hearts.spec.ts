import { visit } from "./device";
import { openSignedIn } from "./learner";
import { expect, expectMessage, test } from "./support";

const marks = [
  { name: "Like", path: "/learner/v9/user_likes" },
  { name: "Bookmark", path: "/learner/v9/notebooks" },
];

for (const place of ["newsfeed", "newsfeed/how-moss-drinks", "communities/night-sky-watchers/8119"])
  test(`a rejected like or bookmark shows an error, and a double press or a lost response counts only once: ${place}`, async ({
    app,
    school,
    page,
  }) => {
    await openSignedIn(app, school);
    await visit(app, school, place);
    const { likes, notebooks } = school.data();
    const count = () => likes.list.length + notebooks.entries.length;
    for (const { name, path } of marks) {
      const held = count();
      const mark = page.getByRole("button", { name, exact: true }).first();
      school.fault({ kind: "status", method: "POST", path, status: 500, times: 1 });
      await mark.click();
      const refusal = "Something went wrong";
      await expectMessage(page, refusal);
      await expect(page.getByText(refusal, { exact: true })).toBeHidden();
      expect(count()).toBe(held);
      school.fault({ kind: "half", method: "POST", path, times: 1 });
      await mark.dblclick();
      await expect.poll(count).toBe(held + 1);
      // The server has stored the like or bookmark, but the response was lost. The app ignores presses until
      // another request shows what is stored. So the test presses until the app sends a DELETE request.
      await expect(async () => {
        const removal = page.waitForRequest((request) => request.method() === "DELETE", { timeout: 1000 });
        await Promise.all([removal, mark.click()]);
      }).toPass();
      await expect.poll(count).toBe(held);
    }
  });
