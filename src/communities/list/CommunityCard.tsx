/*
 * Shows one community of the list as a card with its logo, image, short description and counts,
 * and reports a tap through `onPress`. The "joined" mark depends on `isStudentCommunity` twice: it
 * turns on the action bar and supplies its entry, so both places must change together.
 */
import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { CommonTitleCard } from "@/ui-mobile/post-cards";
import { useCoverGround } from "@/ui-mobile/product-cards";
import type { CommunityListRecord } from "../models";
import { useCounts } from "../parts/CommunityCounts";

interface CommunityCardProps {
  community: CommunityListRecord;
  onPress: () => unknown;
}

export function CommunityCard({ community, onPress }: CommunityCardProps) {
  const { t } = useTranslation("community");
  const { members, posts } = useCounts(community);
  // `useCoverGround` is a hook although it is called among the props, so no early return may be
  // placed before this point.
  return (
    <CommonTitleCard
      isElevated
      isHeaderThumbnail
      headerTitle={community.title}
      headerLogo={community.logo}
      headerDescription={members}
      headerDescription2={`● ${posts}`}
      cardImage={community.image}
      mediaTitle=""
      defaultBackgroundImageColor={useCoverGround()}
      bodyTitle={community.shortDescription}
      bodyTitleNumberOfLines={2}
      showActionbar={community.isStudentCommunity}
      actionBarLeft={
        community.isStudentCommunity
          ? [
              {
                title: t("joined"),
                value: t("joined"),
                iconName: iconConstants.checkCircle,
              },
            ]
          : undefined
      }
      onHandleCard={onPress}
    />
  );
}
