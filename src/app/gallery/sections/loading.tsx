/*
 * Shows spinners, progress bars, a dashed line and the grey placeholders that appear before
 * content arrives. The placeholders are listed as components by name and turned into specimens by
 * one loop, so another one needs just an entry in that table.
 */
import { createElement } from "react";
import { View } from "react-native";
import { DashBorder, Loading, ProgressBar } from "@/ui-mobile/loading";
import {
  CategorySkeletonLoader,
  LiveClassAlertSkeletonLoader,
  PostTypesSkeletonLoader,
  PromoImagesSkeletonLoader,
  RecentAccessedProductSkeletonLoader,
} from "@/ui-mobile/skeletons";
import { Surface } from "../Surface";
import type { GallerySection } from "../section";

/**
 * The keys are the names shown in the gallery, in this order.
 */
const placeholders = {
  "Placeholder: categories": CategorySkeletonLoader,
  "Placeholder: post types": PostTypesSkeletonLoader,
  "Placeholder: live classes": LiveClassAlertSkeletonLoader,
  "Placeholder: promotions": PromoImagesSkeletonLoader,
  "Placeholder: recent products": RecentAccessedProductSkeletonLoader,
};

/**
 * The placeholders are made with createElement because the component is held in the variable
 * "show": written as a JSX tag, a lower-case name would be taken for a built-in element. Their
 * wrapper cuts off what is wider than the specimen. The progress bars cover both ends, 0 and 100,
 * and one value between.
 */
export const loading: GallerySection = {
  title: "Loading",
  specimens: [
    {
      name: "Spinners",
      show: (
        <View style={{ height: 160 }}>
          <Loading />
          <Loading size="large" status="success" message="Preparing your lesson" />
        </View>
      ),
    },
    {
      name: "Progress",
      show: (
        <View style={{ gap: 12 }}>
          <ProgressBar percentage={0} supportText="Not begun" />
          <ProgressBar percentage={40} supportText="40%" supportTextAlignment="left" />
          <ProgressBar percentage={100} statusForCompletion="success" supportText="Completed" />
        </View>
      ),
    },
    {
      name: "Dashed line",
      show: <DashBorder />,
    },
    ...Object.entries(placeholders).map(([name, show]) => ({
      name,
      show: (
        <Surface>
          <View style={{ overflow: "hidden" }}>{createElement(show)}</View>
        </Surface>
      ),
    })),
  ],
};
