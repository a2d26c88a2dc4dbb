import { useRef, useState } from "react";
import { useTranslation } from "@/i18n";
import { useSnackbar } from "@/ui-mobile/overlay";
import { ancestorsOf, levelAbove, topLevel } from "./levels";
import { pathOf } from "./records";
import type { SegmentPageProps } from "./segmentWrapper";

/** Lets the learner choose a segment, such as an exam, or one of its subsegments. */
export function useSegmentChoice({ data, callbacks }: SegmentPageProps) {
  const { segmentList: list, segmentOrder: order, userSegmentId, currentSegment } = data;
  const { t } = useTranslation("segment");
  const [showSnackbar, hideSnackbar] = useSnackbar();
  // The id of the selected segment. After the learner has opened a list of subsegments, it is 0 until they
  // select one of them.
  const [pick, setPick] = useState(userSegmentId || currentSegment);
  const [inner, setLevel] = useState<readonly number[]>([]);
  const hasLeft = useRef(false);
  const level = inner.length ? inner : order;
  const selected = pick ?? currentSegment ?? 0;
  const first = list[level[0]];

  /**
   * Closes the page. If the learner presses the button twice, the second press is ignored, because it would also
   * close the page below.
   */
  function leave(isAfterSave: boolean) {
    if (hasLeft.current) return;
    hasLeft.current = true;
    callbacks.goBack(isAfterSave);
  }

  function save(id: number) {
    if (hasLeft.current) return;
    const path = pathOf(id, list);
    const text = t("segmentSuccessMessage", { segmentName: list[id].name });
    const toast = () => showSnackbar(text, { duration: 3000, hideOnPress: true, onHide: hideSnackbar });
    leave(true);
    void callbacks.onSetSegment(id, path, toast);
    callbacks.setDetailsPageSegmentPath(path);
  }

  function goOn() {
    const segment = list[selected];
    if (!segment) return;
    callbacks.onSetCurrentSegment(selected);
    if (!segment.subSegmentOrder?.length) return save(selected);
    setLevel(segment.subSegmentOrder);
    setPick(0);
  }

  function goToPrevSegmentList() {
    const parent = ancestorsOf(first).at(-1) ?? 0;
    callbacks.onSetCurrentSegment(parent);
    if (!parent) setPick(0);
    const above = parent ? levelAbove(parent, order, list) : topLevel(order, list);
    if (above) setLevel(above);
  }

  function goBack() {
    const place = first?.ancestry ? (list[selected] ?? first) : first;
    if (place?.ancestry) goToPrevSegmentList();
    else if (userSegmentId || (!first?.ancestry && data.isFromProfile)) leave(false);
    else showSnackbar(t("selectToContinue"));
  }

  return { level, selected, choose: setPick, goOn, goToPrevSegmentList, goBack };
}
export type SegmentChoice = ReturnType<typeof useSegmentChoice>;
