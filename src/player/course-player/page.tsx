/*
 * Exports the lesson player screen behind the navigation gate, with `CoursePlayer` as the default
 * template.
 */
import { navigationGate, type PageProps } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { CoursePlayer } from "./CoursePlayer";

/**
 * Created once, outside the render function, so that its component type stays the same between
 * renders.
 */
const CoursePlayerScreen = templateSelector("CoursePlayerScreen", { default: CoursePlayer });

export default navigationGate<PageProps<"lessonPlayer">>(() => <CoursePlayerScreen />);
