import { Tags } from "@/ui-mobile/links";
import { moderateScale } from "@/ui-mobile/sizes";
import { useEntityOf } from "@/ui-mobile/theme";
import { ThumbnailCard } from "./ThumbnailCard";

export interface CategoryCardProps {
  id?: number;
  categoryName: string;
  categoryImageSrc?: string | null;
  /** Whether to highlight the card as the selected category. */
  showBorder?: boolean;
  onPress: () => unknown;
}

const gradient = { angle: 300 };
const side = moderateScale(58);

/** A category as a tile, or as a chip if the school's template says so. */
export function CategoryCard({ categoryName, categoryImageSrc, showBorder, onPress }: CategoryCardProps) {
  const { component } = useEntityOf("category");
  if (component === "tags")
    return <Tags title={categoryName} isSelected={showBorder} status="secondary" onPress={onPress} />;
  return (
    <ThumbnailCard
      title={categoryName}
      thumbnailSize={side}
      iconSize={side}
      thumbnailImageSrc={categoryImageSrc}
      gradientStyles={gradient}
      showBorder={showBorder}
      onHandleThumbnail={onPress}
    />
  );
}
