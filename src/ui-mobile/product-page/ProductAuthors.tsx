/*
 * Lists a product's authors with their picture, name, links and biography. `ProductAuthors`
 * decides between spinner, nothing and the list, and `AuthorBlock` derives the links from the
 * author's own fields. `Links` then places them beside the name or, if there are too many, in a
 * menu. Both forms open an address through `open`.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { iconConstants, pictureSource } from "@/assets";
import { openExternal } from "@/core/links";
import { KvoLogger } from "@/core/log";
import { useTranslation } from "@/i18n";
import { MenuItem, OverflowMenu } from "@/ui-mobile/controls";
import { Icon, IconButton } from "@/ui-mobile/icons";
import { Avatar } from "@/ui-mobile/images";
import { Loading } from "@/ui-mobile/loading";
import { Text } from "@/ui-mobile/text";
import { type SocialLink, type SocialNames, socialLinksOf } from "./socialLinks";

/**
 * Includes the fields of `SocialNames`, so that a whole author can be passed to `socialLinksOf`.
 */
export interface Author extends SocialNames {
  authorId: number;
  authorName: string;
  /** A file name or a URL. */
  authorImage?: string | null;
  bio?: string | null;
}

/**
 * Turns the stored file name or URL, together with the author's id, into the picture's address.
 * Null means that there is no picture address.
 */
type ProfileImage = (authorImage: string | null | undefined, authorId: number) => string | null;

export interface ProductAuthorsProps {
  authorData?: { authorsData?: Author[] } | null;
  isAuthorDetailsfetchInProgress: boolean;
  isAuthorDetailsFetchFailed: boolean;
  getProfileImage: ProfileImage;
}

/** Maximum number of links beside an author. If an author has more links, they are in a menu. */
const SIDE_BY_SIDE = 2;

/**
 * The press handlers don't wait for this function, so a link that couldn't be opened is logged
 * here and not reported back to them.
 */
async function open({ address }: SocialLink): Promise<void> {
  if (!(await openExternal(address))) KvoLogger.warn("ProductAuthors", "open()", "Some error occurred!");
}

/**
 * The button is labelled with the author's name, which tells the menus of several authors apart
 * for screen readers.
 */
function LinkMenu({ links, name }: { links: SocialLink[]; name: string }) {
  const { t } = useTranslation("common");
  const [isOpen, setOpen] = useState(false);
  // Shared by the button, the backdrop and the choice of an entry. The latter two can happen only
  // while the menu is open, so for them it means closing.
  const toggle = () => setOpen(!isOpen);
  const button = (
    <IconButton
      name={iconConstants.ellipsis}
      appearance="ghost"
      status="basic"
      accessibilityLabel={name}
      onPress={toggle}
    />
  );
  return (
    <OverflowMenu anchor={button} visible={isOpen} onSelect={toggle} onBackdropPress={toggle}>
      {links.map((link) => (
        <MenuItem
          key={link.icon}
          hitSlop={10}
          title={t(link.service)}
          accessoryLeft={(offered) => <Icon name={link.icon} {...offered} />}
          onPress={() => open(link)}
        />
      ))}
    </OverflowMenu>
  );
}

function Links({ links, name }: { links: SocialLink[]; name: string }) {
  const { t } = useTranslation("common");
  // Two links stay side by side. With three, all of them move into the menu, not just the third.
  if (links.length > SIDE_BY_SIDE) return <LinkMenu links={links} name={name} />;
  // The icon is the key here and in the menu, so two links of one author must not share an icon.
  return links.map((link) => (
    <IconButton
      key={link.icon}
      name={link.icon}
      appearance="ghost"
      status="basic"
      accessibilityLabel={t(link.service)}
      onPress={() => open(link)}
    />
  ));
}

function AuthorBlock({ author, getProfileImage }: { author: Author; getProfileImage: ProfileImage }) {
  // The address passes through two steps: `getProfileImage` finds it, and `pictureSource` makes it
  // a source for the avatar. A biography of nothing but spaces is trimmed to an empty text below
  // and takes no room.
  const photo = getProfileImage(author.authorImage, author.authorId);
  return (
    <View style={styles.author}>
      <View style={styles.head}>
        <Avatar size="giant" source={pictureSource(photo)} />
        <Text category="s1" style={styles.name}>
          {author.authorName}
        </Text>
        <Links links={socialLinksOf(author)} name={author.authorName} />
      </View>
      {author.bio?.trim() ? <Text>{author.bio.trim()}</Text> : null}
    </View>
  );
}

export function ProductAuthors(props: ProductAuthorsProps) {
  const { t } = useTranslation("common");
  const authors = props.authorData?.authorsData ?? [];
  // Loading wins over both a failure and authors that are already there.
  if (props.isAuthorDetailsfetchInProgress) return <Loading size="medium" status="primary" />;
  if (props.isAuthorDetailsFetchFailed || !authors.length) return null;
  return (
    <View style={styles.section}>
      <Text category="h5" role="heading" style={styles.title}>
        {t("author_plural")}
      </Text>
      {authors.map((author) => (
        <AuthorBlock key={author.authorId} author={author} getProfileImage={props.getProfileImage} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 16 },
  title: { textTransform: "capitalize" },
  author: { gap: 8 },
  head: { flexDirection: "row", alignItems: "center", gap: 12 },
  // Keeps the name next to the picture. By default, a name in a right-to-left script would be aligned to the right.
  name: { flex: 1, textAlign: "left" },
});
