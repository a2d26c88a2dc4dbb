export { Link, type LinkProps } from "./Link";
export { ListSelector, type ListSelectorProps } from "./ListSelector";
export { Tag, type TagProps } from "./Tag";
export { Tags, type TagsProps } from "./Tags";
