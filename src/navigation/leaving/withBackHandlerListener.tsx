import { useNavigation } from "@react-navigation/native";
import { type ComponentType, useEffect } from "react";
import { describeError, KvoLogger } from "@/core/log";
import { orientation } from "@/platform/orientation";

/** Turns the app back from a player that filled a phone on its side. */
export async function standUpright(): Promise<void> {
  try {
    if (orientation.get() === "landscape") await orientation.lock("portrait");
  } catch (error) {
    KvoLogger.error("navigation", "withBackHandlerListener()", describeError(error));
  }
}

/** For players, which may be left while the phone lies on its side: the rest of the app stands upright. */
export function withBackHandlerListener<Props extends object>(
  Screen: ComponentType<Props>,
): ComponentType<Props> {
  return function UprightAfterwards(props: Props) {
    const navigation = useNavigation();
    useEffect(() => navigation.addListener("beforeRemove", () => void standUpright()), [navigation]);
    return <Screen {...props} />;
  };
}
