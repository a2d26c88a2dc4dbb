declare module "react-native-razorpay" {
  const checkout: { open(order: object): Promise<Record<string, unknown>> };
  export default checkout;
}
