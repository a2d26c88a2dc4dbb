import { productPage } from "../lists/ProductPage";

/** What the school offers. */
export default productPage("store", "noCourses", "noCoursesAvailable");
