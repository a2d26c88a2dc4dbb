import { useRef, useState } from "react";
import { persist } from "@/core/storage";
import type { CommunityPostRecord } from "../../models";
import type { WrittenPost } from "../../parts/communityCallbacks";

interface Draft extends WrittenPost {
  /** The post as the school had it when the learner began to change it; missing for a new one. */
  of?: string;
}

const toWritten = (post: CommunityPostRecord | null): WrittenPost => ({
  title: post?.title ?? "",
  content: post?.publishedContent ?? "",
  attachmentUrl: post?.attachmentUrl ?? null,
  featuredImage: post?.featuredImage ?? null,
});

/**
 * What is written in the form of a post. Each change is stored, as the page or the app may be ended at any time. Changes
 * to a post that is another one by now are void: they would undo what was written since.
 */
export function useDraft(communityId: number, post: CommunityPostRecord | null) {
  const key = `communityBundle:draft:${communityId}:${post?.id ?? "new"}`;
  const [begun] = useState(() => toWritten(post));
  const [{ of, ...first }] = useState<Draft>(() => {
    const given = post ? JSON.stringify(begun) : undefined;
    const stored = persist.getValueSync<Draft>(key);
    return stored && stored.of === given ? stored : { ...begun, of: given };
  });
  const [written, setWritten] = useState(first);
  // Two changes can come before the next drawing.
  const newest = useRef(first);
  return {
    draftKey: key,
    /** The post as the learner began to change it. */
    begun,
    /** As the form was opened. */
    first,
    written,
    write: (change: Partial<WrittenPost>) => {
      newest.current = { ...newest.current, ...change };
      setWritten(newest.current);
      void persist.setValue(key, { ...newest.current, of } satisfies Draft);
    },
    /** The server has it, or the learner has given it up. */
    forget: () => void persist.removeKey(key),
  };
}
