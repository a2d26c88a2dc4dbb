/*
 * Decides what the learner sees in place of the chat or as the chat. The state of the class comes
 * first, then the state of signing in, and the messages are mounted only after a successful
 * sign-in.
 */
import { type LiveStatus, liveDataQueryState, liveStatus } from "@/core/enums";
import { type TextKey, useTranslation } from "@/i18n";
import { KeyboardFrame } from "@/ui-mobile/keyboard";
import { Loading } from "@/ui-mobile/loading";
import { ErrorComponent } from "@/ui-mobile/states";
import { LiveChatList } from "./LiveChatList";
import type { RoomState } from "./room";
import type { LiveRoom } from "./useLiveRoom";

const { NOT_STARTED, TERMINATED, COMPLETED } = liveStatus;

type Reason = readonly [TextKey<"player">, TextKey<"player">];

const ended: Reason = ["chatSessionTerminated", "liveSessionEnded"];
const disabled: Reason = ["chatDisabledHead", "chatIsDisabled"];
/**
 * A status without an entry here, such as an interrupted stream, leaves the chat open.
 */
const closed: Partial<Record<LiveStatus, Reason>> = {
  [NOT_STARTED]: ["chatNotStarted", "liveClassNotStarted"],
  [TERMINATED]: ended,
  [COMPLETED]: ended,
};

/** Heading and text that explain why the chat is closed. */
const closedBy = ({ status, isChatDisabled }: RoomState) => (isChatDisabled ? disabled : closed[status]);

export function LiveChatRoom({ room }: { room: LiveRoom }) {
  const { t } = useTranslation("player");
  const { state, enter } = room.access;
  // This is checked before the sign-in state, so a learner whose class is over sees that reason
  // and not a retry button.
  const reason = closedBy(room.state);
  if (reason) return <ErrorComponent errorHead={t(reason[0])} errorBody={t(reason[1])} />;
  if (state === liveDataQueryState.FAILED) return <ErrorComponent refresh={enter} />;
  return (
    <KeyboardFrame>
      {state === liveDataQueryState.SUCCESS ? <LiveChatList room={room} /> : <Loading size="small" />}
    </KeyboardFrame>
  );
}
