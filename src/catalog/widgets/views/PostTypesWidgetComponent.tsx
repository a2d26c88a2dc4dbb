/*
 * Reads the post types variant from the dashboard's screen settings and passes it as `layout` to
 * the template selector's component.
 */
import { templateSelector } from "@/ui-mobile/templates";
import { useScreenOf } from "@/ui-mobile/theme";
import { OmbrexaPostTypesWidget } from "./OmbrexaPostTypesWidget";
import { PostTypesWidget, type PostTypesWidgetProps } from "./PostTypesWidget";

/**
 * Created once at module level, because a new component type on each render would remount the
 * widget.
 */
const Chosen = templateSelector("PostTypesWidget", {
  default: PostTypesWidget,
  ombrexa: OmbrexaPostTypesWidget,
});

/** The post types in the layout that the school's template selects. */
export function PostTypesWidgetComponent(props: PostTypesWidgetProps) {
  const { header } = useScreenOf("widgetDashboard");
  const choice = { layout: header?.list?.postTypes?.variant };
  return <Chosen {...props} {...choice} />;
}
