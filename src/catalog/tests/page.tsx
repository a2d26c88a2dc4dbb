import { productPage } from "../lists/ProductPage";

/** All tests: the learner's, then the others. */
export default productPage("tests", "noTests", "noTestsAvailable");
