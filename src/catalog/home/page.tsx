import { productPage } from "../lists/ProductPage";

/** What the learner has. */
export default productPage("enrollments", "notEnrolledToAnyCourse", "enrollOrPurchaseCourse");
