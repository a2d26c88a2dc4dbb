import { useTranslation } from "@/i18n";
import { EmptyComponent } from "./EmptyComponent";

/** In place of what belongs to a learner. */
export function SignInFirst({ onPress }: { onPress: () => unknown }) {
  const { t } = useTranslation("common");
  return (
    <EmptyComponent title={t("signIn")} message={t("signinBack")} actionText={t("signIn")} action={onPress} />
  );
}
