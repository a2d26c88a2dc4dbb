import { useState } from "react";
import { type PageRoute, SchoolPage, type WebviewConfigProps, withWebviewConfigProps } from "@/navigation";

const Members = ({ webviewProps }: WebviewConfigProps) => <SchoolPage {...webviewProps} />;

/** Shows the page of the school's website that lists the members of a community. */
export default function CommunityMembersPage({ route }: { route?: PageRoute<"communityMembers"> }) {
  const { communitySlug, communityTitle } = route?.params ?? {};
  const slug = encodeURIComponent(String(communitySlug ?? communityTitle ?? ""));
  const [page] = useState(() => ({
    View: withWebviewConfigProps(Members, `/learn/communities/${slug}/all-members`),
  }));
  return <page.View route={route} />;
}
