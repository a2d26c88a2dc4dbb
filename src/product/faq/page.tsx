/*
 * Connects the FAQ screen to the store and to navigation. The screen comes from the template
 * selector, with `FaqComponent` as the default.
 */
import { useStore } from "@/core/store";
import { navigateBack, navigationGate, type PageProps } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { FaqComponent } from "./FaqComponent";

const FaqScreen = templateSelector("FaqPage", { default: FaqComponent });

/**
 * Defined outside the component, so the screen gets the same object on every render.
 */
const courseFeatureCallbacks = { navigateBack };

function FaqPage() {
  const store = useStore(
    "selectCurrentFaqData",
    "selectCurrentCourseId",
    "selectCurrentCourseDetails",
    "selectCurrentBundleDetails",
  );
  // A current course id takes precedence over the bundle. If the chosen product is missing, no
  // FAQs are expected, and the screen doesn't wait for them.
  const product = store.currentCourseId ? store.currentCourseDetails : store.currentBundleDetails;
  const isFaqExpected = Boolean(product?.isFaqEnabled);
  return (
    <FaqScreen
      courseFeatureData={{ currentFaqData: store.currentFaqData, isFaqExpected }}
      courseFeatureCallbacks={courseFeatureCallbacks}
    />
  );
}

export default navigationGate<PageProps<"faq">>(FaqPage);
