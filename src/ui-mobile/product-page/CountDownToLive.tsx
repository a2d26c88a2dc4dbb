import { useEffect, useRef, useState } from "react";
import { type TimeValue, timeAtSchool, toDate } from "@/core/utils";
import { Text, type TextProps } from "@/ui-mobile/text";

export interface CountDownToLiveProps {
  start: TimeValue;
  includeSeconds?: boolean;
  /**
   * Called once when the start time is reached. Not called if the start time was already in the past when the countdown
   * was mounted.
   */
  timeOver?: () => void;
  style?: TextProps["style"];
}

const timeTo = (start: TimeValue) => toDate(start).getTime() - timeAtSchool();

const secondsTo = (start: TimeValue) => Math.max(0, Math.floor(timeTo(start) / 1000)) || 0;

/** Formats the remaining time, for example as "2 D : 3 H : 4 M : 5 S". */
function remainingText(seconds: number, includeSeconds = false): string {
  const parts = [
    `${Math.floor(seconds / 86_400)} D`,
    `${Math.floor(seconds / 3600) % 24} H`,
    `${Math.floor(seconds / 60) % 60} M`,
    ...(includeSeconds ? [`${seconds % 60} S`] : []),
  ];
  return parts.join(" : ");
}

/** Shows the time that is left until `start`, such as the start of a live lesson. */
export function CountDownToLive({ start, includeSeconds, timeOver, style }: CountDownToLiveProps) {
  const [seconds, setSeconds] = useState(() => secondsTo(start));
  const end = useRef(timeOver);
  useEffect(() => {
    end.current = timeOver;
  });
  useEffect(() => {
    setSeconds(secondsTo(start));
    if (!(timeTo(start) > 0)) return;
    const timer = setInterval(() => {
      setSeconds(secondsTo(start));
      // The countdown already shows 0 during the last second before `start`. The callback is only called when
      // `start` has been reached.
      if (timeTo(start) > 0) return;
      clearInterval(timer);
      end.current?.();
    }, 1000);
    return () => clearInterval(timer);
  }, [start]);
  return (
    <Text category="p2" style={style}>
      {remainingText(seconds, includeSeconds)}
    </Text>
  );
}
