import { postKind } from "@/ui-mobile/lesson-icons";
import { CardTypes, useMobileTemplateConfig, useScreenOf } from "@/ui-mobile/theme";
import { NewsfeedBaseCard, type NewsfeedBaseCardProps } from "./NewsfeedBaseCard";

export interface NewsfeedCardProps extends Omit<NewsfeedBaseCardProps, "cardType" | "variant"> {
  currentPostContentType?: string;
  postTypeId?: number | null;
  /** Overrides the card type from the school's template. */
  cardTypeFromParent?: string;
}

/** Shows a post as a card. The school's template defines for each post type what its cards look like. */
export function NewsfeedCard(props: NewsfeedCardProps) {
  const { currentPostContentType, postTypeId, cardTypeFromParent, ...card } = props;
  const entity = useScreenOf("posts")[postTypeId ?? 0]?.content?.[0]?.entity;
  const { entityConfig } = useMobileTemplateConfig();
  const look = (entityConfig[entity] ?? {}) as { component?: string; variant?: string };
  const own = postKind(currentPostContentType).card.hasLargePicture ? CardTypes.titleCard : look.component;
  return (
    <NewsfeedBaseCard
      {...card}
      cardType={cardTypeFromParent || own || CardTypes.wideCard}
      variant={look.variant}
    />
  );
}
