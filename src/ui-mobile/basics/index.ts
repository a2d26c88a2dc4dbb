/** The small components of which all others are made. */
export { SchoolLock, StatusBarComponent, TopNav, TouchableListItem } from "@/ui-mobile/bars";
export { AppUpdate, Container } from "@/ui-mobile/cards";
export {
  CheckBox,
  DatePicker,
  Input,
  OtpInput,
  Select,
  TabBar,
  TextField,
  Toggle,
} from "@/ui-mobile/fields";
export { Icon, IconButton, StatusIcon } from "@/ui-mobile/icons";
export { Image } from "@/ui-mobile/images";
export { Alert } from "@/ui-mobile/kit";
export { Tag } from "@/ui-mobile/links";
export { DashBorder, Divider, Loading, ProgressBar, Spinner } from "@/ui-mobile/loading";
export { Modal, Snackbar, Toast, ToolTip } from "@/ui-mobile/overlay";
export {
  CategorySkeletonLoader,
  LiveClassAlertSkeletonLoader,
  PostTypesSkeletonLoader,
  PromoImagesSkeletonLoader,
  RecentAccessedProductSkeletonLoader,
} from "@/ui-mobile/skeletons";
export { Avatar, Button, Card, Text } from "@/ui-mobile/text";
