import { View } from "react-native";
import { Button } from "@/ui-mobile/controls";
import { Text } from "@/ui-mobile/text";
import { playerClearError, type SlideProps, sliderClearError, usePlayerStore, useSlideState } from "../core";
import { getDisplayString } from "./messages";

/** Stands in the place of a slide that failed. */
export function ErrorPanel({ data }: SlideProps) {
  const { dispatch } = usePlayerStore();
  const error = useSlideState(data.mySlideId, (slide, slider) =>
    slide.isError ? slide.errorDesc : slider.errorDesc,
  );
  const { errorHeading, errorStr, suggestedFix } = getDisplayString(error);
  const onRetry = () => {
    dispatch(playerClearError(data.mySlideId));
    dispatch(sliderClearError());
  };
  return (
    <View style={{ flex: 1, alignItems: "center", justifyContent: "center", padding: 16 }}>
      <Text category="s1" status="control">
        {errorHeading}
      </Text>
      <Text category="p2" status="control" style={{ textAlign: "center", marginVertical: 8 }}>
        {`${errorStr} ${suggestedFix}`}
      </Text>
      <Button size="small" onPress={onRetry}>
        Retry
      </Button>
    </View>
  );
}
