import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import type { NavigationParams } from "@/navigation";

/** What the root stack hands to a page. */
export type PageProps = NativeStackScreenProps<Record<string, NavigationParams | undefined>>;
