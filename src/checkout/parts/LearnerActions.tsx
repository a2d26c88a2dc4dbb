import { StyleSheet, View } from "react-native";
import { RaiseTicketButton } from "@/support";
import { Avatar } from "@/ui-mobile/images";
import type { Checkout } from "../payment/useCheckout";
import { orderDetails } from "./orderDetails";

/** Actions in the header of the checkout: a link to support, and the learner's photo. */
export function LearnerActions({ checkout }: { checkout: Checkout }) {
  const photo = checkout.sharedUserProfilePhoto;
  return (
    <View style={styles.actions}>
      <RaiseTicketButton srcDetails={orderDetails(checkout)} />
      {photo ? <Avatar size="tiny" style={styles.photo} source={{ uri: photo }} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  actions: { flexDirection: "row", alignItems: "center" },
  // The photo is as far from the edge as the back arrow on the other side.
  photo: { marginEnd: 10 },
});
