export { contentKey } from "./contentKey";
export { List, type ListProps } from "./List";
export { ListItem as ListItems, type ListItemProps } from "./ListItem";
export { type ListHandle, ListView, type ListViewProps } from "./ListView";
export type { MetaDataOptions } from "./MetaActions";
export { ScannableList, type ScannableListProps } from "./ScannableList";
export { SyllabusList as SyllabusListModal, type SyllabusListProps } from "./SyllabusList";
export type { SyllabusCourse } from "./syllabusRows";
