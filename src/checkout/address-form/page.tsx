/*
 * Connects the address form to its route: the parameters become numbers, the hook turns them into
 * data and callbacks, and these pass through the navigation gate to the form's screen. The hook
 * runs in the page, outside the gate.
 */
import { AddressConfiguration, ServerAddressType } from "@/core/enums";
import { navigationGate, type PageRoute } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { AddressForm } from "./AddressForm";
import { type AddressFormProps, useAddressForm } from "./useAddressForm";

const AddressFormScreen = templateSelector("AddressForm", { default: AddressForm });

const Gated = navigationGate(
  ({ data, callbacks }: AddressFormProps & { route: PageRoute<"addressForm"> }) => (
    <AddressFormScreen data={data} callbacks={callbacks} />
  ),
);

/** Converts the route parameters, because links contain them as strings and may lack the kind of address (`flag`). */
export default function AddressFormPage({ route }: { route: PageRoute<"addressForm"> }) {
  // The hook compares these values with `===`, so a flag of "1" has to become 1 first. A
  // `courseId` that is missing or not numeric becomes 0, which means that there is no product.
  const { flag, addressConfig, courseId } = route.params ?? {};
  const params = {
    flag: Number(flag ?? ServerAddressType.SERVER_BILLING),
    addressConfig: Number(addressConfig ?? AddressConfiguration.FULL),
    courseId: Number(courseId) || 0,
  };
  return <Gated route={route} {...useAddressForm(params)} />;
}
