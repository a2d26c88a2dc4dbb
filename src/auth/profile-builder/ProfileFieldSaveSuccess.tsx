/*
 * Draws the thank-you page that ends the profile questions. The caller supplies the props of the
 * frame, so title and back button can match the pages before it, and onFinish runs when the
 * learner presses the button.
 */
import { StyleSheet, View } from "react-native";
import { useTranslation } from "@/i18n";
import { BrandDrawing } from "@/ui-mobile/images";
import { illustrationSize } from "@/ui-mobile/sizes";
import { Text } from "@/ui-mobile/text";
import { SignInFrame, type SignInFrameProps } from "../shared/SignInFrame";
import { SubmitButton } from "../shared/SubmitButton";

interface ProfileFieldSaveSuccessProps {
  /**
   * Children are left out because the page supplies its own. It also sets its own footer after
   * spreading this object, so a footer given here is replaced.
   */
  frame: Omit<SignInFrameProps, "children">;
  onFinish: () => void;
}

export function ProfileFieldSaveSuccess({ frame, onFinish }: ProfileFieldSaveSuccessProps) {
  const { t } = useTranslation("account");
  return (
    <SignInFrame {...frame} footer={<SubmitButton text={t("finish").toUpperCase()} onPress={onFinish} />}>
      <View style={styles.page}>
        <BrandDrawing
          svg="customFieldsSuccess"
          width={illustrationSize.WIDTH}
          height={illustrationSize.HEIGHT}
        />
        <Text category="h5" role="heading">
          {t("thankYou")}
        </Text>
        <Text appearance="hint" style={styles.text}>
          {t("thankYouDes")}
        </Text>
      </View>
    </SignInFrame>
  );
}

/**
 * The page grows to fill the free height, because justifyContent needs spare room to centre the
 * content.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 12 },
  text: { textAlign: "center", maxWidth: 280 },
});
