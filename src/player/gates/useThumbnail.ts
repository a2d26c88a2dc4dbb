/*
 * Finds the picture address for a slide. An address that `thumbnailAddress` can give from the
 * slide's data and owner wins. Otherwise the answer of a request to Vimeo is used, which is made
 * only for Vimeo slides and is given up after three seconds.
 */
import { useEffect, useState } from "react";
import { mediaType } from "@/core/enums";
import type { SlideProps } from "../core";
import { askVimeo, type Owner, thumbnailAddress } from "./thumbnailAddress";

const WAIT_MS = 3000;

const ownerOf = ({ params }: SlideProps): Owner => ({
  schoolId: params.resourceSchoolId || params.masterSchoolId || params.schoolId,
  courseId: params.resourceCourseId || params.courseId,
  lessonId: params.resourceLessonId || params.lessonId,
  questionId: params.questionId,
});

/** URL of a slide's thumbnail. Undefined if there is none, and while it is being requested. */
export function useThumbnail(props: SlideProps): string | undefined {
  const { uri, type } = props.data;
  const [asked, setAsked] = useState<string>();
  useEffect(() => {
    if (type !== mediaType.VIMEO_VIDEO) return;
    const request = new AbortController();
    const timer = setTimeout(() => request.abort(), WAIT_MS);
    askVimeo(uri, request.signal).then((address) => {
      clearTimeout(timer);
      // An answer that arrives after the timeout, after a change of slide or after unmounting is
      // dropped here.
      if (!request.signal.aborted) setAsked(address);
    });
    return () => {
      clearTimeout(timer);
      request.abort();
    };
  }, [uri, type]);
  return thumbnailAddress(props.data, ownerOf(props)) ?? asked;
}
