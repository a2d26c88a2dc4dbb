import { useNavigation } from "@react-navigation/native";
import { type ComponentType, useEffect } from "react";
import { describeError, KvoLogger } from "@/core/log";
import { orientation } from "@/platform/orientation";

/** Returns to portrait after a player has switched to landscape. */
export async function standUpright(): Promise<void> {
  try {
    if (orientation.get() === "landscape") await orientation.lock("portrait");
  } catch (error) {
    KvoLogger.error("navigation", "withBackHandlerListener()", describeError(error));
  }
}

/** Wraps player screens. If the learner closes the player in landscape, the app returns to portrait. */
export function withBackHandlerListener<Props extends object>(
  Screen: ComponentType<Props>,
): ComponentType<Props> {
  return function UprightAfterwards(props: Props) {
    const navigation = useNavigation();
    useEffect(() => navigation.addListener("beforeRemove", () => void standUpright()), [navigation]);
    return <Screen {...props} />;
  };
}
