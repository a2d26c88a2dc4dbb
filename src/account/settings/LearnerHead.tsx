/*
 * Shows the learner's picture, name and contact lines at the top of the settings. The values come
 * from the store, so a saved profile change appears here without further work. The picture's
 * button opens the page for editing the profile.
 */
import { StyleSheet, View } from "react-native";
import { navigatorScreens } from "@/core/constants";
import { useStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import { navigate } from "@/navigation";
import { Text } from "@/ui-mobile/text";
import { ProfilePicture } from "../profile-edit/ProfilePicture";

export function LearnerHead({ showsEmail }: { showsEmail: boolean }) {
  const { t } = useTranslation("account");
  const learner = useStore(
    "selectSharedUserProfilePhoto",
    "selectSharedUserName",
    "selectSharedUserEmail",
    "selectSharedUserMobileNum",
  );
  // Drops the e-mail address if it is hidden or empty, and likewise an empty number. With
  // `showsEmail` false and a stored number, a single line remains.
  const lines = [showsEmail && learner.sharedUserEmail, learner.sharedUserMobileNum].filter(Boolean);
  return (
    <View style={styles.head}>
      <ProfilePicture
        picture={learner.sharedUserProfilePhoto}
        label={t("edit")}
        onEdit={() => navigate(navigatorScreens.PROFILE_EDIT)}
      />
      <View style={styles.words}>
        <Text category="h6" numberOfLines={1}>
          {learner.sharedUserName}
        </Text>
        {lines.map((line) => (
          <Text key={line || ""} category="p2" appearance="hint" numberOfLines={1}>
            {line}
          </Text>
        ))}
      </View>
    </View>
  );
}

/**
 * `flex: 1` limits the texts to the width beside the picture, so that a long name is cut off
 * instead of pushing outwards.
 */
const styles = StyleSheet.create({
  head: { flexDirection: "row", alignItems: "center", gap: 16, padding: 16 },
  words: { flex: 1, gap: 2 },
});
