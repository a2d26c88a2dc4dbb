import { useNavigation } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { StyleSheet } from "react-native";
import { userRole } from "@/core/enums";
import { useAppStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import type { PageNavigation } from "@/navigation";
import { useCall } from "@/ui-mobile/calls";
import { Layout } from "@/ui-mobile/layout";
import { useSnackbar } from "@/ui-mobile/overlay";
import { ErrorComponent } from "@/ui-mobile/states";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import type { CommunityProps } from "../parts/CommunityAdapter";
import { CommunityPostView } from "./CommunityPostView";
import { CommunityPostEditor } from "./editor/CommunityPostEditor";

function Banned({ title, onBack }: { title: string; onBack: () => void }) {
  const { t } = useTranslation("community");
  return (
    <Layout level="4" style={styles.page}>
      <TopNavBar title={title} navigationAction={onBack} />
      <ErrorComponent svg="warning" errorHead={t("youHaveBeenBanned")} errorBody={t("bannedMessage")} />
    </Layout>
  );
}

/** Fetches the community's token, which file uploads need. */
function useUploadToken({ data }: Pick<CommunityProps, "data">): void {
  const app = useAppStore();
  const id = data.currentCommunityDetails?.id;
  const { sharedIsUserLoggedIn: isSignedIn, userRoleType: role } = data;
  useEffect(() => {
    if (id && isSignedIn) void app.doFetchCommunityUrlToken(id, Number(role) || userRole.STUDENT);
  }, [app, id, isSignedIn, role]);
}

/**
 * Edit mode for the learner's own post. The post is reloaded first, so that the edit doesn't overwrite newer changes.
 */
function useEditing({ data, callbacks, route }: CommunityProps) {
  const { t } = useTranslation("common");
  const app = useAppStore();
  const [showSnackbar] = useSnackbar();
  const [editedId, setEditedId] = useState(0);
  const reading = useCall(callbacks.readPostAnew);
  const post = data.currentCommunityPost;
  const edit = async () => {
    const { state, message } = await reading.start();
    // The learner may have opened the next post while this one was reloading.
    const isStillOpen = app.selectCurrentCommunityPost()?.id === post?.id;
    if (state === "success" && isStillOpen) setEditedId(post?.id ?? 0);
    if (state === "error") showSnackbar(message || t("errorHead.unexpectedError"));
  };
  const { postId, editMode } = route?.params ?? {};
  const isOwn = Boolean(post) && post?.user.id === Number(data.sharedUserId);
  const isAskedFor = isOwn && Boolean(postId) && (editMode === true || editMode === "true");
  // biome-ignore lint/correctness/useExhaustiveDependencies: a link opens the edit mode only once
  useEffect(() => {
    if (isAskedFor) void edit();
  }, [isAskedFor]);
  return { isEditing: isOwn && post?.id === editedId, edit, close: () => setEditedId(0) };
}

/** Shows a post, or the form for creating or editing one. */
export function CommunityPostDetails(props: CommunityProps) {
  const { data, callbacks, route } = props;
  const { t } = useTranslation("community");
  const app = useAppStore();
  const navigation = useNavigation<PageNavigation<"communityPostDetails">>();
  const { postId, hideNextAndPrev } = route?.params ?? {};
  const editing = useEditing(props);
  useUploadToken({ data });
  const { currentCommunityDetails: community, currentCommunityPost: post } = data;
  // The form needs the community. Until it has loaded, the view shows the loading state or a retry button.
  if (!community || (postId && !editing.isEditing))
    return (
      <CommunityPostView
        data={data}
        callbacks={callbacks}
        hasSteps={!hideNextAndPrev}
        onEdit={editing.edit}
      />
    );
  const close = () => (postId ? editing.close() : callbacks.navigateBack());
  if (community.isBanned) return <Banned title={t(postId ? "editPost" : "create")} onBack={close} />;
  return (
    <CommunityPostEditor
      key={String(postId)}
      communityId={community.id}
      post={postId ? post : null}
      callbacks={callbacks}
      onClose={close}
      onSaved={() => {
        if (postId) editing.close();
        else navigation.setParams({ postId: app.selectCurrentCommunityPostId() });
      }}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
