import { useRef, useState } from "react";
import { persist } from "@/core/storage";
import type { CommunityPostRecord } from "../../models";
import type { WrittenPost } from "../../parts/communityCallbacks";

const read = (key: string) => persist.getValueSync<WrittenPost>(key);

const toWritten = (post: CommunityPostRecord | null): WrittenPost => ({
  title: post?.title ?? "",
  content: post?.publishedContent ?? "",
  attachmentUrl: post?.attachmentUrl ?? null,
  featuredImage: post?.featuredImage ?? null,
});

/** What is written in the form of a post. Each change is stored, as the page or the app may be ended at any time. */
export function useDraft(communityId: number, post: CommunityPostRecord | null) {
  const key = `communityBundle:draft:${communityId}:${post?.id ?? "new"}`;
  const [first] = useState(() => read(key) ?? toWritten(post));
  const [written, setWritten] = useState(first);
  // Two changes can come before the next drawing.
  const newest = useRef(first);
  return {
    /** As the form was opened. */
    first,
    written,
    write: (change: Partial<WrittenPost>) => {
      newest.current = { ...newest.current, ...change };
      setWritten(newest.current);
      void persist.setValue(key, newest.current);
    },
    /** The server has it, or the learner has given it up. */
    forget: () => void persist.removeKey(key),
  };
}
