/** The union of an object's value types. */
export type ValueOf<T> = T[keyof T];
