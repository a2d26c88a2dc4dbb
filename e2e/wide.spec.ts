/*
 * Takes a learner through studying, buying and subscribing, once in a low window and once in a
 * large one. The three steps share one page and one school, and the later ones need the sign-in of
 * the first, so their order matters. They click through `press`, which demands that the target is
 * already in sight, and call `find` beforehand where the learner would have to scroll.
 */
import type { Locator } from "@playwright/test";
import { openSignedIn } from "./learner";
import { expect, test } from "./support";

for (const size of [
  { width: 800, height: 360 },
  { width: 1280, height: 800 },
])
  test(`a learner studies, buys and subscribes in a window of ${size.width} × ${size.height}`, async ({
    app,
    school,
    page,
  }) => {
    await page.setViewportSize(size);
    const button = (name: string) => page.getByRole("button", { name, exact: true });
    const tab = (name: string) => page.getByRole("tab", { name });
    const press = async (target: Locator) => {
      // Playwright's `click` scrolls a target into view by itself, which would hide that a learner
      // can't see it. So nine tenths of it must be in sight before the click.
      await expect(target).toBeInViewport({ ratio: 0.9 });
      await target.click();
    };
    const find = async (target: Locator) => {
      // The wheel acts on what is under the mouse. In the window of 800 × 360, the mouse goes to
      // (100, 180).
      await page.mouse.move(size.width / 8, size.height / 2);
      const isInSight = () =>
        expect(target)
          .toBeInViewport({ ratio: 0.9, timeout: 1000 })
          .then(
            () => true,
            () => false,
          );
      // Each turn scrolls by a third of the window, 120 of 360, so a target isn't skipped between
      // two looks. The loop has no limit of its own: if the target never appears, the test's
      // timeout ends it.
      while (!(await isInSight())) await page.mouse.wheel(0, size.height / 3);
    };

    await test.step("studies", async () => {
      await openSignedIn(app, school);
      // `exact` is case-sensitive, so it excludes a banner with the same words in capitals.
      const course = page.getByText("Field Biology", { exact: true }).last();
      await find(course);
      await press(course);
      await press(page.getByRole("button", { name: "What to Take Along" }));
      await expect(page.getByText("OPEN PDF")).toBeInViewport();
      await press(tab("Recently Added"));
      await expect(page.getByRole("heading", { name: "New Lesson" })).toBeInViewport();
      await press(tab("Discussions"));
      await expect(page.getByPlaceholder("Ask a question here...")).toBeInViewport();
      await press(tab("Bookmarks"));
      await expect(page.getByPlaceholder("Add a note here...")).toBeInViewport();
      await press(tab("More"));
      await expect(page.getByText("All discussions")).toBeInViewport();
      await press(page.getByRole("button", { name: "back" }));
    });

    await test.step("buys a course", async () => {
      await press(tab("Explore"));
      const course = page.getByText("Field Astronomy", { exact: true }).last();
      await find(course);
      await press(course);
      await find(button("BUY NOW").first());
      await press(button("BUY NOW").first());
      await press(button("PAY SECURELY"));
      await press(button("START LEARNING"));
      await press(button("Play"));
    });

    await test.step("subscribes to a plan", async () => {
      // The scene changes while the app is in use. The next start only asks the learner to reopen
      // the app, and the start after that shows the menu with the subscriptions, hence the two
      // calls of `app.open`.
      school.scene("subscriptions");
      await app.open();
      await expect(page.getByText("Please close and reopen the app")).toBeInViewport();
      await app.open();
      await press(button("Menu"));
      const plans = page.getByText("Subscriptions", { exact: true });
      await find(plans);
      await press(plans);
      const plan = page.getByText("All Week", { exact: true });
      await find(plan);
      await press(plan);
      await find(button("SUBSCRIBE"));
      await press(button("SUBSCRIBE"));
      await press(button("PAY SECURELY"));
      await press(button("START LEARNING"));
      await expect(tab("Learn")).toBeInViewport();
    });
  });
