export { PlainProduct as default } from "../page/PlainProduct";
