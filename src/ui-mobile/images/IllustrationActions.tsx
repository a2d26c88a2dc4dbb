import { StyleSheet, View } from "react-native";
import { ActionBar } from "@/ui-mobile/action-bar";
import { Button } from "@/ui-mobile/controls";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";

export interface IllustrationActionsProps {
  primaryButtonText?: string;
  primaryButtonAction?: () => void;
  showPrimaryButton?: boolean;
  secondaryButtonText?: string;
  secondaryButtonAction?: () => void;
  showSecondaryButton?: boolean;
}

/** The one button under the message. */
export function InlineAction({ primaryButtonText = "", primaryButtonAction }: IllustrationActionsProps) {
  const { sx } = useTheme();
  const style = sx({ margin: 8, borderRadius: "mediumComponent", width: "100%", maxWidth: 18 });
  return (
    <Button size="medium" style={[style, styles.centred]} onPress={() => primaryButtonAction?.()}>
      {primaryButtonText}
    </Button>
  );
}

/** The bar at the foot with up to two buttons at its end. */
export function ActionFoot(props: IllustrationActionsProps) {
  const { sx } = useTheme();
  const borderTopColor = useKittenTheme()["color-basic-transparent-active"];
  const { secondaryButtonText = "", primaryButtonText = "" } = props;
  const buttons = () => (
    <View style={styles.buttons}>
      {props.showSecondaryButton && (
        <Button
          size="small"
          status="basic"
          appearance="ghost"
          style={[sx({ borderRadius: 6 }), styles.centred]}
          onPress={() => props.secondaryButtonAction?.()}
        >
          {secondaryButtonText.toUpperCase()}
        </Button>
      )}
      {props.showPrimaryButton && (
        <Button
          size="small"
          status="success"
          style={[sx({ borderRadius: 6, marginLeft: 2 }), styles.centred]}
          onPress={() => props.primaryButtonAction?.()}
        >
          {primaryButtonText.toUpperCase()}
        </Button>
      )}
    </View>
  );
  return <ActionBar style={[sx({ borderTopWidth: 1 }), { borderTopColor }]} accessoryRight={buttons} />;
}

const styles = StyleSheet.create({
  centred: { alignSelf: "center" },
  buttons: { flexDirection: "row" },
});
