import { navigationGate } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { CoursePlayer } from "./CoursePlayer";

const CoursePlayerScreen = templateSelector("CoursePlayerScreen", { default: CoursePlayer });

export default navigationGate(() => <CoursePlayerScreen />);
