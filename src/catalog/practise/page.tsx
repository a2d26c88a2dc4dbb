import { productPage } from "../lists/ProductPage";

/** All test series: the learner's, then the others. */
export default productPage("testSeries", "noCourses", "noTestSeriesAvailable");
