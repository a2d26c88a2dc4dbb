import { templateSelector } from "@/ui-mobile/templates";
import { useScreenOf } from "@/ui-mobile/theme";
import { OmbrexaPostTypesWidget } from "./OmbrexaPostTypesWidget";
import { PostTypesWidget, type PostTypesWidgetProps } from "./PostTypesWidget";

const Chosen = templateSelector("PostTypesWidget", {
  default: PostTypesWidget,
  ombrexa: OmbrexaPostTypesWidget,
});

/** The kinds of posts in the layout that the school's dashboard names. */
export function PostTypesWidgetComponent(props: PostTypesWidgetProps) {
  const { header } = useScreenOf("widgetDashboard");
  const choice = { layout: header?.list?.postTypes?.variant };
  return <Chosen {...props} {...choice} />;
}
