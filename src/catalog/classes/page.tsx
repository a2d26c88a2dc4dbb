import { productPage } from "../lists/ProductPage";

/** All courses: the learner's, then the others. */
export default productPage("courses", "noCourses", "noCoursesAvailable");
