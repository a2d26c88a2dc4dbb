/*
 * Connects the profile builder route to its screen. `ProfileFieldsScreen` supplies the route and
 * the sign-out state, the adapter turns them into data and callbacks with `useProfileBuilder`, and
 * the gated component hands these to the selected template.
 */
import { useStore } from "@/core/store";
import { navigationGate, type PageRoute } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import type { ProfileFieldsProps } from "./models";
import { ProfileFieldsTemplate } from "./ProfileFieldsTemplate";
import { useProfileBuilder } from "./useProfileBuilder";
import { useSignOut } from "./useSignOut";

const ProfileFields = templateSelector("ProfileFields", { default: ProfileFieldsTemplate });

const Gated = navigationGate(
  ({ data, callbacks }: ProfileFieldsProps & { route: PageRoute<"profileBuilder"> }) => (
    <ProfileFields data={data} callbacks={callbacks} />
  ),
);

interface ProfileFieldsAdapterProps {
  route: PageRoute<"profileBuilder">;
  leaving: ReturnType<typeof useSignOut>;
}

/**
 * Edit mode needs `isEdit` to be exactly `true`. A route without parameters opens the normal mode,
 * in which skipping is possible.
 */
const ProfileFieldsAdapter = ({ route, leaving }: ProfileFieldsAdapterProps) => (
  <Gated route={route} {...useProfileBuilder(route.params?.isEdit === true, leaving)} />
);

/** The school's profile questions. The `key` resets the answers when another learner signs in. */
export default function ProfileFieldsScreen({ route }: { route: PageRoute<"profileBuilder"> }) {
  const { sharedUserId } = useStore("selectSharedUserId");
  // `useSignOut` is called here, outside the keyed component, so its state survives when a new
  // learner id remounts the adapter.
  return <ProfileFieldsAdapter key={sharedUserId} route={route} leaving={useSignOut()} />;
}
