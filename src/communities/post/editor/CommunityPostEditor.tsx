import { useRef, useState } from "react";
import { Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";
import { iconConstants } from "@/assets";
import { StripHTML } from "@/core/utils";
import { useTranslation } from "@/i18n";
import { useBackKey } from "@/navigation";
import { ActionBar } from "@/ui-mobile/action-bar";
import { useSending } from "@/ui-mobile/calls";
import { Button, Layout } from "@/ui-mobile/controls";
import { TextField, type TextFieldHandle } from "@/ui-mobile/fields";
import { HtmlEditor, type HtmlEditorHandle } from "@/ui-mobile/html-editor";
import { safeHtml } from "@/ui-mobile/html-view";
import { Icon } from "@/ui-mobile/icons";
import { KeyboardFrame } from "@/ui-mobile/keyboard";
import { useSnackbar } from "@/ui-mobile/overlay";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import { Thumbnail } from "@/ui-mobile/thumbnails";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import type { CommunityPostRecord } from "../../models";
import type { CommunityCallbacks } from "../../parts/communityCallbacks";
import { UploadField } from "./UploadField";

interface EditorProps {
  /** Missing for a new post. */
  post: CommunityPostRecord | null;
  callbacks: CommunityCallbacks;
  /** Back to where the form was opened from. */
  onClose: () => void;
  /** The server has the post. */
  onSaved: () => void;
}

const PICTURE_WIDTH = 144;
const AROUND_TEXT = 525;
const LEAST_TEXT = 200;

const hasContent = (html: string) => Boolean(StripHTML(html).trim()) || /<img\b/i.test(html);

function Picture({ url, onPress }: { url: string | null; onPress: () => void }) {
  const { t } = useTranslation("community");
  const colors = useKittenTheme();
  return (
    <Pressable role="button" accessibilityLabel={t("featuredImage")} onPress={onPress}>
      {url ? (
        <View style={{ width: PICTURE_WIDTH }}>
          <Thumbnail source={url} width={PICTURE_WIDTH} borderRadius="small" />
        </View>
      ) : (
        <View style={[styles.noPicture, { borderColor: colors["border-basic-color-4"] }]}>
          <Icon name={iconConstants.image} style={{ height: 24, tintColor: colors["text-hint-color"] }} />
        </View>
      )}
    </Pressable>
  );
}

/** The form of a post, new or one's own. What was written stays until the server has it. */
export function CommunityPostEditor({ post, callbacks, onClose, onSaved }: EditorProps) {
  const { t } = useTranslation("community");
  const [showSnackbar] = useSnackbar();
  const { height } = useWindowDimensions();
  const title = useRef<TextFieldHandle>(null);
  const editor = useRef<HtmlEditorHandle>(null);
  const content = useRef(post?.publishedContent ?? "");
  const [isWriting, setWriting] = useState(false);
  const [featuredImage, setFeaturedImage] = useState(post?.featuredImage ?? null);
  const [attachmentUrl, setAttachmentUrl] = useState(post?.attachmentUrl ?? null);
  const [uploads, setUploads] = useState({ image: false, attachment: false });
  const saving = useSending(async () => {
    const written = {
      title: title.current?.getValue() ?? "",
      content: content.current,
      attachmentUrl,
      featuredImage,
    };
    return post ? callbacks.updatePost(post.id, written) : callbacks.createPost(written);
  }, onSaved);
  const back = () => {
    if (isWriting) editor.current?.blur();
    else onClose();
  };
  useBackKey(() => {
    back();
    return true;
  });
  const save = () => {
    if (uploads.image || uploads.attachment) showSnackbar(t("common:uploadState.attachmentUploading"));
    else if (!title.current?.getValue() || !hasContent(content.current))
      showSnackbar(t("fieldsCannotBeEmpty"));
    else void saving.submit();
  };
  return (
    <Layout level="4" style={styles.page}>
      <TopNavBar transparent title={post?.title || t("create")} navigationAction={back} />
      <KeyboardFrame>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
          <Text category="label">{t("featuredImage").toUpperCase()}</Text>
          <UploadField
            url={featuredImage}
            postId={post?.id ?? 0}
            onChange={setFeaturedImage}
            onRunning={(image) => setUploads((now) => ({ ...now, image }))}
            addText={t("common:add")}
          >
            {(open) => <Picture url={featuredImage} onPress={open} />}
          </UploadField>
          <TextField ref={title} isRequired label="Title" defaultValue={post?.title} />
          <Text category="label">{`${t("discussion:body").toUpperCase()}*`}</Text>
          <HtmlEditor
            ref={editor}
            label={t("discussion:body")}
            initialHtml={safeHtml(content.current)}
            height={Math.max(LEAST_TEXT, height - AROUND_TEXT)}
            onChange={(html) => {
              content.current = html;
            }}
            onFocusChange={setWriting}
          />
          <UploadField
            url={attachmentUrl}
            postId={post?.id ?? 0}
            onChange={setAttachmentUrl}
            onRunning={(attachment) => setUploads((now) => ({ ...now, attachment }))}
            addText={t("attachText")}
          />
          {saving.refusal ? (
            <Text status="error" role="alert">
              {saving.refusal}
            </Text>
          ) : null}
        </ScrollView>
        <ActionBar
          accessoryRight={() => (
            <Button size="small" disabled={saving.isSending} onPress={save}>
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
  noPicture: {
    width: PICTURE_WIDTH,
    aspectRatio: 16 / 9,
    borderWidth: 1,
    borderRadius: 5,
    alignItems: "center",
    justifyContent: "center",
  },
});
