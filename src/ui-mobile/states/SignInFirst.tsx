import { useTranslation } from "@/i18n";
import { EmptyComponent } from "./EmptyComponent";

/** Shown to visitors in place of content that needs an account. */
export function SignInFirst({ onPress }: { onPress: () => unknown }) {
  const { t } = useTranslation("common");
  return (
    <EmptyComponent title={t("signIn")} message={t("signinBack")} actionText={t("signIn")} action={onPress} />
  );
}
