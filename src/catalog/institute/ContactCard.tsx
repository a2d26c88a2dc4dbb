/*
 * Draws a school's contacts as rows and icons that can be pressed. The phone number and the email
 * address become `tel:` and `mailto:` links, social pages use their own URL, and `openContact`
 * opens them. `ContactCard` puts these together in a card, while `ActionRow` and `Places` are
 * exported for layouts that arrange the contacts differently.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { type IconName, iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { Icon } from "@/ui-mobile/icons";
import { Image } from "@/ui-mobile/images";
import { openContact } from "@/ui-mobile/overlay";
import { feedbackOf } from "@/ui-mobile/press";
import { Card, Text } from "@/ui-mobile/text";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";
import type { Contacts, SocialPlace } from "./contacts";

interface ActionRowProps {
  icon: IconName;
  text: string;
  onPress: () => unknown;
}

/**
 * The caller supplies the action, so a row can also do something other than open a link, such as
 * share an invitation.
 */
export function ActionRow({ icon, text, onPress }: ActionRowProps) {
  const tintColor = useKittenTheme()["text-hint-color"];
  return (
    <Pressable role="link" onPress={onPress} style={(state) => [styles.row, feedbackOf(state)]}>
      <Icon name={icon} style={{ width: 24, height: 24, tintColor }} />
      <Text style={styles.words}>{text}</Text>
    </Pressable>
  );
}

/**
 * The button contains just a picture, so `name` is what a screen reader reads out.
 */
const Place = ({ name, icon, link }: SocialPlace) => (
  <Pressable
    role="link"
    accessibilityLabel={name}
    onPress={() => openContact(link)}
    style={(state) => [styles.place, feedbackOf(state)]}
  >
    <Image source={{ uri: icon }} resizeMode="contain" style={styles.picture} />
  </Pressable>
);

/** Links to the school's pages on social networks. */
export const Places = ({ places }: Pick<Contacts, "places">) => (
  <View style={styles.places}>
    {places.map((place) => (
      <Place key={place.name} {...place} />
    ))}
  </View>
);

/**
 * A phone number or an email address that is null, undefined or empty gets no row, so no link
 * without a destination is shown.
 */
export function ContactCard({ phone, email, places }: Contacts) {
  const { t } = useTranslation("invite");
  const { sx } = useTheme();
  return (
    <Card disabled style={sx({ marginTop: 4 })}>
      <Text category="s1">{t("getInTouch")}</Text>
      {phone ? (
        <ActionRow icon={iconConstants.phone} text={phone} onPress={() => openContact(`tel:${phone}`)} />
      ) : null}
      {email ? (
        <ActionRow icon={iconConstants.email} text={email} onPress={() => openContact(`mailto:${email}`)} />
      ) : null}
      <Places places={places} />
    </Card>
  );
}

/**
 * `words` takes the width that the icon leaves, so long text wraps, and `minHeight` lets the row
 * grow with it. The 28-point picture is centred in a 48-point button, which makes the area to
 * press larger than the picture.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", minHeight: 48, gap: 16 },
  words: { flex: 1 },
  places: { flexDirection: "row", flexWrap: "wrap" },
  place: { width: 48, height: 48, alignItems: "center", justifyContent: "center" },
  picture: { width: 28, height: 28 },
});
