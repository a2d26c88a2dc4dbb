export {
  CategorySkeletonLoader,
  LiveClassAlertSkeletonLoader,
  PostTypesSkeletonLoader,
  PromoImagesSkeletonLoader,
  RecentAccessedProductSkeletonLoader,
} from "./loaders";
export { useColorBasedOnColorModeChosen } from "./useColorBasedOnColorModeChosen";
