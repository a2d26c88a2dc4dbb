/*
 * Edits the title, text, picture and attachment of one post and sends them as a new post or as an
 * update. The fields and uploads report their changes through write to useKeptForm, which holds
 * the written post and its draft. save checks that copy before submit, and send passes the words
 * to the matching callback. At the end, finish shows the message and tells the parent.
 * useHtmlEditor supplies the text field and its toolbar, and useTextInSight decides where the
 * toolbar sits.
 */
import { useRef, useState } from "react";
import { type ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";
import { capitaliseText, StripHTML } from "@/core/utils";
import { useTranslation } from "@/i18n";
import { useBackKey } from "@/navigation";
import { ActionBar } from "@/ui-mobile/action-bar";
import { useKeptForm } from "@/ui-mobile/calls";
import { PageScroll } from "@/ui-mobile/column";
import { TextField } from "@/ui-mobile/fields";
import { useHtmlEditor } from "@/ui-mobile/html-editor";
import { safeHtml } from "@/ui-mobile/html-view";
import { KeyboardFrame } from "@/ui-mobile/keyboard";
import { Layout } from "@/ui-mobile/layout";
import { Loading } from "@/ui-mobile/loading";
import { useSnackbar } from "@/ui-mobile/overlay";
import { Button, Text } from "@/ui-mobile/text";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import type { CommunityPostRecord } from "../../models";
import type { CommunityCallbacks, WrittenPost } from "../../parts/communityCallbacks";
import { Picture } from "./Picture";
import { UploadField } from "./UploadField";
import { useTextInSight } from "./useTextInSight";

interface EditorProps {
  communityId: number;
  /** Null for a new post. */
  post: CommunityPostRecord | null;
  callbacks: CommunityCallbacks;
  onClose: () => void;
  /** Called after the server has stored the post. */
  onSaved: () => void;
}

/**
 * The text area gets the window height less AROUND_TEXT, but at least LEAST_TEXT. A window 800
 * high gives 275, while one 700 high would give 175 and is raised to 200.
 */
const AROUND_TEXT = 525;
const LEAST_TEXT = 200;

/**
 * Tags alone, such as an empty paragraph, don't count as text. A picture does count, although
 * stripping the tags leaves nothing of it.
 */
const hasContent = (html: string) => Boolean(StripHTML(html).trim()) || /<img\b/i.test(html);

const toWritten = (post: CommunityPostRecord | null): WrittenPost => ({
  title: post?.title ?? "",
  content: post?.publishedContent ?? "",
  attachmentUrl: post?.attachmentUrl ?? null,
  featuredImage: post?.featuredImage ?? null,
});

/**
 * Defined outside the form so that it stays the same component between renders and the spinner
 * isn't mounted anew.
 */
const Busy = () => <Loading size="tiny" status="control" />;

/**
 * Form for creating a post or editing the learner's own post. The typed text is stored on the phone as a draft until
 * the server has stored the post.
 */
export function CommunityPostEditor({ communityId, post, callbacks, onClose, onSaved }: EditorProps) {
  const { t } = useTranslation("community");
  const [showSnackbar] = useSnackbar();
  const colors = useKittenTheme();
  const { theme } = useTheme();
  const { height } = useWindowDimensions();
  const scroll = useRef<ScrollView>(null);
  const box = useRef<View>(null);
  // The toolbar sits in the box or, when isDocked is true, below the scroll area. dock runs on
  // scrolling, follow on cursor moves, and focusing the title stops the following. The box needs
  // collapsable set to false so that Android keeps a native view for the ref.
  const { isDocked, dock, follow, stopFollowing } = useTextInSight(scroll, box);
  const [uploads, setUploads] = useState({ image: false, attachment: false });
  const tell = (problem = "") =>
    showSnackbar(problem || t(post ? "postUpdatedSuccess" : "postCreateSuccess"));
  // Taken once, when the form mounts. A reload of the post in the background doesn't change the
  // starting values while the learner is typing.
  const [begun] = useState(() => toWritten(post));
  // Each edited post has a draft of its own within its community, and new posts share one. In
  // community 12, a new post uses the key communityBundle:draft:12:new, and post 34 uses
  // communityBundle:draft:12:34.
  const { first, written, write, leave, ...saving } = useKeptForm({
    key: `communityBundle:draft:${communityId}:${post?.id ?? "new"}`,
    begun,
    of: post ? JSON.stringify(begun) : undefined,
    send: (words, note) => (post ? callbacks.updatePost(post.id, words) : callbacks.createPost(words, note)),
    // The message comes first because onSaved may close the form.
    finish: () => {
      tell();
      onSaved();
    },
    tell,
  });
  const editor = useHtmlEditor({
    label: capitaliseText(t("discussion:body")),
    initialHtml: safeHtml(first.content),
    height: Math.max(LEAST_TEXT, height - AROUND_TEXT),
    onChange: (content) => write({ content }),
    onCursor: follow,
  });
  // Works in two steps: with the editor focused, the first press just ends the typing, and the
  // next one leaves. leave runs before onClose, while the form is still mounted.
  const back = () => {
    if (editor.isFocused) return editor.blur();
    leave();
    onClose();
  };
  useBackKey(() => {
    back();
    return true;
  });
  // Running uploads are checked first, since their URLs belong to the post that is sent. Then the
  // title and text must be filled in, and a refused attempt leaves the form as it was.
  const save = () => {
    if (uploads.image || uploads.attachment) return showSnackbar(t("common:uploadState.attachmentUploading"));
    if (!written.title || !hasContent(written.content)) return showSnackbar(t("fieldsCannotBeEmpty"));
    editor.blur();
    void saving.submit();
  };
  const borderColor = colors[editor.isFocused ? "color-primary-500" : "border-field-color"];
  return (
    <Layout level="4" style={styles.page}>
      <TopNavBar transparent title={post?.title || t("create")} navigationAction={back} />
      <KeyboardFrame>
        <PageScroll
          column="form"
          ref={scroll}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.form}
          pointerEvents={saving.isSending ? "none" : "auto"}
          scrollEventThrottle={100}
          onScroll={dock}
        >
          <Text category="label">{t("featuredImage").toUpperCase()}</Text>
          <UploadField
            url={written.featuredImage}
            postId={post?.id ?? 0}
            onChange={(featuredImage) => write({ featuredImage })}
            onRunning={(image) => setUploads((now) => ({ ...now, image }))}
            addText={t("common:add")}
          >
            {(open) => <Picture url={written.featuredImage} onPress={open} />}
          </UploadField>
          <TextField
            isRequired
            label="Title"
            defaultValue={first.title}
            disabled={saving.isSending}
            onFocus={stopFollowing}
            onChangeCallback={(title) => write({ title })}
          />
          <Text category="label">{`${t("discussion:body").toUpperCase()}*`}</Text>
          <View
            ref={box}
            collapsable={false}
            style={[styles.box, { borderColor, borderRadius: theme.textField.borderRadius }]}
          >
            {editor.field}
            {!isDocked && editor.toolbar}
          </View>
          <UploadField
            url={written.attachmentUrl}
            postId={post?.id ?? 0}
            onChange={(attachmentUrl) => write({ attachmentUrl })}
            onRunning={(attachment) => setUploads((now) => ({ ...now, attachment }))}
            addText={t("attachText")}
          />
        </PageScroll>
        {isDocked && editor.toolbar}
        {saving.refusal ? (
          <Text status="error" role="alert" style={styles.refusal}>
            {saving.refusal}
          </Text>
        ) : null}
        <ActionBar
          column="form"
          accessoryRight={() => (
            <Button
              size="small"
              disabled={saving.isSending}
              accessoryRight={saving.isSending ? Busy : undefined}
              onPress={save}
            >
              {t(post ? "updatePost" : "post").toUpperCase()}
            </Button>
          )}
        />
      </KeyboardFrame>
    </Layout>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  form: { padding: 16, gap: 12 },
  refusal: { paddingHorizontal: 16, paddingVertical: 8 },
  box: { borderWidth: 1, overflow: "hidden" },
});
