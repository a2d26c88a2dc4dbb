import { expect, test } from "./support";

test("a first start shows the school; later ones open without the server", async ({ app, school }) => {
  await app.open();
  await expect(app.page.getByText(/Lumen Academy/).first()).toBeVisible();
  await school.close();
  await app.open();
  await expect(app.page.getByText(/Lumen Academy/).first()).toBeVisible();
});
