export { Link } from "./Link";
export { ListSelector } from "./ListSelector";
export { Tag } from "./Tag";
export { Tags } from "./Tags";
